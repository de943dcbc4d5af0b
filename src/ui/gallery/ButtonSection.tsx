import { Pressable, StyleSheet, View, type TextStyle } from 'react-native'
import { Button } from '../Button'
import { buttonStyle } from '../buttonStyle'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { Text } from '../Text'
import { useTheme } from '../theme/useTheme'
import { spacingVariables } from '../theme/variables'
import { typography } from '../typography'
import { Example } from './Example'

const { arcadeButton, arcadeNormal, arcadeSecondary, popupButton, popupButtonDisabled } =
  buttonStyle

const states = {
  'Enter now': {},
  Share: { icon: CustomIconTypes.share },
  Busy: { busy: true },
  Disabled: { disabled: true },
  Both: { busy: true, disabled: true },
}

export function ButtonSection() {
  const { colors } = useTheme()
  return (
    <>
      {(['normal', 'small', 'text'] as const).map((size) => (
        <Example key={size} caption={size}>
          <View style={styles.row}>
            {Object.entries(states).map(([caption, state]) => (
              <Button key={caption} size={size} {...state} onPress={() => {}}>
                {caption}
              </Button>
            ))}
          </View>
          <Button size={size} onPress={() => {}}>
            View All Past Activity History
          </Button>
        </Example>
      ))}
      <Example caption="arcade">
        <View style={[styles.arcade, { backgroundColor: colors.arcade.background }]}>
          {renderWithStyles(
            { arcadeButton, arcadeNormal, arcadeSecondary },
            colors.arcade.textPrimary,
          )}
        </View>
      </Example>
      <Example caption="popup">{renderWithStyles({ popupButton, popupButtonDisabled })}</Example>
    </>
  )
}

const renderWithStyles = (buttonStyles: Record<string, TextStyle>, color?: string) =>
  Object.entries(buttonStyles).map(([name, style]) => (
    <Pressable key={name} role="button" disabled={name.endsWith('Disabled')} style={style}>
      <Text style={[typography().button, { color: style.color ?? color }]}>{name}</Text>
    </Pressable>
  ))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacingVariables.hs1 },
  arcade: { gap: spacingVariables.vs2, padding: spacingVariables.hs2 },
})
