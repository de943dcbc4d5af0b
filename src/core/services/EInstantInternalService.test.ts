import { remoteConfig } from '../../platform/device/remoteConfig'
import { withSandbox } from '../../testing/sandbox'
import { EInstantInternalService } from './EInstantInternalService'

const sandbox = withSandbox()

test.each([
  ['a list', '[{"id":1}]', true],
  ['an empty list', '[]', false],
  ['a single record', '{"id":1}', false],
  ['a broken text', '[{', false],
])('the remote configuration holds %s in place of the games', async (_, text, isUsed) => {
  await remoteConfig.setDefaults({ EINSTANT_FEED_OVERRIDE: text })

  const games = await EInstantInternalService.getGames({ filters: 'gameId.equals=5001' })

  expect(games.map(({ id }) => id)).toEqual([isUsed ? 1 : 601])
})

test('games that cannot be fetched are a failure all the same', async () => {
  await remoteConfig.setDefaults({ EINSTANT_FEED_OVERRIDE: '[{"id":1}]' })
  sandbox.fail({ path: '/einstant/api/games', status: 500 })

  await expect(EInstantInternalService.getGames()).rejects.toMatchObject({
    message: 'Request failed with status code 500',
  })
})
