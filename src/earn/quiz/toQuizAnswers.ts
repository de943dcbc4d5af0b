import type { Quiz, QuizAnswer, QuizQuestion } from '../../core/models/loyalty/Quiz'
import type { PlayerAnswer } from '../../store/slices/quiz'
import { isSameId } from '../questions/Question'

/** Separates the values of several chosen options. */
export const optionSeparator = '|'

/** Splits an answer into the values of its options, unless one option has exactly this value. */
export const splitAnswer = (value: string | null | undefined, { answer_options }: QuizQuestion) =>
  answer_options.some((option) => option.value === value)
    ? [value as string]
    : (value ?? '').split(optionSeparator)

/** Converts the player's answers to the back end's format, and adds the correct answers. */
export const toQuizAnswers = (
  { questions }: Quiz,
  answers: readonly PlayerAnswer[],
): QuizAnswer[] =>
  answers.flatMap(({ id, value }) => {
    const question = questions.find((candidate) => isSameId(candidate.id, id))
    if (!question) return []

    const chosenIds = splitAnswer(value, question).flatMap(
      (chosenValue) =>
        question.answer_options.find((option) => option.value === chosenValue)?.id ?? [],
    )
    return {
      question_id: Number(id),
      selected_answers: chosenIds.sort(compareAsStrings),
      correct_answers: readCorrectIds(question).sort(compareAsStrings),
    }
  })

/** In a number, each digit is the id of a correct option. */
const readCorrectIds = ({ correct_answer }: QuizQuestion) =>
  Array.isArray(correct_answer)
    ? [...correct_answer]
    : String(correct_answer ?? '')
        .split('')
        .map(Number)

const compareAsStrings = (first: number, second: number) =>
  String(first) < String(second) ? -1 : 1
