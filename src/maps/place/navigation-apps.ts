import { $t, type TextKey } from '@/locales'
import { isNative, nativePlatform } from '@/phone/native'
import { askModal, chooseFrom } from '@/phone/notices'
import { openApp } from '@/phone/other-apps'
import type { Spot } from '@/ui/map/spots'

type Platform = 'android' | 'ios'

interface NavigationApp {
  name: TextKey | 'Google Maps'
  /** By the phone's system; the label is one value of the address, whatever it holds. */
  link: Record<Platform, (place: Spot, label: string) => string>
}

/** The first two are told that the place is given as China's maps count, which they do not change. */
export const navigationApps: NavigationApp[] = [
  {
    name: 'amap',
    link: {
      android: ({ latitude, longitude }, label) =>
        `androidamap://viewMap?sourceApplication=appname&poiname=${label}&lat=${latitude}&lon=${longitude}&dev=0`,
      ios: ({ latitude, longitude }, label) =>
        `iosamap://viewMap?sourceApplication=appname&poiname=${label}&lat=${latitude}&lon=${longitude}&dev=0`,
    },
  },
  {
    name: 'baiduMaps',
    link: {
      android: ({ latitude, longitude }, label) =>
        `baidumap://map/marker?location=${latitude},${longitude}&title=${label}&coord_type=gcj02&src=andr.baidu.openAPIdemo`,
      ios: ({ latitude, longitude }, label) =>
        `baidumap://map/marker?location=${latitude},${longitude}&title=${label}&content=${label}&coord_type=gcj02&src=ios.baidu.openAPIdemo`,
    },
  },
  {
    name: 'Google Maps',
    link: {
      android: ({ latitude, longitude }) => `google.navigation:q=${latitude},${longitude}`,
      ios: ({ latitude, longitude }) => `comgooglemaps://?daddr=${latitude},${longitude}`,
    },
  },
]

const nameOf = ({ name }: NavigationApp) => (name === 'Google Maps' ? name : $t(name))

/** Hands a place over to the app that somebody chooses. A browser has none of them, so it shows what a phone would open. */
export const navigateTo = async (place: Spot, label: string) => {
  const chosen = navigationApps[await chooseFrom(navigationApps.map(nameOf), $t('chooseMapApp'))]
  if (!chosen) return
  const address = chosen.link[nativePlatform === 'ios' ? 'ios' : 'android'](place, encodeURIComponent(label))
  if (!isNative) return void askModal({ title: nameOf(chosen), content: address, cancel: false })
  if (!(await openApp(address))) void askModal({ content: $t('mapAppMissing'), cancel: false })
}
