export const assetAddress: (typeof import('./assetAddress'))['assetAddress'] = (image) => {
  const source: unknown = Array.isArray(image) ? image[0] : image
  // The bundler gives a picture as a record with its size, or as the bare address.
  return typeof source === 'string' ? source : ((source as { uri?: string } | null)?.uri ?? '')
}
