import { themeFonts } from '../theme/themeFonts'
import { useTheme } from '../theme/useTheme'
import { typography } from '../typography'
import { Example } from './Example'
import { Text } from '../Text'

export function TypographySection() {
  const { colors } = useTheme()
  const scale = typography()
  const { jostRegular, jostSemiBold, jostBold } = themeFonts

  return (
    <>
      {Object.entries(scale).map(([name, style]) => (
        <Example key={name} caption={name}>
          <Text style={[style, { color: colors.text }]}>Win 2,500 points with Zandor</Text>
        </Example>
      ))}
      {[jostRegular, jostSemiBold, jostBold].map((fontFamily) => (
        <Example key={fontFamily} caption={fontFamily}>
          <Text style={[scale.subtitle1, { fontFamily, color: colors.text }]}>
            Win 2,500 points with Zandor
          </Text>
        </Example>
      ))}
    </>
  )
}
