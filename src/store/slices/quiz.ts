import type { Quiz, QuizResult } from '../../core/models/loyalty/Quiz'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'
import { replaceAnswer } from '../replaceAnswer'
import { loaded, requestPhases } from '../requestPhases'

export const FETCH_QUIZ_DETAILS = 'quiz/FETCH_QUIZ_DETAILS'
export const SUBMIT_QUIZ = 'quiz/SUBMIT_QUIZ'
export const UPDATE_QUIZ_POST_RESPONSE = 'quiz/UPDATE_QUIZ_POST_RESPONSE'
export const ERROR_QUIZ_RESET = 'quiz/ERROR_QUIZ_RESET'
export const QUIZ_RESET = 'quiz/QUIZ_RESET'

/** `value` holds the chosen options' texts, joined by "|". */
export type QuizResponse = { id: number; value?: string | null }

export type QuizState = {
  loading: boolean
  errorMessage: ApiRejection | null
  quiz: Quiz | null
  /** The questions answered so far, the latest answer last. */
  quizPostResponse: { quizId: number; responses: QuizResponse[] } | null
  quizPostSuccess: QuizResult | null
}

export const initialState = (): QuizState => ({
  loading: false,
  errorMessage: null,
  quiz: null,
  quizPostResponse: null,
  quizPostSuccess: null,
})

const requests = [FETCH_QUIZ_DETAILS, SUBMIT_QUIZ]

export const quiz = createReducer(initialState, {
  ...requestPhases(requests),
  [SUCCESS(FETCH_QUIZ_DETAILS)]: (_, details: Quiz) => ({
    ...loaded,
    quiz: details,
  }),
  [SUCCESS(SUBMIT_QUIZ)]: (_, quizPostSuccess: QuizResult) => ({
    ...loaded,
    quizPostSuccess,
  }),
  [UPDATE_QUIZ_POST_RESPONSE]: (
    { quizPostResponse },
    { quizId, answer }: { quizId: number; answer: QuizResponse },
  ) => {
    const { answers } = replaceAnswer(quizPostResponse?.responses ?? [], answer, 'id')
    return { quizPostResponse: { quizId, responses: answers.filter(({ value }) => value) } }
  },
  [ERROR_QUIZ_RESET]: () => ({ errorMessage: null }),
  [QUIZ_RESET]: initialState,
})
