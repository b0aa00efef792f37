import { device } from '@/phone/device'

/** The platform that an order is made on: 1 Android, 2 iOS. */
export const $getSystemInfo = () => (device.os === 'iOS' ? 2 : 1)
