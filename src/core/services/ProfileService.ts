import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import type { UserProfile } from '../models/profile/UserProfile'

/** What the player changes of the profile. */
export type ProfileChanges = Pick<
  UserProfile,
  | 'id'
  | 'login'
  | 'email'
  | 'firstName'
  | 'lastName'
  | 'gender'
  | 'addresses'
  | 'lotteryId'
  | 'sourceKey'
> & {
  birthDate?: Date | string
  /** A stored phone keeps the kind that it has. */
  phones?: { id?: number; phone: string; phoneTypeId?: number }[]
}

/** What the platform compares with the public records. */
export type IdentityRecord = Omit<ProfileChanges, 'gender' | 'sourceKey'> & { ssnLast4: string }

const basePath = '/profile/api'

export const ProfileService = {
  getProfile: () => API.get<UserProfile>({ url: `${basePath}/profiles/me` }),
  getProfileV2: () => API.get<UserProfile>({ url: `${basePath}/v2/profiles/me` }),

  updateProfile: (profile: ProfileChanges) =>
    API.put<UserProfile>({ url: `${basePath}/profiles`, body: profile }),
  updateProfileV1: (profile: ProfileChanges) =>
    API.put<UserProfile>({ url: `${basePath}/v1/profiles`, body: profile }),
  updateProfileV2: (profile: ProfileChanges) =>
    API.put<UserProfile>({ url: `${basePath}/v2/profiles`, body: profile }),

  socialConnect: (network: string, body: unknown) =>
    API.post({ url: `${basePath}/profiles/social-connect/${encodeValue(network)}`, body }),

  getLoyaltySummary: () => API.get({ url: `${basePath}/profiles/loyalty-summary` }),
  deleteAccount: () => API.delete({ url: `${basePath}/v2/profiles` }),

  verifyId: (identity: IdentityRecord) =>
    API.put({ url: `${basePath}/profiles/verifyId`, body: identity }),
  verifyStatus: () => API.put({ url: `${basePath}/profiles/verifyId/status` }),
  /** A new address of the page where the player goes on with the verification. */
  renewIdologyUrl: () => API.get({ url: `${basePath}/profiles/verifyIdUrl` }),
}
