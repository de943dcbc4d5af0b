import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import type { PreferenceCategory, PreferenceOption } from '../models/profile/PreferenceCategory'

/** A category as it is saved, without its subcategories: those follow it in the list. */
export type SavedPreference = Pick<
  PreferenceCategory,
  'key' | 'tag' | 'channel' | 'booleanValue' | 'value' | 'options'
>

const ofPlayer = (login: string) => `/profile/api/preferences/by-login/${encodeValue(login)}`

/** Which messages the player wants to receive. */
export const PreferencesService = {
  fetch: (login: string) => API.get<PreferenceCategory[]>({ url: ofPlayer(login) }),

  save: (login: string, preferences: SavedPreference[]) =>
    API.post({ url: ofPlayer(login), body: preferences }),

  savePreferences: (preferences: SavedPreference[]) =>
    API.post({ url: '/profile/api/v2/preferences/by-login', body: preferences }),

  fetchOptions: () => API.get<PreferenceOption[]>({ url: '/profile/api/message-category-values' }),
}
