/** What the codes of a promo-code activity belong to. */
export type Campaign = {
  id: number
  title: string
  image?: string
  /** When there is one, the player accepts the terms first. */
  tos_link_url?: string | null
  code_field_name?: string | null
}
