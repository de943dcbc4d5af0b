import { StyleSheet, View } from 'react-native'
import { useAppDispatch } from '../../store/hooks'
import { clearMessages, showMessageBar } from '../../store/slices/appEvent'
import { Button } from '../Button'
import { MessageBar } from '../MessageBar'
import { spacingVariables } from '../theme/variables'
import { Example } from './Example'

const messages = {
  'Stays for two seconds': {
    type: 'outage_warning',
    message: 'Tickets can be scanned again from 6 p.m.',
    messageTimeout: 2000,
  },
  'Stays, with a long text': {
    type: 'information',
    message:
      'Our systems are being looked after on Sunday between 2 a.m. and 6 a.m. Tickets, rewards and your points are back afterwards; drawings are held as planned.',
  },
}

export function MessageBarSection() {
  const dispatch = useAppDispatch()

  return (
    <>
      <View style={styles.top}>
        <MessageBar />
      </View>
      <Example caption="MessageBar">
        {Object.entries(messages).map(([name, message]) => (
          <Button key={name} size="text" onPress={() => dispatch(showMessageBar(message))}>
            {name}
          </Button>
        ))}
        <Button size="text" onPress={() => dispatch(clearMessages())}>
          Clear
        </Button>
      </Example>
    </>
  )
}

// The bar reaches from edge to edge, as above a screen.
const styles = StyleSheet.create({
  top: { marginTop: -spacingVariables.hs2, marginHorizontal: -spacingVariables.hs2 },
})
