export const QuizQuestionType = {
  SingleSelect: 'select_one',
  MultiSelect: 'select_multiple',
} as const

export type QuizQuestionType = (typeof QuizQuestionType)[keyof typeof QuizQuestionType]
