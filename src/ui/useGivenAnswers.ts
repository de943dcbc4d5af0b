import { useNavigation, useRoute, type NavigationProp } from '@react-navigation/native'
import { useAppSelector } from '../store/hooks'
import { playerOf } from '../store/playerOf'

type Params<Answer> = {
  given?: {
    /** Absent for a guest. */
    player?: string
    answers: readonly Answer[]
  }
}

/** Takes answers along to the sign-in, which leads back to their questions or fields. */
export function useGivenAnswers<Answer>() {
  const navigation = useNavigation<NavigationProp<{ Screen: Params<Answer> }, 'Screen'>>()
  const { given } = (useRoute().params ?? {}) as Params<Answer>
  const player = useAppSelector(playerOf)

  return {
    /** The parameters to come back with. */
    take: (answers: readonly Answer[]): Params<Answer> => ({ given: { player, answers } }),
    /** Some were taken along, and are still to be brought back. */
    isGiven: given !== undefined,
    /** Hands over each answer that was taken along, and then forgets them. */
    bringBack: (note: (answer: Answer) => void) => {
      if (!given) return
      // The answers of one player are not for the next one.
      if (given.player === undefined || given.player === player) {
        given.answers.forEach((answer) => note(answer))
      }
      navigation.setParams({ given: undefined })
    },
  }
}
