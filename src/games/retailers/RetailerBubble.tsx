import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../ui/Text'
import { useTheme } from '../../ui/theme/useTheme'

type Props = { name: string; description: string }

/** The bubble of a pressed retailer. Pressing it anywhere opens directions. */
export function RetailerBubble({ name, description }: Props) {
  const { colors } = useTheme()
  const [isTouched, setTouched] = useState(false)
  return (
    <View
      style={[styles.box, { backgroundColor: isTouched ? '#dddddd' : colors.white }]}
      onTouchStart={() => setTouched(true)}
      onTouchEnd={() => setTouched(false)}
      onTouchCancel={() => setTouched(false)}
    >
      <Text variant="body2" style={{ color: colors.black }}>
        {`${name}\n${description}`}
      </Text>
      <Text variant="body2" style={[styles.link, { color: colors.primary }]}>
        View Directions
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { margin: 10, padding: 10 },
  link: { fontWeight: 'bold' },
})
