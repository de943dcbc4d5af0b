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

const answers = ['Zandor', 'Kelvane', 'Brantle']
const disabled = { disabled: true }

export function ControlSection() {
  const { colors } = useTheme()
  const [isFavorite, setFavorite] = useState(false)
  const [ticked, setTicked] = useState(['Zandor'])
  const [chosen, setChosen] = useState('Zandor')
  const { favoriteLine, favoriteFilled, close } = CustomIconTypes

  const toggle = (answer: string) =>
    setTicked(
      ticked.includes(answer) ? ticked.filter((one) => one !== answer) : [...ticked, answer],
    )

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
        {answers.map((answer) => (
          <View key={answer} style={styles.row}>
            <Checkbox
              accessibilityLabel={answer}
              selected={ticked.includes(answer)}
              selectedColor={colors.warning}
              onPress={() => toggle(answer)}
            />
            <Text variant="body1" tone="plain">
              {answer}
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
          {answers.map((answer) => (
            <View key={answer} style={styles.row}>
              <Radio
                accessibilityLabel={answer}
                selected={chosen === answer}
                onPress={() => setChosen(answer)}
              />
              <Text variant="body1" tone="plain">
                {answer}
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
