export const getAssetUrl: (typeof import('./getAssetUrl'))['getAssetUrl'] = (image) => {
  const source: unknown = Array.isArray(image) ? image[0] : image
  // The bundler returns a picture as a record with its size, or just as its URL.
  return typeof source === 'string' ? source : ((source as { uri?: string } | null)?.uri ?? '')
}
