import { html } from './html.ts'

type Game = { GameName: string; BetDenominations: number[]; MaxPrize: number }

/** Writes the vendor's page with the rules of an instant game. */
export const writeRules = (game?: Game) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Game rules</title>
        <link rel="stylesheet" href="/page.css" />
      </head>
      <body>
        <main>
          <h1>${game ? `${game.GameName}: Rules` : 'Unknown game'}</h1>
          ${
            game &&
            html`<p>Reveal three like amounts to win that amount.</p>
              <p>Prices per play: $${game.BetDenominations.join(', $')}.</p>
              <p>Top prize: $${game.MaxPrize}.</p>`
          }
        </main>
      </body>
    </html>`.text
