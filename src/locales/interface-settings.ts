import { stored } from '@/phone/storage'

interface SystemInfo {
  /** Language code, "1" to "14". */
  language: string
  /** Currency code; empty after sign-out. */
  currency?: string
  /** The currency's position in its choice list, counted from 1; 0 if it isn't listed. */
  currency_val?: string | number
}

export const systemInfo = stored<SystemInfo>('systemInfo', 'kept', { language: '' })

/** Empty if none is chosen. */
export const currencyCode = () => (systemInfo.get() || undefined)?.currency ?? ''

export const changeSystemInfo = (part: Partial<SystemInfo>) =>
  systemInfo.set({ language: '', ...(systemInfo.get() || {}), ...part })
