/** One answer to choose in a survey, a quiz or a poll. */
export type AnswerOption = {
  id: number
  value: string
  display_order: number
  image_url?: string | null
}
