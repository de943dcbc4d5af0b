import { AnalyticListener } from '../foundation/AnalyticListener'
import { RemoteConstants } from '../foundation/config/RemoteConstants'
import { attribution } from '../platform/reports/attribution'
import { appsFlyerInitialize } from './appsFlyer'

const init = jest.spyOn(attribution, 'init')
const logEvent = jest.spyOn(attribution, 'logEvent')
const setUninstallToken = jest.spyOn(attribution, 'setUninstallToken')

const enterTicket = () =>
  AnalyticListener.dispatchEvent({ eventName: 'TICKET_ENTRY', data: { ticket: 1 } })

test('the launch and known events are reported only if attribution is switched on', async () => {
  RemoteConstants.internals = { USE_APPFLYER: 'false' }
  await appsFlyerInitialize()
  enterTicket()
  for (const spy of [init, logEvent, setUninstallToken]) expect(spy).not.toHaveBeenCalled()

  RemoteConstants.internals = { USE_APPFLYER: 'true', APPFLYER_DEV_KEY: 'key' }
  await appsFlyerInitialize()
  enterTicket()
  AnalyticListener.dispatchEvent({ eventName: 'TICKET_SCANNED' as never, data: {} })

  expect(init.mock.calls[0]![0]).toMatchObject({ devKey: 'key', isDebug: false })
  expect(logEvent.mock.calls).toEqual([
    ['App_Launch', {}],
    ['Ticket_Submission', { ticket: 1 }],
  ])
  expect(setUninstallToken).toHaveBeenCalledWith('browser')
})
