/** What can hang below the bar of the list: one at a time. */
export type PanelName = 'stay' | 'stars' | 'sort' | 'spot' | 'options'
