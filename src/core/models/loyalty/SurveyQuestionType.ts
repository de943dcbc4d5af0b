import { numbered } from '../numbered'

/** The questions of a survey of the first generation. */
export const SurveyQuestionType = numbered({ Text: 1, SingleSelect: 2, MultiSelect: 3 })
