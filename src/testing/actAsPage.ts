import { screen, waitFor } from '@testing-library/react'

/**
 * Plays the page in the web view on screen. It comes from the address; `say` hands the app a
 * message, `lead` asks for another page, and `heard` holds the app's own messages.
 */
export async function actAsPage(address: string) {
  const frame = await screen.findByTitle<HTMLIFrameElement>('Page')
  // React draws the frame a moment before it opens the page.
  await waitFor(() => expect(frame.src || frame.srcdoc).toBeTruthy())

  const heard: string[] = []
  const port = {
    onmessage: (_event: { data: unknown[] }) => {},
    postMessage: ([kind, content]: [kind: string, content: string]) => {
      if (kind === 'message') heard.push(content)
    },
  }
  const hello = { webViewPage: address }
  const { origin } = new URL(address)
  const details = { source: frame.contentWindow, origin, data: hello, ports: [port] }
  window.dispatchEvent(Object.assign(new Event('message'), details))
  frame.dispatchEvent(new Event('load'))

  const report = (...data: unknown[]) => port.onmessage({ data })
  return {
    heard,
    say: (message: unknown) =>
      report('message', typeof message === 'string' ? message : JSON.stringify(message)),
    lead: (url: string, navigationType = 'click') =>
      report('request', { url, navigationType }, false),
  }
}
