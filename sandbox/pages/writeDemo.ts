import { html } from './html.ts'
import { playerWidgets, publicWidgets } from './vendorWidgets.ts'

/** Writes the vendor's page for app developers, with a link to every widget. */
export const writeDemo = (sampleGameId?: number) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>iLottery widgets</title>
        <script src="/webView.js"></script>
        <link rel="stylesheet" href="/page.css" />
      </head>
      <body>
        <main>
          <h1>Widgets</h1>
          <p>What the vendor shows in apps and on pages.</p>
          <ul class="list">
            ${Object.keys({ ...publicWidgets, ...playerWidgets }).map(
              (name) =>
                html`<li>
                  <a href="/Framework?neodl=${name}&gameid=${sampleGameId}">${name}</a>
                </li>`,
            )}
          </ul>
        </main>
      </body>
    </html>`.text
