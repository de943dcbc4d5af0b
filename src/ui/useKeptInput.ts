import { useNavigation, useRoute, type NavigationProp } from '@react-navigation/native'
import { useAppSelector } from '../store/hooks'
import { playerOf } from '../store/playerOf'

type Params<Value> = {
  kept?: {
    /** Absent for a guest. */
    player?: string
    values: readonly Value[]
  }
}

/** Takes what was typed or chosen along to the sign-in, which leads back to its questions or fields. */
export function useKeptInput<Value>() {
  const navigation = useNavigation<NavigationProp<{ Screen: Params<Value> }, 'Screen'>>()
  const { kept } = (useRoute().params ?? {}) as Params<Value>
  const player = useAppSelector(playerOf)

  return {
    /** The parameters to come back with. */
    take: (values: readonly Value[]): Params<Value> => ({ kept: { player, values } }),
    /** Some was taken along, and is still to be brought back. */
    isKept: kept !== undefined,
    /** Hands over each value that was taken along, and then forgets them. */
    bringBack: (note: (value: Value) => void) => {
      if (!kept) return
      // What one player has entered is not for the next one.
      if (kept.player === undefined || kept.player === player) {
        kept.values.forEach((value) => note(value))
      }
      navigation.setParams({ kept: undefined })
    },
  }
}
