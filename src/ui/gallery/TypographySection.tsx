import { Text } from '../Text'
import { themeFonts } from '../theme/themeFonts'
import { typography } from '../typography'
import { Example } from './Example'

export function TypographySection() {
  const scale = typography()
  const { jostRegular, jostSemiBold, jostBold } = themeFonts

  return (
    <>
      {Object.entries(scale).map(([name, style]) => (
        <Example key={name} caption={name}>
          <Text tone="plain" style={style}>
            Win 2,500 points with Zandor
          </Text>
        </Example>
      ))}
      {[jostRegular, jostSemiBold, jostBold].map((fontFamily) => (
        <Example key={fontFamily} caption={fontFamily}>
          <Text variant="subtitle1" tone="plain" style={{ fontFamily }}>
            Win 2,500 points with Zandor
          </Text>
        </Example>
      ))}
    </>
  )
}
