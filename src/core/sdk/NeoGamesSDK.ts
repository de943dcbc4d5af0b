import { AppEnvironment } from '../../foundation/config/AppEnvironment'
import { errorService } from '../../foundation/errorService'
import { deviceInfo } from '../../platform/device/deviceInfo'
import { vendorSdk, type VendorSdk } from '../../platform/device/vendorSdk'
import { inTime } from '../../platform/inTime'
import type { GamePlayMode } from './GamePlayMode'
import { WidgetName } from './WidgetName'

/**
 * The iLottery vendor's own screens. While they aren't set up, nothing opens and every answer is
 * false or missing: callers then show the vendor's web page, or a screen of the app.
 */
export class NeoGamesSDKInternal {
  readonly sdk: VendorSdk | undefined
  _useNeoSDK = AppEnvironment.USE_NEO_NATIVE_SDK
  _initialized = false
  _sessionSetup = false
  private settingUp?: Promise<boolean | undefined>

  constructor(sdk: VendorSdk | undefined) {
    this.sdk = sdk
  }

  getInstance() {
    return this
  }

  /** Sets nothing up by itself, and takes nothing back. */
  setUseNeoSDK(isUsed: boolean) {
    this._useNeoSDK = isUsed
  }

  isNeoSDKAvailable() {
    return this._initialized
  }

  async setupSdk() {
    if (!this._useNeoSDK || this._initialized) return
    this.settingUp ??= withoutFailure(async () => this.sdk?.setupSdk())
    const isReady = await this.settingUp
    this._initialized ||= isReady ?? false
    this.settingUp = undefined
  }

  async setSession(playerId: string, sessionToken: string) {
    const isTaken = await this.ask((sdk) => sdk.setSession(playerId, sessionToken))
    if (isTaken !== undefined) this._sessionSetup = isTaken
    if (isTaken) void this.logPlayer()
  }

  getSession() {
    return this.ask((sdk) => sdk.getSession())
  }

  async clearSession() {
    const isCleared = await this.ask((sdk) => sdk.clearSession().then(() => true))
    if (isCleared) this._sessionSetup = false
  }

  openGame(gameId: string, mode: GamePlayMode) {
    return this.openWidget(WidgetName.GAMES, { GameID: gameId, PlayMode: mode })
  }

  openWidget(name: WidgetName, params?: object) {
    return this.open((sdk) =>
      params ? sdk.openWidgetWithParams(name, params) : sdk.openWidget(name),
    )
  }

  openInstantGame(gameId: string, isDemo: boolean) {
    return this.open((sdk) => sdk.openInstantGame(gameId, isDemo))
  }

  /** Sells a draw game; true when the vendor took over. The page that asks stays covered meanwhile. */
  openDBGGame(game: { GameID: unknown }) {
    const wanted = deviceInfo.os === 'ios' ? game.GameID : game
    return this.open((sdk) => inTime(sdk.openDBGGame(wanted), 10_000))
  }

  getShoppingCartStatus() {
    return this.ask((sdk) => sdk.getShoppingCartStatus())
  }

  private async open(call: (sdk: VendorSdk) => Promise<boolean>) {
    return (await this.ask(call)) ?? false
  }

  private async ask<Answer>(call: (sdk: VendorSdk) => Promise<Answer>) {
    const sdk = this._initialized ? this.sdk : undefined
    return sdk && withoutFailure(() => call(sdk))
  }

  private async logPlayer() {
    const session = await this.getSession()
    errorService.log(`NEO's SDK have session for player ${session?.playerID}`)
  }
}

async function withoutFailure<Answer>(call: () => Promise<Answer>) {
  try {
    return await call()
  } catch (error) {
    errorService.log(error)
    return undefined
  }
}

export const NeoGamesSDK = new NeoGamesSDKInternal(vendorSdk)
