import { toSVG } from 'bwip-js/node'
import type { Page } from 'playwright-core'
import { openPage } from './browser.ts'

declare global {
  var holdBeforeCamera: (picture?: string) => Promise<void>
}

/** A page on a phone whose camera sees what the walk holds before it. */
export async function openPageWithCamera(address: string) {
  const page = await openPage('about:blank')
  await page.addInitScript(standInForCamera)
  await page.goto(address)
  return page
}

/** Holds a ticket before the camera until the next one, or takes the last one away. */
export const hold = (page: Page, code?: string, kind: 'pdf417' | 'interleaved2of5' = 'pdf417') =>
  page.evaluate(
    (picture) => holdBeforeCamera(picture),
    code && `data:image/svg+xml,${encodeURIComponent(toSVG({ bcid: kind, text: code, scale: 4 }))}`,
  )

function standInForCamera() {
  const canvas = Object.assign(document.createElement('canvas'), { width: 720, height: 1280 })
  const context = canvas.getContext('2d')!
  let code: HTMLImageElement | undefined

  // A camera goes on sending pictures, whatever it sees.
  setInterval(() => {
    context.fillStyle = '#fff'
    context.fillRect(0, 0, canvas.width, canvas.height)
    if (!code) return
    const height = (500 * code.height) / code.width
    context.drawImage(code, 110, (canvas.height - height) / 2, 500, height)
  }, 100)

  globalThis.holdBeforeCamera = async (picture) => {
    code = picture ? Object.assign(new Image(), { src: picture }) : undefined
    await code?.decode()
  }

  navigator.mediaDevices.getUserMedia = async () => {
    const stream = canvas.captureStream()
    for (const track of stream.getVideoTracks()) {
      track.getSettings = () => ({ facingMode: 'environment' })
    }
    return stream
  }
}
