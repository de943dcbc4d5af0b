import { completeActivity } from '../completeActivity.ts'
import type { Preference, Profile } from '../data/profile.ts'
import { recordOf, type Handler, type Routes, type SandboxRequest } from '../http.ts'
import { forPlayer, playerOf } from '../tokens.ts'
import type { World } from '../world.ts'

const accountOf = (request: SandboxRequest, { account }: World) =>
  account.accounts.find(({ login }) => login === playerOf(request))

const getProfile = forPlayer((request, world) => ({
  ...world.profile.profile,
  login: playerOf(request),
  email: accountOf(request, world)?.email,
}))

/** Points for what the player did outside the earn screens. */
function earn(world: World, activityKey: string) {
  const activity = world.loyalty.activities.find(({ key }) => key === activityKey)
  if (activity) completeActivity(world, activity)
}

/** The app sends only what it knows of a phone or an address: the rest stays as it was. */
const merge = <Row extends { id: number }>(saved: Row[], sent = saved) =>
  sent.map((row) => ({ ...saved.find(({ id }) => id === row.id), ...row }))

const updateProfile = forPlayer((request, world) => {
  const { profile } = world.profile
  const { phones, addresses, ...changes } = recordOf(request) as Partial<Profile>
  Object.assign(profile, changes, {
    phones: merge(profile.phones, phones),
    addresses: merge(profile.addresses, addresses),
  })
  if (profile.completeActivityPoints && profile.gender && profile.phones.length > 0) {
    delete profile.completeActivityPoints
    earn(world, 'profile-completion')
  }
  return getProfile(request, world)
})

/** Preferences that earn points when switched on, and their activities. */
const rewarded = new Map([
  ['PROMOTIONS_EMAIL', 'promotions-email'],
  ['PROMOTIONS_PUSH', 'promotions-push'],
])

const savePreferences = forPlayer(({ body }, world) => {
  const all = world.profile.preferences.flatMap((one) => [one, ...one.subCategories])
  for (const { key, value } of body as Preference[]) {
    const saved = all.find((one) => one.key === key)
    if (saved) saved.value = value
    const activityKey = value?.extName && rewarded.get(key)
    if (activityKey) earn(world, activityKey)
  }
})

const verify: Handler = (_request, { profile }) => {
  const verified = profile.profile.idologyValid
  return { status: verified ? 'VERIFIED' : 'PENDING' }
}

export const profileRoutes: Routes = {
  'GET /profile/api/profiles/me': getProfile,
  'GET /profile/api/v2/profiles/me': getProfile,
  'PUT /profile/api/profiles': updateProfile,
  'PUT /profile/api/v1/profiles': updateProfile,
  'PUT /profile/api/v2/profiles': updateProfile,
  'DELETE /profile/api/v2/profiles': forPlayer((request, world) => {
    const account = accountOf(request, world)
    if (account) account.state = 'closed'
  }),

  'PUT /profile/api/profiles/verifyId': forPlayer((request, world) => {
    world.profile.profile.idologyValid = true
    return verify(request, world)
  }),
  'PUT /profile/api/profiles/verifyId/status': forPlayer(verify),
  'GET /profile/api/profiles/verifyIdUrl': forPlayer(() => ({ url: '{site}/verify-identity' })),

  'GET /profile/api/preferences/by-login/:login': forPlayer(
    (_request, { profile }) => profile.preferences,
  ),
  'POST /profile/api/preferences/by-login/:login': savePreferences,
  'POST /profile/api/v2/preferences/by-login': savePreferences,
  'GET /profile/api/message-category-values': forPlayer((_request, { profile }) =>
    profile.preferences.flatMap(({ subCategories }) => subCategories.flatMap((one) => one.options)),
  ),

  'GET /location/api/v1/countries': (_request, { profile }) => profile.locations.countries,
  'GET /location/api/v1/countries/:id/states': ({ params }, { profile }) =>
    profile.locations.states.filter(({ countryId }) => countryId === Number(params.id)),
  'GET /location/api/v1/states/:id/cities': ({ params }, { profile }) =>
    profile.locations.cities.filter(({ stateId }) => stateId === Number(params.id)),
}
