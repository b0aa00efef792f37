import { stored } from '@/phone/storage'

/** The delivery address as entered. */
export interface RecipientEntries {
  name: string
  phone: string
  phoneCode: string
  email: string
  region: string
  address: string
  remark: string
}

const lastRecipient = stored<Partial<Omit<RecipientEntries, 'email'>>>('recipients', 'personal', {})

/** Earlier versions of the app stored this placeholder as a region. */
const noRegion = '请选择-请选择-请选择'

/** The recipient of the last order. */
export const recallRecipient = (): RecipientEntries => {
  const { name = '', phone = '', phoneCode, region = '', address = '', remark = '' } = lastRecipient.get() || {}
  return {
    name,
    phone,
    phoneCode: phoneCode || '86',
    email: '',
    region: region === noRegion ? '' : region,
    address,
    remark,
  }
}

export const rememberRecipient = ({ email: _, ...entries }: RecipientEntries) => lastRecipient.set(entries)
