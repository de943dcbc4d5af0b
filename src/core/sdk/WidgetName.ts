/** The vendor's names for its widgets. */
export const WidgetName = {
  LOGIN: 'login',
  MY_ACCOUNT: 'myaccount',
  SHOPPING_CART: 'shoppingcart',
  GAMES: 'game',
  DEPOSIT_LIMIT: 'depositlimit',
  SELF_EXCLUSION: 'selfexclusion',
  TRANSACTION_HISTORY: 'transactionshistory',
  GIFT_HISTORY: 'gifthistory',
  SEND_GIFT: 'sendgift',
  LOAD_GAME: 'loadgame',
} as const

export type WidgetName = (typeof WidgetName)[keyof typeof WidgetName]
