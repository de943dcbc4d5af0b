import type { ReadResult } from 'zxing-wasm/reader'
import decoderFile from 'zxing-wasm/reader/zxing_reader.wasm'

/** The camera at the back, if there is one, sharp enough for the codes on tickets. */
const wanted = { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } }

export const openCamera = async () => navigator.mediaDevices.getUserMedia({ video: wanted })

/** Finds the codes in a picture. */
export type Decode = (picture: ImageData) => Promise<ReadResult[]>

const overrides = { locateFile: () => decoderFile }

/** Fetches what reads codes in a browser: nearly a megabyte. */
export async function loadDecoder(): Promise<Decode> {
  const decoder = await import('zxing-wasm/reader')
  try {
    await decoder.prepareZXingModule({ overrides, fireImmediately: true })
  } catch (error) {
    // The decoder would remember the failure.
    decoder.purgeZXingModule()
    throw error
  }
  return (picture) => decoder.readBarcodes(picture, { formats: ['PDF417', 'ITF'] })
}

/** What the player sees of a video that fills its place; cropped, the middle half of its height. */
export function takePicture(
  video: HTMLVideoElement,
  canvas: HTMLCanvasElement,
  isCropped: boolean,
) {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight)
  const width = Math.floor(clientWidth / scale)
  const height = Math.floor(clientHeight / scale / (isCropped ? 2 : 1))
  Object.assign(canvas, { width, height })

  const context = canvas.getContext('2d', { willReadFrequently: true })!
  const [left, top] = [(videoWidth - width) / 2, (videoHeight - height) / 2]
  context.drawImage(video, left, top, width, height, 0, 0, width, height)
  return { picture: context.getImageData(0, 0, width, height), scale }
}

/** How long a code is in its picture, whichever way it is held. */
export function lengthOf({ position: { topLeft, topRight, bottomLeft } }: ReadResult) {
  const distance = (corner: typeof topLeft) =>
    Math.hypot(corner.x - topLeft.x, corner.y - topLeft.y)
  return Math.max(distance(topRight), distance(bottomLeft))
}
