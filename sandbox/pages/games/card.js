/** Creates a card with nine fields to scratch. Calls `onEnd` when all are scratched. */
window.createCard = (onEnd) => {
  const colors = { '★': '#e6a03a', '♣': '#1e8a4c', '♦': '#d1432f', '♥': '#b3267a' }
  const fields = Array.from('★♣★♦★♥♣♦♥').map((symbol, index) => {
    const field = document.createElement('button')
    field.style.color = colors[symbol]
    field.addEventListener('click', () => {
      scratch(field)
      if (fields.every(({ disabled }) => disabled)) onEnd()
    })
    return Object.assign(field, { symbol, number: index + 1 })
  })
  const scratch = (field) => Object.assign(field, { disabled: true, textContent: field.symbol })
  document.querySelector('#card').append(...fields)

  const cover = () => {
    for (const field of fields) {
      Object.assign(field, { disabled: false, textContent: '' })
      field.setAttribute('aria-label', `Field ${field.number}`)
    }
  }
  cover()
  return {
    cover,
    uncover() {
      fields.forEach(scratch)
      onEnd()
    },
  }
}
