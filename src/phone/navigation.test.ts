import { expect, it } from 'vitest'
import { navigationAddress, type NavigationApp } from './navigation'

const hotel = { latitude: 22.5431, longitude: 114.0579, name: '福田 区' }

it.each<[NavigationApp, string]>([
  [
    'amap',
    'androidamap://viewMap?sourceApplication=appname&poiname=%E7%A6%8F%E7%94%B0%20%E5%8C%BA&lat=22.5431&lon=114.0579&dev=0',
  ],
  [
    'baidu',
    'baidumap://map/marker?location=22.5431,114.0579&title=%E7%A6%8F%E7%94%B0%20%E5%8C%BA&coord_type=gcj02&src=andr.baidu.openAPIdemo',
  ],
  ['google', 'google.navigation:q=22.5431,114.0579'],
])('%s finds the hotel', (app, address) => {
  expect(navigationAddress(app, hotel)).toBe(address)
})
