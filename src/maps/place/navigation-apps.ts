import { $t, type TextKey } from '@/locales'
import { isNative, nativePlatform } from '@/phone/native'
import { askModal, chooseFrom } from '@/phone/notices'
import { openApp } from '@/phone/other-apps'
import type { Spot } from '@/ui/map/spots'

type Platform = 'android' | 'ios'

interface NavigationApp {
  name: TextKey | 'Google Maps'
  /** By platform. The label is URL-encoded. */
  link: Record<Platform, (place: Spot, label: string) => string>
}

/** In the first two, `dev=0` and `coord_type=gcj02` mean that the position is already in China's coordinate system. */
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

/** Lets the user choose an app and opens the place there. A browser can't, so it shows the link. */
export const navigateTo = async (place: Spot, label: string) => {
  const chosen = navigationApps[await chooseFrom(navigationApps.map(nameOf), $t('chooseMapApp'))]
  if (!chosen) return
  const address = chosen.link[nativePlatform === 'ios' ? 'ios' : 'android'](place, encodeURIComponent(label))
  if (!isNative) return void askModal({ title: nameOf(chosen), content: address, cancel: false })
  if (!(await openApp(address))) void askModal({ content: $t('mapAppMissing'), cancel: false })
}
