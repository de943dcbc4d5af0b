import type { KeyboardEvent } from 'react'

const steps: Partial<Record<string, number>> = {
  ArrowDown: -1,
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  End: Infinity,
  Home: -Infinity,
}

export const sliderKeys: (typeof import('./sliderKeys'))['sliderKeys'] = (range, onChange) => {
  const { value, minimum, maximum, disabled } = range
  return {
    'aria-valuenow': value,
    'aria-valuemin': minimum,
    'aria-valuemax': maximum,
    'aria-disabled': disabled,
    tabIndex: disabled ? -1 : 0,
    onKeyDown: (event: KeyboardEvent) => {
      const step = steps[event.key]
      if (!step || disabled) return

      event.preventDefault()
      onChange(Math.min(maximum, Math.max(minimum, value + step)))
    },
  }
}
