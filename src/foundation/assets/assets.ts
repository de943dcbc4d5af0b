import { Asset, type AssetRecord } from './Asset'

const held = new Asset()

/** The app's own pictures by name, filled once at start-up. */
export const assets = {
  get internalAssets(): AssetRecord {
    return held
  },

  /** The object stays the same: whoever took it earlier sees the new pictures. */
  set internalAssets(record: AssetRecord) {
    held.updateAsset(record)
  },
}
