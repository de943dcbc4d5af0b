/** Settings that the loyalty platform adds to activities and rewards, texts as a rule. */
export type ExtraData = Record<string, string | null | undefined>

type Extended = { extra_data?: ExtraData | null }

/** Whether the key is there, whatever its value. */
export const hasExtra =
  (key: string) =>
  ({ extra_data }: Extended) =>
    Object.hasOwn(extra_data ?? {}, key)

/** Any text but the empty one counts as set, "false" included. */
export const isExtraSet =
  (key: string) =>
  ({ extra_data }: Extended) =>
    Boolean(extra_data?.[key])

export const isExtra =
  (key: string, value: string) =>
  ({ extra_data }: Extended) =>
    extra_data?.[key] === value

export const extraOr =
  <Fallback>(key: string, fallback: Fallback) =>
  (record: Extended) =>
    hasExtra(key)(record) ? (record.extra_data?.[key] as string | null) : fallback

/** The place that the lottery gives an item in the lists; 0 for none. */
export const customOrder = ({ extra_data }: Extended) =>
  parseInt(String(extra_data?.custom_order_override), 10) || 0
