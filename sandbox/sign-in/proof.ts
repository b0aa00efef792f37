import { signInProof } from '@/service/sign-in-proof'

const minute = 60_000
const day = 24 * 60

/** Proofs contain the phone's local time, so all time zones are tried, in steps of 15 minutes. */
const zones = Array.from({ length: (2 * day) / 15 + 1 }, (_, step) => step * 15 - day)

/** Whether a proof was made with this number and code in the last minutes. */
export const isProof = (proof: string, phone: string, code: string) =>
  zones.some(zone =>
    [0, -1, 1, -2].some(late => signInProof(phone, code, new Date(Date.now() + (zone + late) * minute)) === proof),
  )
