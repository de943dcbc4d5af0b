import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListEmptyComponent } from '../lists/ListEmptyComponent'
import Pagination from '../lists/Pagination'
import { Section } from '../lists/Section'
import { Text } from '../Text'
import { useTheme } from '../theme/useTheme'
import { spacingVariables } from '../theme/variables'
import { Example } from './Example'

export function ListSection() {
  const theme = useTheme()
  const { arcade, error, white } = theme.colors
  const content = (
    <Text variant="body1" tone="primary" style={styles.content}>
      The content of the section
    </Text>
  )

  return (
    <>
      <Example caption="Section">
        <View style={styles.screen}>
          <Section title="Scratch-Offs" actionText="View All" onActionPress={() => {}}>
            {content}
          </Section>
          <Section
            title="Second-chance drawings for tickets that did not win anything"
            actionText="View All"
            onActionPress={() => {}}
          >
            {content}
          </Section>
          <Section title="Did you know?" showTitleImage showStraightLine>
            {content}
          </Section>
          <Section>{content}</Section>
        </View>
      </Example>

      <Example caption="Pagination of 10 pages, of 3, and of 250">
        <Pager totalPages={10} />
        <Pager totalPages={3} />
        <Pager totalPages={250} startPage={120} />
      </Example>
      <Example caption="With its own margins and colors; without page buttons">
        <Pager
          totalPages={10}
          marginPagesDisplayed={1}
          selectedColor={error}
          selectedContrastColor={white}
        />
        <Pager totalPages={10} hidePages />
      </Example>

      <Example caption="ListEmptyComponent">
        <ListEmptyComponent isVisible text="No rewards available currently" text2="" />
        <ListEmptyComponent
          isVisible
          text="You have not entered any tickets in the last 12 months"
          text2="Scan a ticket to see it here, together with the points that it brought you."
        />
        <View style={{ backgroundColor: arcade.primaryDarkColor }}>
          <ListEmptyComponent isVisible darkMode text="No games played yet" text2="" />
        </View>
      </Example>
    </>
  )
}

type PagerProps = {
  totalPages: number
  startPage?: number
  marginPagesDisplayed?: number
  hidePages?: boolean
  selectedColor?: string
  selectedContrastColor?: string
}

function Pager({ startPage = 0, marginPagesDisplayed = 0, ...props }: PagerProps) {
  const [page, setPage] = useState(startPage)
  return (
    <Pagination
      {...props}
      activePage={page}
      maxButtons={3}
      marginPagesDisplayed={marginPagesDisplayed}
      breaks
      first={page === 0}
      last={page === props.totalPages - 1}
      onSelect={setPage}
    />
  )
}

const styles = StyleSheet.create({
  // The example is as wide as a screen.
  screen: { marginHorizontal: -spacingVariables.hs2, gap: spacingVariables.vs2 },
  content: { paddingHorizontal: spacingVariables.hs2 },
})
