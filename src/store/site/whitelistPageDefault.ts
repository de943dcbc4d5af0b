import type { WhitelistRecord } from '../../core/site/VeskPageService'
import { constants } from '../../foundation/config/constants'

export const whitelistPageDefault = (): WhitelistRecord => ({
  whitelistEnvTarget: '',
  bumpoutEnvTarget: constants.VESK_BASE_URL ?? '',
  whitelistPage: [
    'AboutApp',
    'BrantleApp',
    'ChangeEmail',
    'ChangePassword',
    'EmailSubscriptions',
    'ForgotUserName',
    'GamesApp',
    'HelpApp',
    'LoginSecurity',
    'OstrelApp',
    'KelvaneApp',
    'PostAppSignIn',
    'ZandorApp',
    'Register',
    'RequestPasswordReset',
    'RulesApp',
    'SignIn',
    'PreAppSignIn',
    'SignInHelp',
    'SignOut',
    'Privacy',
    'TrevinApp',
    'QuarvinApp',
    'Fast-PlayApp',
    'QuilletApp',
  ],
})
