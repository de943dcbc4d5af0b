import type { AnswerOption } from './AnswerOption'

/** A survey of the second generation. */
export type SurveyV2 = {
  activity_id: number
  title: string
  description: string
  image_url: string
  num_points: number
  /** Whether the survey can be answered only once. */
  single_submit?: boolean
  questions: SurveyV2Question[]
}

export type SurveyV2Question = {
  id: number
  value: string
  question_type: string
  required: boolean
  display_order: number
  answer_options: AnswerOption[]
}

export type SurveyV2Answer = {
  question_id: number | string
  text_answer?: string | null
  selected_answers?: (number | string)[] | null
}

export type SurveyV2Answers = { activityId: number | string; survey_response: SurveyV2Answer[] }
