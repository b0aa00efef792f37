/*
 * Turns a resort's slope data into labelled rows. sharesOf makes groups of percentages with a
 * number for each part, and slopeFacts makes a fixed list in the order of labels, where missing
 * values still get a row.
 */
import { $t, type TextKey } from '@/locales'
import type { SlopeInfo } from '../resort'

type Name = Exclude<keyof SlopeInfo, 'runs_image_list'>

/** Groups of shares that add up to 100%. */
const shareGroups: [Name, TextKey][][] = [
  [
    ['primary_ramp', 'primary'],
    ['intermediate_ramp', 'intermediate'],
    ['advanced_ramp', 'senior'],
  ],
  [
    ['uncompressed_snow', 'ThenotPressureOfSnow'],
    ['pressure_snow', 'ThePressureOfSnow'],
    ['cat_jumping_ski', 'MogulSnow'],
  ],
]

/** Leaves out missing shares. They are sent with or without "%". */
export const sharesOf = (slopes: SlopeInfo) =>
  shareGroups
    .map(parts =>
      parts.flatMap(([name, label], index) => {
        // "45%" keeps its text and gives part 45; text that is no number gives part 0. The tone
        // follows the position in the group, so with primary missing, intermediate still has tone
        // 2.
        const text = slopes[name]
        return text
          ? { label: $t(label), text: String(text), part: parseFloat(String(text)) || 0, tone: index + 1 }
          : []
      }),
    )
    .filter(parts => parts.length)

const snow: Partial<Record<string, TextKey>> = { 1: 'NonCompactedSnow', 2: 'CompactedSnow' }
const unknown = '--'

const labels = {
  number_of_slopes: 'NumberOfRuns',
  ski_length: 'RunsTheLengthOfThe',
  height_drop: 'HighHead',
  wave: 'slope',
  maximum_slope: 'TheLargestSlope',
  snow_quality: 'they',
  snow_thickness: 'TheThicknessOfTheSnow',
} satisfies Partial<Record<Name, TextKey>>

const valueOf = (slopes: SlopeInfo, name: keyof typeof labels) => {
  const value = slopes[name]
  if (!value) return unknown
  if (name !== 'snow_quality') return String(value)
  // snow_quality is a code, so it is translated: 2 gives the CompactedSnow text. A code without an
  // entry gives an empty text, while a missing one gives "--".
  const quality = snow[value]
  return quality ? $t(quality) : ''
}

export const slopeFacts = (slopes: SlopeInfo) =>
  (Object.keys(labels) as (keyof typeof labels)[]).map(name => ({
    label: $t(labels[name]),
    value: valueOf(slopes, name),
  }))
