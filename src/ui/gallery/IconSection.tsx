import { StyleSheet, View } from 'react-native'
import { CustomIcon } from '../icons/CustomIcon'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { Text } from '../Text'
import { useTheme } from '../theme/useTheme'
import { spacingVariables } from '../theme/variables'
import { typography } from '../typography'

export function IconSection() {
  const { colors } = useTheme()

  return (
    <View style={styles.icons}>
      {Object.entries(CustomIconTypes).map(([key, name]) => (
        <View key={key} style={styles.icon}>
          <CustomIcon name={name} accessibilityLabel={key} size={32} color={colors.primary} />
          <Text numberOfLines={2} style={[typography().caption, styles.name]}>
            {key}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacingVariables.vs2 },
  icon: { width: '33%', alignItems: 'center', gap: spacingVariables.vs1 },
  name: { textAlign: 'center' },
})
