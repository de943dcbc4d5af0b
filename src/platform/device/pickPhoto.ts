import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker'

export type Photo = {
  uri: string
  /** As "image/jpeg"; empty where the system can't tell. */
  type: string
  fileName: string
  /** In bytes. */
  fileSize?: number
  width: number
  height: number
}

/**
 * Lets the player choose one of his photos; nothing when he backs out. Fails when the photo can't be
 * read.
 */
export async function pickPhoto(): Promise<Photo | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // By default iPhones hand over a format that few others read.
    preferredAssetRepresentationMode: Representation.Compatible,
  })
  const photo = assets?.[0]
  if (!photo) return undefined

  const { uri, mimeType = '', fileName, fileSize, width, height } = photo
  return {
    uri,
    type: mimeType,
    fileName: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    fileSize,
    width,
    height,
  }
}
