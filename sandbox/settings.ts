import type { Origins } from './http.ts'

/** The build settings that name this sandbox's own addresses. */
export function addressSettings({ app, site, vendor, games }: Origins): Record<string, string> {
  return {
    BASE_URL: `${app}/gateway`,
    AUTH_URL: `${app}/auth-gateway`,
    DEZ_BASE_URL: `${app}/instant-games`,
    RIZU_BASE_URL: `${app}/geolocation`,
    ADDRESS_URL: `${app}/gateway/addresses`,
    REMOTE_CONFIG_URL: `${app}/reports/remote-config`,
    CRASH_REPORT_URL: `${app}/reports/crashes`,
    ANALYTICS_URL: `${app}/reports/analytics`,
    ANDROID_WEB_COOKIE_DOMAIN: app,
    IOS_WEB_COOKIE_DOMAIN: app,
    VESK_BASE_URL: `${site}/`,
    WEB_URL: site,
    WEB_APP_URL: site,
    KENO_GAME_URL: `${games}/keno/index.html`,
    NEO_KEEP_ALIVE: `${vendor}/KeepAlive`,
    NEO_LOGOUT: `${vendor}/Logout`,
    NEO_WEB_API_LOGIN: `${vendor}/Login`,
    NEO_WEB_API_PLAYER_ENTITIES_NOTIFICATIONS: `${vendor}/PlayerEntitiesNotifications`,
    NEO_WEB_API_GAMES: `${vendor}/Games`,
    NEO_WEB_API_JACKPOT_GAMES: `${vendor}/ProgressiveJackpots`,
    NEO_WEB_API_PLAYERS_BONUSES: `${vendor}/PlayerBonuses`,
    IWG_WEB_API_JACKPOT_GAMES: `${vendor}/InstantWinJackpots`,
  }
}
