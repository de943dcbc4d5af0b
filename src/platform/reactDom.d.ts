declare module 'react-dom' {
  import type { ReactNode, ReactPortal } from 'react'

  /** Draws something in another element of the page. */
  export function createPortal(children: ReactNode, container: Element): ReactPortal
}
