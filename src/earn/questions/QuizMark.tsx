import { Image } from 'react-native'
import type { QuizAnswer } from '../../core/models/loyalty/Quiz'
import { assets } from '../../foundation/assets/assets'
import { isQuizAnswerCorrect } from '../activity/isQuizAnswerCorrect'

type Props = { answer?: QuizAnswer }

/** Says whether a question was answered correctly. */
export function QuizMark({ answer }: Props) {
  if (!answer) return null
  const isCorrect = isQuizAnswerCorrect(answer)
  const { correctIcon, incorrectIcon } = assets.internalAssets
  return (
    <Image
      source={isCorrect ? correctIcon : incorrectIcon}
      accessible
      accessibilityLabel={isCorrect ? 'Correct' : 'Incorrect'}
    />
  )
}
