import type { Address } from './Address'
import type { Gender } from './Gender'

/** The player's profile as the platform keeps it. */
export type UserProfile = {
  id: number
  login: string
  email: string
  firstName: string
  lastName: string
  gender?: Gender
  /** ISO 8601. */
  birthDate?: string
  addresses: Partial<Address>[]
  phones: { id?: number; phone: string; phoneTypeId: number }[]
  lotteryId: number
  sourceKey?: number
  /** The player's identity has been verified. */
  idologyValid?: boolean
  /** Offered for completing the profile. */
  completeActivityPoints?: number
  /** Further facts, by the system that they come from. */
  additionalInfo?: Record<string, Record<string, string> | undefined>
}
