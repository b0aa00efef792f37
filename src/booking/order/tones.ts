/** What an order's state says about it, in the kit's colours. */
export const toneClasses = { alert: 'bad', good: 'good', muted: 'second' }
export type Tone = keyof typeof toneClasses
