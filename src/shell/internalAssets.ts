import type { AssetRecord } from '../foundation/assets/Asset'

/** The pictures packaged with this client's app. */
export const internalAssets: AssetRecord = {}
