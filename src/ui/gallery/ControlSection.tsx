import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Checkbox } from '../Checkbox'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { IconButton } from '../icons/IconButton'
import { Radio } from '../Radio'
import { Text } from '../Text'
import { useTheme } from '../theme/useTheme'
import { spacingVariables } from '../theme/variables'
import { Example } from './Example'

const games = ['Zandor', 'Kelvane', 'Brantle']
const disabled = { disabled: true }

export function ControlSection() {
  const { colors } = useTheme()
  const [isFavorite, setFavorite] = useState(false)
  const [ticked, setTicked] = useState(['Zandor'])
  const [chosen, setChosen] = useState('Zandor')
  const { favoriteLine, favoriteFilled, close } = CustomIconTypes

  const toggle = (game: string) =>
    setTicked(ticked.includes(game) ? ticked.filter((name) => name !== game) : [...ticked, game])

  return (
    <>
      <Example caption="IconButton">
        <View style={styles.row}>
          <IconButton
            iconName={favoriteLine}
            selectedIconName={favoriteFilled}
            selected={isFavorite}
            accessibilityLabel="Favorite"
            onPress={() => setFavorite(!isFavorite)}
          />
          <IconButton iconName={close} accessibilityLabel="Close" onPress={() => {}} />
          <IconButton
            iconName={close}
            accessibilityLabel="Disabled"
            onPress={() => {}}
            buttonProps={disabled}
          />
        </View>
      </Example>
      <Example caption="Checkbox">
        {games.map((game) => (
          <View key={game} style={styles.row}>
            <Checkbox
              accessibilityLabel={game}
              selected={ticked.includes(game)}
              selectedColor={colors.warning}
              onPress={() => toggle(game)}
            />
            <Text variant="body1" tone="plain">
              {game}
            </Text>
          </View>
        ))}
        <View style={styles.row}>
          <Checkbox selected accessibilityLabel="Disabled" buttonProps={disabled} />
          <Text variant="body1" tone="plain">
            Disabled
          </Text>
        </View>
      </Example>
      <Example caption="Radio">
        <View role="radiogroup">
          {games.map((game) => (
            <View key={game} style={styles.row}>
              <Radio
                accessibilityLabel={game}
                selected={chosen === game}
                onPress={() => setChosen(game)}
              />
              <Text variant="body1" tone="plain">
                {game}
              </Text>
            </View>
          ))}
          <View style={styles.row}>
            <Radio accessibilityLabel="Disabled" buttonProps={disabled} />
            <Text variant="body1" tone="plain">
              Disabled
            </Text>
          </View>
        </View>
      </Example>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacingVariables.hs3, minHeight: 48 },
})
