import { device } from '@/phone/device'

/** Where an order was made, as the service counts: 1 Android, 2 iOS. */
export const $getSystemInfo = () => (device.os === 'iOS' ? 2 : 1)
