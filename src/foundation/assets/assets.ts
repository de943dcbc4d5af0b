import { Asset, type AssetRecord } from './Asset'

/** The app's own pictures by name, filled once at start-up. */
export class Assets {
  private readonly held = new Asset()

  get internalAssets(): AssetRecord {
    return this.held
  }

  /** The object stays the same: whoever took it earlier sees the new pictures. */
  set internalAssets(record: AssetRecord) {
    this.held.updateAsset(record)
  }
}

export const assets = new Assets()
