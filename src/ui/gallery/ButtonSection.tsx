import { Pressable, StyleSheet, View, type TextStyle } from 'react-native'
import { Button } from '../Button'
import { buttonStyle } from '../buttonStyle'
import { useTheme } from '../theme/useTheme'
import { spacingVariables } from '../theme/variables'
import { typography } from '../typography'
import { Example } from './Example'
import { Text } from '../Text'

const { arcadeButton, arcadeNormal, arcadeSecondary, popupButton, popupButtonDisabled } =
  buttonStyle

export function ButtonSection() {
  const { colors } = useTheme()
  return (
    <>
      {(['normal', 'small', 'text'] as const).map((size) => (
        <Example key={size} caption={size}>
          <View style={styles.row}>
            <Button size={size} style={styles.half} onPress={() => {}}>
              Enter now
            </Button>
            <Button size={size} style={styles.half} disabled>
              Disabled
            </Button>
          </View>
        </Example>
      ))}
      <Example caption="arcade">
        <View style={[styles.arcade, { backgroundColor: colors.arcade.background }]}>
          {styled({ arcadeButton, arcadeNormal, arcadeSecondary }, colors.arcade.textPrimary)}
        </View>
      </Example>
      <Example caption="popup">{styled({ popupButton, popupButtonDisabled })}</Example>
    </>
  )
}

const styled = (looks: Record<string, TextStyle>, color?: string) =>
  Object.entries(looks).map(([name, style]) => (
    <Pressable key={name} role="button" disabled={name.endsWith('Disabled')} style={style}>
      <Text style={[typography().button, { color: style.color ?? color }]}>{name}</Text>
    </Pressable>
  ))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacingVariables.hs2 },
  half: { flex: 1 },
  arcade: { gap: spacingVariables.vs2, padding: spacingVariables.hs2 },
})
