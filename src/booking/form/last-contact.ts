import { stored, type Sparse } from '@/phone/storage'

/** Who is told about an order. */
export interface OrderContact {
  contact_name: string
  contact_phone: string
  contact_email: string
  /** The dialling code, without its plus sign. */
  phoneCode: string
}

/** The contact of the last order, which fills in the next form. */
export const lastContact = (storageKey: string) => {
  const last = stored<Sparse<OrderContact, 'contact_name' | 'contact_phone'>>(storageKey, 'personal', {
    contact_name: '',
    contact_phone: '',
  })
  const recall = (): OrderContact => ({
    contact_name: '',
    contact_phone: '',
    contact_email: '',
    phoneCode: '86',
    ...(last.get() || {}),
  })
  return { recall, remember: last.set }
}
