import { parseHtml, type HtmlNode } from '../../platform/views/parseHtml'

const startsLine = /^(br|div|h\d|li|p|tr)$/

const textOf = (nodes: readonly HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node
      const text = textOf(node.children)
      return startsLine.test(node.tag) ? ` ${text} ` : text
    })
    .join('')

/** Returns the text of some HTML in one line, for places without room for more. */
export const htmlToText = (html: string) => textOf(parseHtml(html)).replace(/\s+/g, ' ').trim()
