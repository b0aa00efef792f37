import { openApp } from './other-apps'

export interface Destination {
  latitude: string | number
  longitude: string | number
  name: string
}

/** Coordinates go as they are: the Chinese apps take them for those of their own map (GCJ-02). */
const addresses = {
  amap: ({ latitude, longitude, name }: Destination) =>
    `androidamap://viewMap?sourceApplication=appname&poiname=${name}&lat=${latitude}&lon=${longitude}&dev=0`,
  baidu: ({ latitude, longitude, name }: Destination) =>
    `baidumap://map/marker?location=${latitude},${longitude}&title=${name}&coord_type=gcj02&src=andr.baidu.openAPIdemo`,
  google: ({ latitude, longitude }: Destination) => `google.navigation:q=${latitude},${longitude}`,
}
export type NavigationApp = keyof typeof addresses

export const navigationAddress = (app: NavigationApp, to: Destination) => encodeURI(addresses[app](to))

/** Shows the way in a navigation app; false when the phone does not have it. */
export const navigate = (app: NavigationApp, to: Destination) => openApp(navigationAddress(app, to))
