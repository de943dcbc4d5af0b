type Range = { value: number; least: number; greatest: number; disabled?: boolean }

/** What a slider needs besides to be moved by the keys; phones' readers move it by themselves. */
export const sliderKeys = (_range: Range, _onChange: (value: number) => void): object => ({})
