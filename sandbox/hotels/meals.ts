/*
 * Holds two breakfast labels as lists of translations, English first; both follow the same order
 * of languages, so an entry has to keep its position.
 */
import type { Words } from '../words'

export const breakfast: Words = [
  'Breakfast',
  '早餐',
  'Frühstück',
  '朝食',
  '조식',
  'อาหารเช้า',
  'Petit-déjeuner',
  'Desayuno',
  'Frukost',
  'Ontbijt',
  'Bữa sáng',
  'Sarapan',
  'Sarapan',
]

export const breakfastIncluded: Words = [
  'Breakfast included',
  '含早餐',
  'Mit Frühstück',
  '朝食付き',
  '조식 포함',
  'รวมอาหารเช้า',
  'Petit-déjeuner compris',
  'Desayuno incluido',
  'Frukost ingår',
  'Ontbijt inbegrepen',
  'Gồm bữa sáng',
  'Termasuk sarapan',
  'Termasuk sarapan',
]
