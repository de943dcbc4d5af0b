import { API } from '../../foundation/http/API'
import { orRejection } from '../../foundation/http/orRejection'
import type { UserRegistrationData } from '../models/profile/UserRegistrationData'

export const RegistrationService = {
  register: (data: UserRegistrationData, lotteryId: number) =>
    API.post({ url: '/uaa/api/player/create', body: data.getPostRequest(lotteryId) }),

  registerV2: (data: UserRegistrationData, lotteryId: number) =>
    API.post({
      url: '/profile/api/v2/profiles/register-with-recaptcha',
      body: data.getPostRequest(lotteryId),
    }),

  /** An answer with a message means that the address is taken. */
  checkEmail: (email: string) =>
    orRejection(
      API.get<{ message?: string }>({
        url: '/uaa/api/player/check-email',
        query: { emailAddress: email },
      }),
    ),

  checkInviteCode: (code: string) =>
    orRejection(
      API.get({
        url: '/profile/api/additional-infos/checkInviteCode',
        query: { referralCodeData: code },
      }),
    ),
}
