import { globSync, readFileSync } from 'node:fs'
import type { ExpoConfig } from 'expo/config'
import { appKeys } from '../../../scripts/clientSettings'
import { remoteConfigDefaults } from '../../shell/boot/remoteConfigDefaults'
import { moment } from '../dates/moment'
import { NGLAPI } from '../http/NGLAPI'
import { setupClients } from '../http/setupClients'
import { constants } from './constants'
import './AppEnvironment'
import '../../store/store'

jest.mock('../../platform/device/buildSettings', () => {
  const asked = new Set<string>()
  const get = (_: object, name: string) => void asked.add(name)
  return { asked, buildSettings: new Proxy({}, { get }) }
})
const { asked } = jest.requireMock<{ asked: Set<string> }>('../../platform/device/buildSettings')

test("every setting of a client's file has a reader: the others are misspelt", async () => {
  remoteConfigDefaults()
  // One setting is read when the games' server is asked. Nobody listens here, and jsdom says so.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  jest.replaceProperty(constants, 'DEZ_BASE_URL', 'http://localhost:1')
  setupClients()
  await NGLAPI.get({ url: 'games' }).catch(() => {})

  // The build itself reads what the app is called.
  for (const name of appKeys) asked.add(name)
  for (const file of globSync('clients/*.json')) {
    const names = Object.keys(JSON.parse(readFileSync(file, 'utf8')))
    expect([file, ...names.filter((name) => !asked.has(name))]).toEqual([file])
  }
})

function readAppConfig(settings: object): ExpoConfig {
  jest.replaceProperty(process, 'env', { ...process.env, BUILD_SETTINGS: JSON.stringify(settings) })
  let config: ExpoConfig | undefined
  jest.isolateModules(() => {
    config = jest.requireActual<{ default: ExpoConfig }>('../../../app.config').default
  })
  return config!
}

afterEach(() => jest.restoreAllMocks())

test('no build brings a secret along that no request sends', () => {
  const config = readAppConfig({
    CLIENT_SECRET: 'hidden',
    TWITTER_CONSUMER_SECRET: 'hidden',
    RIZU_API_KEY: 'hidden',
    EXPONEA_PROJECT_TOKEN: 'hidden',
    EXPONEA_AUTH_TOKEN: 'hidden',
    CLIENT_ID: 'orvale',
  })
  expect(config.extra?.settings.CLIENT_ID).toBe('orvale')
  expect(JSON.stringify(config)).not.toContain('hidden')
})

test('numbers and switches may stand without quotes', () => {
  const { settings } = readAppConfig({ DEFAULT_GAME_TYPE: 1, REMEMBER_ME: true }).extra!
  expect(settings).toMatchObject({ DEFAULT_GAME_TYPE: '1', REMEMBER_ME: 'true' })
})

test.each([
  [{ DEFAULT_GAME_TYP: '1' }, 'the app knows no DEFAULT_GAME_TYP'],
  [{ NOTIFICATION_ACCOUNT_TYPES_IDS: '[1,' }, 'NOTIFICATION_ACCOUNT_TYPES_IDS is no JSON'],
  [{ KEY_CHAIN_SERVICE: '' }, 'KEY_CHAIN_SERVICE is missing'],
  [{ APP_COLOR: 'AA2200' }, 'APP_COLOR is no colour'],
])('the mistake in %j ends the build', (mistake, message) => {
  expect(() => readAppConfig(mistake)).toThrow(message)
})

test("a build knows its client's time zone in all years", () => {
  const { timeZones } = readAppConfig({ LOTTERY_TIME_ZONE: 'America/Denver' }).extra!
  // The zone gets another name, for tests know every zone.
  moment.tz.add(timeZones[0].replace('America/Denver', 'Built'))

  const offsetOf = (date: string) => moment.tz(date, 'Built').format('Z')
  expect(['1986-01-10', '2019-07-10', '2036-07-10'].map(offsetOf)).toEqual([
    '-07:00',
    '-06:00',
    '-06:00',
  ])

  expect(() => readAppConfig({ LOTTERY_TIME_ZONE: 'America/Dever' })).toThrow('America/Dever')
})
