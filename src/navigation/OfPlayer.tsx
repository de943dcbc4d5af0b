import { Fragment, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { i18n } from '../foundation/strings/i18n'
import { useAppSelector } from '../store/hooks'
import { playerOf } from '../store/playerOf'
import { WhoopsMessage } from '../ui/lists/WhoopsMessage'

type Props = {
  /** A private page has nothing for guests. */
  isPrivate: boolean
  children: ReactNode
}

/**
 * What a page shows or holds of a player goes with him, be it a dialog, a code or a text that he has
 * half written: it starts anew once he has left, also in another tab. What a guest has begun stays
 * when he signs in.
 */
export function OfPlayer({ isPrivate, children }: Props) {
  const player = useAppSelector(playerOf)
  const [last, setLast] = useState({ player, departures: 0 })

  if (player !== last.player) {
    const hasLeft = last.player !== undefined
    setLast({ player, departures: last.departures + Number(hasLeft) })
  }
  // While a player leaves, the back ends would still answer with what is his.
  if (isPrivate && player === undefined) return <SignInFirst />
  return <Fragment key={last.departures}>{children}</Fragment>
}

const SignInFirst = () => (
  <View style={styles.message}>
    <WhoopsMessage
      showImg
      text={i18n.t('error.http.403').trim()}
      actionText="Sign in"
      onPress={() => NavigationUtil.navigate('Login')}
    />
  </View>
)

const styles = StyleSheet.create({ message: { flex: 1, justifyContent: 'center' } })
