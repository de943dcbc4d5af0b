import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { WhoopsMessage } from '../lists/WhoopsMessage'
import { FeatureFlag } from '../tabs/FeatureFlag'
import type { Tab } from '../tabs/Tab'
import { TabViewComponent } from '../tabs/TabViewComponent'
import { Text } from '../Text'
import { spacingVariables } from '../theme/variables'
import { Example } from './Example'

export function TabSection() {
  const { width } = useWindowDimensions()
  const [lastTab, setLastTab] = useState('none')

  return (
    <>
      <Example caption={`TabViewComponent; last press: ${lastTab}`}>
        <TabViewComponent tabsTable={tabs('Push', 'Email')} onTabChange={setLastTab} />
      </Example>
      <Example caption="Long titles">
        <TabViewComponent tabsTable={tabs('Information', 'How to Play', '2nd Chance Drawings')} />
      </Example>
      <Example caption="The last tab is hidden, as its feature is off">
        <TabViewComponent
          tabsTable={[...tabs('Details', 'Drawings'), { ...tab('Reviews'), display: true }]}
          selectedTab="Drawings"
        />
      </Example>
      <Example caption="A single tab has no bar">
        <TabViewComponent tabsTable={tabs('Scratch-Offs')} />
      </Example>
      <Example caption="A scrolling bar, whose tabs have their own widths">
        <View style={{ width, marginLeft: -spacingVariables.hs2 }}>
          <TabViewComponent
            scrollable
            tabBarItemWidth={150}
            tabsTable={[
              { ...tab('Activity'), tabBarItemWidth: 140 },
              { ...tab('Rewards'), tabBarItemWidth: 140 },
              { ...tab('Ticket Entries'), tabBarItemWidth: 160 },
              { ...tab('eInstants'), ignoreUpperCase: true },
              { ...tab('2nd Chance Drawings'), tabBarItemWidth: 200 },
            ]}
          />
        </View>
      </Example>
      <Example caption="FeatureFlag">
        <FeatureFlag flags={['MAP_V1', 'MAP_V2']} authorizedFlags={['MAP_V2']}>
          <Paragraph text="Shown with one of two features" />
        </FeatureFlag>
        <FeatureFlag
          flags={['MAP_V1']}
          renderOff={<Paragraph text="Shown without the feature" />}
        />
      </Example>
      <Example caption="WhoopsMessage, after half a second">
        <WhoopsMessage onPress={() => {}} />
        <WhoopsMessage
          showImg
          text="There are no promotions currently available"
          actionText="Go back"
          onPress={() => {}}
        />
      </Example>
      <Example caption="In place of the content">
        <TabViewComponent tabsTable={tabs('New', 'Popular')} showWhoops />
      </Example>
    </>
  )
}

function Paragraph({ text }: { text: string }) {
  return (
    <Text variant="body1" tone="primary" style={styles.paragraph}>
      {text}
    </Text>
  )
}

const tab = (title: string): Tab => ({
  key: title,
  title,
  component: <Paragraph text={`The content of ${title}`} />,
})
const tabs = (...titles: string[]) => titles.map(tab)

const styles = StyleSheet.create({ paragraph: { padding: spacingVariables.hs2 } })
