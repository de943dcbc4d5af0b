import type { Activity } from '../../core/models/loyalty/Activity'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import type { Thunk } from '../../store/types'
import type { Option, Question } from '../questions/Question'

/** A question of either generation, with what the player has answered. */
export type FormQuestion = Question & {
  /** Absent for a kind that the app doesn't know. */
  kind?: 'text' | 'one' | 'many'
  isRequired: boolean
  /** The key by which the activity names a layout for the question. */
  layoutKey: number
  text?: string | null
  chosen: readonly Option[]
  isAnswered: boolean
}

export type SurveyInHand<Answer = unknown> = {
  title: string
  description: string
  image_url: string
  num_points: number
  questions: readonly FormQuestion[]
  /** The answers as they are sent. */
  answers: readonly Answer[]
  /** The player has sent answers before. */
  wasAnswered: boolean
  /** The answers have changed since they were last sent. */
  hasChanged: boolean
  /** Can't be answered a second time. */
  isOver: boolean
  /** The activity that the survey belongs to. */
  ownerId?: number
}

export type Reply = { points?: number } | { reason: string; failure: ApiRejection | null }

/** What the two generations of surveys do in their own ways, by their own requests. */
export type SurveyKind<Answer> = {
  useSurvey: () => SurveyInHand<Answer> | undefined
  load: (activityId: string) => Thunk<Promise<boolean>>

  toTextAnswer: (question: FormQuestion, text: string) => Answer
  toChoice: (question: FormQuestion, option?: Option) => Answer
  toChoices: (question: FormQuestion, options: readonly Option[]) => Answer
  note: (answer: Answer) => Thunk

  /** Answers what the answers have earned, or why they weren't taken. */
  send: () => Thunk<Promise<Reply>>
  titleOf: (survey: SurveyInHand, activity: Activity) => string
  /** What comes before the survey's own description, as HTML. */
  textOf: (activity: Activity) => string | null | undefined
}

/** Whether all is answered that has to be. */
export const isComplete = ({ questions }: SurveyInHand) =>
  questions.every(({ isRequired, isAnswered }) => isAnswered || !isRequired)

export const notSaved = 'Failed to save survey, please try again!'
