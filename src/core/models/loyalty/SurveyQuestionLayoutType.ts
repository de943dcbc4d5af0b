/** How an activity may ask for one choice to be shown; the letters' case doesn't count. */
export const SurveyQuestionLayoutType = { RADIO: 'RADIO', SELECT: 'SELECT' } as const

export type SurveyQuestionLayoutType =
  (typeof SurveyQuestionLayoutType)[keyof typeof SurveyQuestionLayoutType]
