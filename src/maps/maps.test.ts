import { expect, it } from 'vitest'
import { spotAt } from '@/ui/map/spots'
import { navigationApps } from './place/navigation-apps'

it.each([
  [['1,09.5', '18.25'], { longitude: 109.5, latitude: 18.25 }],
  [['-70.6', '-33.4'], { longitude: -70.6, latitude: -33.4 }],
  [['0', 51.4], { longitude: 0, latitude: 51.4 }],
  [['0', 0], undefined],
  [['', ''], undefined],
  [[null, undefined], undefined],
  [['181', '10'], undefined],
] as const)('reads the position %j', ([longitude, latitude], spot) => {
  expect(spotAt(longitude, latitude)).toEqual(spot)
})

it('encodes the address in links to navigation apps', () => {
  const label = encodeURIComponent('Club & Lodge=1 #2')
  const links = navigationApps.flatMap(({ link }) => [
    link.android({ latitude: 1, longitude: 2 }, label),
    link.ios({ latitude: 1, longitude: 2 }, label),
  ])
  expect(links.filter(link => /&(?!\w+=)|#/.test(link))).toEqual([])
  expect(new URL(links[0]!).searchParams.get('poiname')).toBe('Club & Lodge=1 #2')
})
