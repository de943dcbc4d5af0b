import type { AlertButton } from './alert'
import { openDialog } from './openDialog'

const styles = {
  dialog:
    'border:0; border-radius:12px; padding:0; max-width:min(400px, 80vw); color:#1c1b1f; ' +
    'background:#fff; font:16px/1.5 system-ui, sans-serif; box-shadow:0 8px 32px #0006',
  content: 'padding:24px',
  title: 'margin:0 0 8px; font-size:20px; line-height:1.3',
  message: 'margin:0; white-space:pre-line',
  buttons: 'display:flex; flex-wrap:wrap; justify-content:flex-end; gap:8px; margin-top:24px',
  button:
    'border:0; border-radius:8px; padding:10px 16px; background:none; font:inherit; ' +
    'font-weight:600; cursor:pointer',
}

function createElement<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  style: string,
  text?: string | null,
) {
  const newElement = document.createElement(name)
  newElement.style.cssText = style
  newElement.textContent = text ?? ''
  return newElement
}

let count = 0

export const showAlert: (typeof import('./alert'))['showAlert'] = (
  title,
  message,
  buttons = [],
  options = {},
) => {
  const id = `alert-${++count}`
  const heading = createElement('h2', styles.title, title)
  heading.id = `${id}-title`
  const text = createElement('p', styles.message, message)
  text.id = `${id}-message`

  const dialog = createElement('dialog', styles.dialog)
  dialog.setAttribute('role', 'alertdialog')
  dialog.setAttribute('aria-labelledby', heading.id)
  dialog.setAttribute('aria-describedby', text.id)

  const close = () => {
    dialog.close?.()
    dialog.remove()
  }
  const dismiss = () => {
    if (!options.cancelable) return
    close()
    options.onDismiss?.()
  }

  const buttonRow = createElement('div', styles.buttons)
  const shownButtons: AlertButton[] = buttons.length ? buttons : [{ text: 'OK' }]
  for (const { text: label = 'OK', style, onPress } of shownButtons) {
    const button = createElement('button', styles.button, label)
    button.type = 'button'
    button.style.color = style === 'destructive' ? '#b3261e' : '#0b57d0'
    button.addEventListener('click', () => {
      close()
      onPress?.()
    })
    buttonRow.append(button)
  }

  const content = createElement('div', styles.content)
  content.append(heading, text, buttonRow)
  dialog.append(content)
  document.body.append(dialog)
  openDialog(dialog, dismiss)
}
