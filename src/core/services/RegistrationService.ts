import { API } from '../../foundation/http/API'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { encodeValue } from '../../foundation/http/encode'
import type { UserRegistrationData } from '../models/UserRegistrationData'

const answerRejection = (rejection: ApiRejection) => rejection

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
    API.get<{ message?: string }>({
      url: `/uaa/api/player/check-email?emailAddress=${encodeValue(email)}`,
    }).catch(answerRejection),

  /** Answers a failure too. */
  checkInviteCode: (code: string) =>
    API.get({
      url: `/profile/api/additional-infos/checkInviteCode?referralCodeData=${encodeValue(code)}`,
    }).catch(answerRejection),
}
