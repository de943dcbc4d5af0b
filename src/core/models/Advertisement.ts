export type Advertisement = {
  id: number
  title: string
  /** An address or the name of a stored file. */
  imageUrl?: string
  /** Without a text the advertisement has no button. */
  buttonText?: string
  buttonUrl?: string
  /** Where the address opens. */
  buttonTarget?: 'EXTERNAL' | 'INTERNAL' | 'DEEP_LINK'
}
