import { SurveyQuestionLayoutType } from './SurveyQuestionLayoutType'

export const QuizQuestionLayoutType = SurveyQuestionLayoutType

export type QuizQuestionLayoutType = SurveyQuestionLayoutType
