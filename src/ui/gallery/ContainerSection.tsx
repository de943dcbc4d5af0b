import { StyleSheet, TextInput } from 'react-native'
import { Container } from '../Container'
import { Content } from '../Content'
import { Text } from '../Text'
import { Example } from './Example'

const games = Array.from({ length: 12 }, (_, index) => `Game ${index + 1}`)

export function ContainerSection() {
  return (
    <>
      <Example caption="Container: the surface below a screen">
        <Container>
          <Text variant="body1" tone="plain">
            On the surface
          </Text>
        </Container>
      </Example>
      {[false, true].map((hasFabPage) => (
        <Example
          key={String(hasFabPage)}
          caption={hasFabPage ? 'Content with room for a floating button' : 'Content'}
        >
          <Content hasFabPage={hasFabPage} style={styles.content}>
            {games.map((game) => (
              <Text key={game} variant="body1" tone="plain">
                {game}
              </Text>
            ))}
            <TextInput aria-label="Ticket" placeholder="Ticket" style={styles.field} />
          </Content>
        </Example>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  content: { height: 200, borderWidth: 1, borderColor: '#0002' },
  field: { height: 48, borderWidth: 1, borderColor: '#0004' },
})
