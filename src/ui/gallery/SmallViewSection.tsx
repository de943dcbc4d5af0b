import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { createMediaURL } from '../../core/services/createMediaURL'
import { CheckboxLink } from '../CheckboxLink'
import { GridView } from '../GridView'
import { IconComponent, IconType } from '../IconComponent'
import { Image } from '../Image'
import { PointsSection } from '../PointsSection'
import { spacingVariables } from '../theme/variables'
import { Example } from './Example'

const picture = { uri: createMediaURL('reward-coffee-mug-square.png') }
const brokenPicture = { uri: 'data:image/png;base64,AAAA' }

const drawingFacts = [
  { label: 'Entry Start Date', value: 'Jan 01, 2027' },
  { label: 'Entry End Date', value: 'Dec 31, 2027' },
  { label: 'Points Balance', value: '1,234,567,890' },
  { label: 'Odds', value: '1 in 3.75' },
  { label: 'A label that is longer than one row has room for', value: 'And a value like it, too' },
]

export function SmallViewSection() {
  const [agrees, setAgrees] = useState(false)
  const [presses, setPresses] = useState(0)
  const press = () => setPresses(presses + 1)
  const toggle = () => setAgrees(!agrees)

  return (
    <>
      <Example caption="PointsSection: points, a great many, and while they load">
        {[{ redeemablePoints: 1234.5 }, { redeemablePoints: 1_234_567_890 }, undefined].map(
          (points, index) => (
            <PointsSection key={index} userPoints={points} />
          ),
        )}
      </Example>

      <Example caption={`Image: there, lost, to press; pressed ${presses} times`}>
        <View style={styles.row}>
          <Image accessibilityLabel="mug" imageProps={{ source: picture, style: styles.image }} />
          <Image
            accessibilityLabel="lost"
            imageProps={{ source: brokenPicture, style: styles.image }}
          />
          <Image
            accessibilityLabel="mug to press"
            imageProps={{ source: picture, style: styles.image }}
            onPress={press}
          />
        </View>
      </Example>

      <Example caption="GridView">
        <GridView data={drawingFacts} />
      </Example>
      <Example caption="GridView without the second value, and without any">
        <GridView data={drawingFacts.with(1, { label: '', value: '' })} />
        <GridView data={[]} />
      </Example>

      <Example caption="CheckboxLink">
        <CheckboxLink
          text="I have read the "
          link="terms"
          url="https://orvale.test/terms"
          selected={agrees}
          onSelect={toggle}
        />
        <CheckboxLink
          text="I am 18 or older, live in the state, have read what is said about this reward, and know that points that were redeemed can’t be given back. All of it is in the "
          link="rules of the reward"
          url="https://orvale.test/rules"
          selected={agrees}
          onSelect={toggle}
        />
      </Example>

      <Example caption="IconComponent: of either set, a picture, both, to press">
        <View style={styles.row}>
          <IconComponent iconName="information" />
          <IconComponent
            type={IconType.MaterialCommunityIcon}
            iconName="alert-octagon-outline"
            size={30}
            tintColor="#B60037"
          />
          <IconComponent iconSrc={picture} />
          <IconComponent iconName="user" iconSrc={picture} size={32} style={styles.both} />
          <IconComponent iconName="refresh" accessibilityLabel="Count" onPress={press} />
        </View>
      </Example>
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacingVariables.hs2,
  },
  both: { flexDirection: 'row' },
  image: { width: 96, height: 96, borderRadius: 10 },
})
