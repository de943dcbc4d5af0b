import Color from 'color'
import type { TextStyle } from 'react-native'
import { constants } from '../../foundation/config/constants'
import { themeFonts } from '../theme/themeFonts'
import { typography } from '../typography'

const { jostRegular, jostSemiBold, jostBold } = themeFonts
const fonts: string[] = [jostRegular, jostSemiBold, jostBold]

/** Reads the text styles from a `style` attribute. Skips what the app can't display. */
export function readInlineStyle(text = ''): TextStyle {
  const styles = text.split(';').map((declaration) => {
    const [name = '', value = ''] = declaration.split(/:(.*)/s).map((part) => part.trim())
    const property = name.toLowerCase()
    const read = Object.hasOwn(readers, property) ? readers[property] : undefined
    return read?.(value.replace(/\s*!important$/, ''))
  })
  return Object.assign({}, ...styles) as TextStyle
}

type Reader = (value: string) => TextStyle | undefined

const readDecoration: Reader = (value) =>
  readKeyword(value, ['none', 'underline', 'line-through'], (textDecorationLine) => ({
    textDecorationLine,
  }))

const readers: Record<string, Reader | undefined> = {
  color: (value) => readColor(value, (color) => ({ color })),
  'background-color': (value) => readColor(value, (backgroundColor) => ({ backgroundColor })),
  'font-size': readFontSize,
  'font-weight': (value) =>
    readKeyword(value, ['normal', 'bold', '500', '600', '700', '800', '900'], (fontWeight) => ({
      fontWeight,
    })),
  'font-style': (value) => readKeyword(value, ['normal', 'italic'], (fontStyle) => ({ fontStyle })),
  'font-family'(value) {
    const families = value.split(',').map((name) => name.trim().replace(/["']/g, ''))
    const fontFamily = constants.ENABLE_CUSTOM_FONT && families.find((name) => fonts.includes(name))
    return fontFamily ? { fontFamily } : undefined
  },
  'text-align': (value) =>
    readKeyword(value, ['left', 'right', 'center', 'justify'], (textAlign) => ({ textAlign })),
  'text-decoration': readDecoration,
  'text-decoration-line': readDecoration,
}

function readKeyword<Value extends string>(
  value: string,
  values: readonly Value[],
  toStyle: (value: Value) => TextStyle,
) {
  const known = values.find((keyword) => keyword === value.toLowerCase())
  return known && toStyle(known)
}

function readColor(value: string, toStyle: (color: string) => TextStyle) {
  try {
    return toStyle(Color(value.toLowerCase()).string())
  } catch {
    return undefined
  }
}

/** How many CSS pixels each unit is. */
const pixelsPerUnit: Record<string, number> = { px: 1, pt: 4 / 3, em: 16, rem: 16, '%': 0.16 }

function readFontSize(value: string): TextStyle | undefined {
  const [, number, unit = ''] = /^([\d.]+)(px|pt|r?em|%)$/i.exec(value) ?? []
  const fontSize = Number(number) * (pixelsPerUnit[unit.toLowerCase()] ?? 0)
  const { lineHeight = 0 } = typography().body1
  return fontSize > 0 ? { fontSize, lineHeight: Math.max(lineHeight, 1.3 * fontSize) } : undefined
}
