import { settings } from './settings'

/** The address of an icon that an answer refers to by name. */
export const iconUrl = (name: string) => `${settings.pictureHost}images/ico/${name}.png`
