import { StyleSheet } from 'react-native-web'

/**
 * Pages are as wide as the window, so the browser's own scroll bars must take no room from them.
 * Where they would, a page gets a bar that lies above it, as on a phone. It shows while the mouse is
 * over the page, and can be dragged.
 */
export function layScrollBarsOver() {
  if (!takeRoom()) return

  const [className] = StyleSheet(StyleSheet.create({ page: { overflowY: 'auto' } }).page)
  const sheet = document.createElement('style')
  sheet.textContent = `.${className} { scrollbar-width: none }`
  const bar = document.createElement('div')
  Object.assign(bar.style, style)
  bar.hidden = true
  document.head.append(sheet)
  document.body.append(bar)

  const findPage = (element: Element | null): Element | null => {
    const page = element?.closest(`.${className}`) ?? null
    return page && hiddenHeight(page) <= 1 ? findPage(page.parentElement) : page
  }
  let page: Element | null = null
  /** How far the page scrolls while the bar moves by a pixel. */
  let ratio = 1

  const place = () => {
    bar.hidden = !page || hiddenHeight(page) <= 1
    if (!page || bar.hidden) return
    const { top, right } = page.getBoundingClientRect()
    const height = page.clientHeight * Math.max(page.clientHeight / page.scrollHeight, 0.1)
    ratio = hiddenHeight(page) / (page.clientHeight - height)
    bar.style.inset = `${top + page.scrollTop / ratio}px auto auto ${right - width}px`
    bar.style.height = `${height}px`
  }
  const sizes = new ResizeObserver(place)
  const follow = (element: Element | null) => {
    const next = findPage(element)
    if (next !== page) {
      page = next
      sizes.disconnect()
      for (const one of [page, page?.firstElementChild]) if (one) sizes.observe(one)
    }
    place()
  }
  window.addEventListener('scroll', place, true)
  window.addEventListener('pointerover', ({ target, pointerType }) => {
    if (target !== bar) follow(pointerType === 'mouse' ? (target as Element) : null)
  })

  bar.addEventListener('wheel', (event) => {
    // The bar moves away from under the mouse, and the browser would scroll the page once more.
    event.preventDefault()
    page?.scrollBy(0, event.deltaY)
  })
  let grip = 0
  bar.addEventListener('pointerdown', (event) => {
    // The focus stays where it is.
    event.preventDefault()
    bar.setPointerCapture(event.pointerId)
    grip = event.clientY - (page?.scrollTop ?? 0) / ratio
  })
  bar.addEventListener('pointermove', ({ pointerId, clientX, clientY }) => {
    if (!bar.hasPointerCapture(pointerId)) {
      // Another page or a dialog may have opened below the resting mouse.
      follow(document.elementsFromPoint(clientX, clientY)[1] ?? null)
    } else if (page) page.scrollTop = (clientY - grip) * ratio
  })
}

function takeRoom() {
  const probe = document.createElement('div')
  probe.style.overflowY = 'scroll'
  document.body.append(probe)
  const isNarrowed = probe.clientWidth < probe.offsetWidth
  probe.remove()
  return isNarrowed
}

const hiddenHeight = ({ scrollHeight, clientHeight }: Element) => scrollHeight - clientHeight

const width = 12

const style = {
  position: 'fixed',
  zIndex: '10000',
  boxSizing: 'border-box',
  width: `${width}px`,
  border: '3px solid transparent',
  borderRadius: `${width / 2}px`,
  background: '#0007 padding-box',
}
