/** The panels below the list's bar, of which one is open at a time. */
export type PanelName = 'stay' | 'stars' | 'sort' | 'spot' | 'options'
