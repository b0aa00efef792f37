import type { Member } from '../members'

/** A request for an invoice or a receipt. */
export interface InvoiceRequest {
  id: number
  kind: 2 | 3
  requestedAt: number
  /** Index in `contents`. */
  content: number
  /** The invoiced amount of each order, in hundredths. */
  parts: Map<string, number>
  entries: { email: string; remarks: string }
}

const requests: (InvoiceRequest & { member: number })[] = []

/** Newest first. */
export const requestsOf = ({ id }: Member) => requests.filter(({ member }) => member === id).reverse()

export const addRequest = (member: Member, request: Omit<InvoiceRequest, 'id' | 'requestedAt'>) => {
  const id = requests.length + 1
  requests.push({ ...request, id, requestedAt: Date.now(), member: member.id })
  return id
}

export const clearInvoiceRequests = () => {
  requests.length = 0
}
