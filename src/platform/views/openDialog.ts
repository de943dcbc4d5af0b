/**
 * Opens a dialog of the page, which alone hears the Escape key: below it, the app would go back. The
 * key, the browser's back button and a press beside the dialog dismiss it.
 */
export function openDialog(dialog: HTMLDialogElement, dismiss: () => void) {
  let hasEscape = false
  dialog.onkeydown = (event) => {
    if (event.key !== 'Escape') return
    event.preventDefault()
    hasEscape = true
  }
  dialog.onkeyup = (event) => {
    if (event.key !== 'Escape') return
    event.stopPropagation()
    // Of a key that closed the browser's own calendar, only the release arrives here. The back button
    // sends no more either, but comes from the app.
    if (hasEscape || !event.isTrusted) dismiss()
    hasEscape = false
  }
  dialog.onclick = (event) => {
    if (event.target === dialog) dismiss()
  }
  if (dialog.showModal) dialog.showModal()
  else dialog.open = true
}
