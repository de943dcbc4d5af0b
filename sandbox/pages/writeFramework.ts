import { button, html } from './html.ts'

/** Writes the vendor's page, which fetches the widget that its URL names. */
export function writeFramework(query: URLSearchParams) {
  const isSdk = query.has('sdk')
  const widget = query.get('neodl')
  const parameters = ['gameid', 'PlayerID'].map((name) => [name, query.get(name)])
  const details = parameters.filter(([, value]) => value).map((parameter) => parameter.join(' '))

  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>iLottery</title>
        ${!isSdk && html`<script src="/webView.js"></script>`}
        <link rel="stylesheet" href="/page.css" />
        <style>
          :root {
            --dark: #4a2a7b;
            --accent: #6b3fb0;
          }
        </style>
      </head>
      <body>
        ${!isSdk && html`<header class="row">${button('Close', { close: '' })}</header>`}
        <main aria-live="polite"></main>
        <p class="quiet">${[widget, ...details].filter(Boolean).join(' · ')}</p>
        <script src="/framework.js"></script>
      </body>
    </html>`.text
}
