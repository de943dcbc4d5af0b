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

function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  style: string,
  text?: string | null,
) {
  const created = document.createElement(name)
  created.style.cssText = style
  created.textContent = text ?? ''
  return created
}

let count = 0

export const showAlert: (typeof import('./alert'))['showAlert'] = (
  title,
  message,
  buttons = [],
  options = {},
) => {
  const id = `alert-${++count}`
  const heading = element('h2', styles.title, title)
  heading.id = `${id}-title`
  const text = element('p', styles.message, message)
  text.id = `${id}-message`

  const dialog = element('dialog', styles.dialog)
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

  const row = element('div', styles.buttons)
  const shown: AlertButton[] = buttons.length ? buttons : [{ text: 'OK' }]
  for (const { text: label = 'OK', style, onPress } of shown) {
    const button = element('button', styles.button, label)
    button.type = 'button'
    button.style.color = style === 'destructive' ? '#b3261e' : '#0b57d0'
    button.addEventListener('click', () => {
      close()
      onPress?.()
    })
    row.append(button)
  }

  const content = element('div', styles.content)
  content.append(heading, text, row)
  dialog.append(content)
  document.body.append(dialog)
  openDialog(dialog, dismiss)
}
