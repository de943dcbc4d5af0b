import type { HtmlNode } from './parseHtml'

export const parseHtml: (typeof import('./parseHtml'))['parseHtml'] = (html) =>
  convertChildren(new DOMParser().parseFromString(html, 'text/html').body)

const convertChildren = (parent: Node): HtmlNode[] =>
  [...parent.childNodes].flatMap((node): HtmlNode[] => {
    if (node instanceof Text) return [node.data]
    if (!(node instanceof Element)) return []
    const attributes = Object.fromEntries(
      [...node.attributes].map(({ name, value }) => [name, value]),
    )
    return [{ tag: node.localName, attributes, children: convertChildren(node) }]
  })
