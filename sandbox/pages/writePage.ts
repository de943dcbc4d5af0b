import type { SitePage } from '../data/site.ts'
import { drawPicture } from '../pictures/drawPicture.ts'

/** "FAQOnlinePlay" gives "FAQ Online Play", "new-games" gives "New Games". */
const titleOf = (name: string) =>
  name
    .replace(/(App|[.]html)$/, '')
    .replace(/^(.+)How$/, 'HowToPlay$1')
    .replace(/([a-z])([A-Z])|([A-Z])(?=[A-Z][a-z])/g, '$1$3 $2')
    .replace(/[^\p{L}\d]+/gu, ' ')
    .replace(/(^| )\p{Ll}/gu, (letter) => letter.toUpperCase())
    .trim()

const style = `
body { margin: 0; background: #f7f9fa; color: #25394d; font: 17px/1.5 Lato, Helvetica, Arial, sans-serif }
header { padding: 14px 20px; background: #1b3e6f; border-bottom: 4px solid #ffd200; color: #fff; font-weight: 700 }
main { max-width: 640px; margin: 0 auto; padding: 20px }
figure { position: relative; margin: 0; border-radius: 12px; overflow: hidden }
svg { display: block; width: 100%; height: auto }
h1, h2 { color: #1b3e6f; line-height: 1.2 }
b { position: absolute; inset: 0; margin: auto; width: 84px; height: 84px; border-radius: 50%; background: #0099cce6; color: #fff; font-size: 38px; line-height: 84px; text-align: center }
i { position: absolute; left: 0; bottom: 0; height: 8px; background: #ffd200; animation: play 90s linear forwards }
@keyframes play { from { width: 0 } to { width: 100% } }
`

const lines = 'All there is to know about it, in plain words, from the Orvale Lottery.'

/** A page of the lottery's site: its picture, its name and a few words. */
export function writePage(name: string, page: SitePage = {}, isPlayed = false) {
  const title = page.title ?? (titleOf(name) || 'Orvale Lottery')
  const player = isPlayed ? '<b>&#9654;</b><i></i>' : ''
  const sections = Object.entries(page.sections ?? {}).map(
    ([anchor, heading]) => `<h2 id="${anchor}">${heading}</h2><p>${lines}</p>`,
  )

  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} - Orvale Lottery</title>
<style>${style}</style>
<header>Orvale Lottery</header>
<main>
<figure>${drawPicture('promotion.png', title)}${player}</figure>
<h1>${title}</h1>
<p>${page.text ?? lines}</p>
${sections.join('\n')}
</main>
</html>`
}
