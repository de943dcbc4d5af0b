import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

const path = createPathTag('/profile/api/social')

/** Tokens for connecting the player's accounts on social networks. */
export const SocialService = {
  getTwitterOauthToken: (verifier: string, token: string) =>
    API.get({
      url: path`twitter/verify`,
      query: { oauth_verifier: verifier, oauth_token: token },
    }),

  getTwitterRequestToken: () => API.get({ url: path`twitter/` }),

  getInstagramRequestToken: (code: string, redirectUrl: string) =>
    API.get({ url: path`instagram`, query: { code, redirectURL: redirectUrl } }),
}
