/** What a message category can be set to. */
export type PreferenceOption = {
  id: number
  displayName: string
  extName: number
  /** The category that the option belongs to. */
  messageCategoryId?: number
}

/** A kind of message that the player can switch on or off. */
export type PreferenceCategory = {
  key: string
  tag?: string
  channel: 'MOBILE' | 'OMNI' | 'EMAIL'
  displayName?: string
  value?: PreferenceOption
  /** The levels of a category that is more than on or off. */
  options?: PreferenceOption[]
  subCategories?: PreferenceCategory[]
  messageCategoryId?: number
  /** Worked out by the app. */
  booleanValue?: boolean
}
