import { stored } from '@/phone/storage'

/** Where goods are sent, as it is typed. */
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

/** Earlier versions of the app took this for a region. */
const noRegion = '请选择-请选择-请选择'

/** As it was typed for the order before. */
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
