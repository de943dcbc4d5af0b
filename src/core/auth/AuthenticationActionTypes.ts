export const AuthenticationActionTypes = {
  LOGIN: 'authentication/LOGIN',
  GET_USER: 'authentication/GET_USER',
  GET_ACCOUNT: 'authentication/GET_ACCOUNT',
  GET_LEGACY_USER_ID: 'authentication/GET_LEGACY_USER_ID',
  SEND_PASSWORD_RESET_INSTRUCTIONS: 'authentication/SEND_PASSWORD_RESET_INSTRUCTIONS',
  SEND_ACCOUNT_ACTIVATION_INSTRUCTIONS: 'authentication/SEND_ACCOUNT_ACTIVATION_INSTRUCTIONS',
  RESET_AUTHENTICATION: 'authentication/RESET',
  /** Keeps the route to which the player returns after signing in. */
  RESET_AUTHENTICATION_KEEP_ROUTE: 'authentication/RESET_KEEP_ROUTE',
  CLEAR_AUTHENTICATION_ERROR: 'authentication/CLEAR_ERROR',
  SET_ROUTE: 'authentication/SET_ROUTE',
  SET_TOKEN: 'authentication/SET_TOKEN',
  SET_VENDOR_TOKEN: 'authentication/SET_VENDOR_TOKEN',
  RESET_ROUTE: 'authentication/RESET_ROUTE',
  DEACTIVATE_ACCOUNT: 'authentication/DEACTIVATE_ACCOUNT',
  DELETE_ACCOUNT: 'authentication/DELETE_ACCOUNT',
} as const
