import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

const basePath = '/profile/api/social'

/** Tokens for connecting the player's accounts at social networks. */
export const SocialService = {
  getTwitterOauthToken: (verifier: string, token: string) =>
    API.get({
      url: `${basePath}/twitter/verify?oauth_verifier=${encodeValue(verifier)}&oauth_token=${encodeValue(token)}`,
    }),

  getTwitterRequestToken: () => API.get({ url: `${basePath}/twitter/` }),

  getInstagramRequestToken: (code: string, redirectUrl: string) =>
    API.get({
      url: `${basePath}/instagram?code=${encodeValue(code)}&redirectURL=${encodeValue(redirectUrl)}`,
    }),
}
