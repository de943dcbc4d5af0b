import { constants, type DeepLink } from '../../foundation/config/constants'
import { RichTextDeepLinkUtil } from './RichTextDeepLinkUtil'

const { getDeepLinks, convertLinkToRoute, convertUrlToRoute } = RichTextDeepLinkUtil

const entry: DeepLink = {
  key: 'Reward',
  value: { route: 'Rewards', params: { id: 'PARAM_ID', from: 'PARAM_ID' } },
}
const withParams = (id: string) => ({
  key: 'Reward',
  value: { route: 'Rewards', params: { id, from: 'PARAM_ID' } },
})

test.each([
  ['finds its entry, whatever the case of its key', 'REWARD/42', withParams('42')],
  ['keeps "$&" in its identifier', 'reward/$&', withParams('$&')],
  ['without an identifier leaves the parameter empty', 'reward', withParams('')],
  ['with quotes finds nothing', 'reward/1","isLoggedInRequired":"', undefined],
  ['with a backslash finds nothing', 'reward/1\\', undefined],
  ['with a line break finds nothing', 'reward/1\n', undefined],
  ['with an unknown key finds nothing', 'game/42', undefined],
])('a link %s', (_, link, expected) => {
  constants.DEEP_LINK_DATA = [entry]
  expect(getDeepLinks(link)).toEqual(expected)
  expect(constants.DEEP_LINK_DATA[0]?.value.params?.id).toBe('PARAM_ID')
})

const inTab = (screen: string, route: string, params: object) => ({
  route: 'Home',
  params: {
    screen: 'Tabs',
    initial: true,
    params: { screen, initial: false, params: { screen: route, params } },
  },
})
const information = { route: 'InformationOnlyDetailsScreen', params: { detailId: '7' } }

test.each([
  [
    'RewardDetailScreen/42',
    { route: 'HomeRewardDetailScreen', params: { rewardId: '42' } },
    inTab('RewardTab', 'RewardDetailScreen', { rewardId: '42' }),
  ],
  [
    'gamedetailsscreen/3/more',
    {
      route: 'HomeGameDetailScreen',
      params: { initial: false, screen: 'HomeGameDetailScreen', gameId: '3' },
    },
    {
      route: 'Drawer',
      params: {
        screen: 'InstantGames',
        initial: true,
        params: { screen: 'GameDetailsScreen', initial: true, params: { gameId: '3' } },
      },
    },
  ],
  [
    'HomeDrawDetailScreen/5',
    {
      route: 'HomeDrawDetailScreen',
      params: { initial: false, screen: 'HomeDrawDetailScreen', promotionId: '5' },
    },
    { route: 'HomeDrawDetailScreen', params: '5' },
  ],
  ['INFORMATION-LIST/7', information, { route: 'INFORMATION-LIST', params: '7' }],
  ['InformationOnlyDetailsScreen/7', information, { ...information, params: '7' }],
  [
    'EarnActivityDetailScreen/9',
    { route: 'HomeActivityDetailScreen', params: { activityId: '9' } },
    {
      route: 'Home',
      params: { screen: 'HomeActivityDetailScreen', initial: true, params: { activityId: '9' } },
    },
  ],
  [
    'PromotionDetailScreen/8',
    { route: 'PromotionDetailScreen', params: '8' },
    inTab('DrawsTab', 'PromotionDetailScreen', { promotionId: '8' }),
  ],
  ['Rules/', { route: 'Rules' }, { route: 'Rules' }],
  ['/Rules', { route: 'Rules' }, undefined],
  ['', undefined, undefined],
  [
    '{"route":"Rules","params":{"page":1}}',
    { route: 'Rules', params: { page: 1 } },
    { route: '{"route":"Rules","params":{"page":1}}' },
  ],
])('the legacy route and the newer route for the link "%s"', (link, legacy, newer) => {
  expect(convertUrlToRoute(link)).toEqual(legacy)
  expect(convertLinkToRoute(link)).toEqual(newer)
})
