import { withSandbox } from '../../testing/sandbox'
import { GamesService } from './GamesService'
import { InteractiveGameService } from './InteractiveGameService'

const sandbox = withSandbox()

const game = { face: { cells: ['7', null, '7'] }, gameConfig: { title: null } }

test.each<[string, object, () => Promise<unknown>]>([
  ['a game for points', game, () => GamesService.getGameConfig(9001)],
  ['a game for fun', game, () => InteractiveGameService.generatePlayForFunToken('acorns', [])],
  [
    'a game to be played later',
    { content: [null, { token: game }] },
    () => InteractiveGameService.getPlayableTokens(),
  ],
  [
    'the game of a ticket',
    { gameNumber: '412', prizes: [null, { token: game }] },
    () => GamesService.enterTicketV2('412'),
  ],
])('%s keeps its nulls, unlike the rest of the response', async (_, body, sendRequest) => {
  sandbox.intercept({ path: '/', status: 200, body: { ...body, message: null } })
  const result = JSON.stringify(await sendRequest())
  expect(result).toContain(JSON.stringify(game).slice(1, -1))
  expect(result).not.toMatch(/\[null|message/)
})
