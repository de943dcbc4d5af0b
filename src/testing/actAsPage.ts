import { screen, waitFor } from '@testing-library/react'

/**
 * Plays the page in the web view on screen. It comes from the address; `say` hands the app a
 * message, `lead` asks for another page, and `post` hands over whatever a page could. `heard` holds
 * the app's own messages, `headers` what it gave the page for its requests.
 */
export async function actAsPage(address: string, hasLoaded = true) {
  const frame = await screen.findByTitle<HTMLIFrameElement>('Page')
  // React draws the frame a moment before it opens the page.
  await waitFor(() => expect(frame.src || frame.srcdoc).toBeTruthy())

  const heard: string[] = []
  let headers: Record<string, string> | undefined
  const port = {
    onmessage: (_event: { data: unknown }) => {},
    postMessage: ([kind, content]:
      | ['message', string]
      | ['start', { headers: typeof headers }]) => {
      if (kind === 'message') heard.push(content)
      else if (kind === 'start') headers = content.headers
    },
  }
  const hello = { webViewPage: address }
  const { origin } = new URL(address)
  const details = { source: frame.contentWindow, origin, data: hello, ports: [port] }
  window.dispatchEvent(Object.assign(new Event('message'), details))
  if (hasLoaded) frame.dispatchEvent(new Event('load'))

  const post = (data: unknown) => port.onmessage({ data })
  const report = (...data: unknown[]) => post(data)
  return {
    heard,
    headers,
    post,
    say: (message: unknown) =>
      report('message', typeof message === 'string' ? message : JSON.stringify(message)),
    lead: (url: string, navigationType = 'click') =>
      report('request', { url, navigationType }, false),
  }
}
