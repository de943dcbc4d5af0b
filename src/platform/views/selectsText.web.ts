import type { MouseEvent } from 'react'

const ofBrowser: object = {
  // A dialog gives its first field the focus: a press on that one would only place the cursor, which
  // happens after the click.
  onClick: ({ currentTarget }: MouseEvent<HTMLInputElement>) =>
    setTimeout(() => currentTarget.select()),
}

export const selectsText: (typeof import('./selectsText'))['selectsText'] = {
  selectTextOnFocus: true,
  ...ofBrowser,
}
