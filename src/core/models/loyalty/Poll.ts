import type { AnswerOption } from './AnswerOption'

export type Poll = {
  activity_id: number
  title: string
  description: string
  image_url: string
  num_points: number
  question: { value: string; answer_options: AnswerOption[] }
}

/** The answers counted so far, the player's own not included. */
export type PollResult = {
  results: { id: number; responses: number; display_order: number; value: string }[]
  total_responses: number
  points_awarded?: number
}

/** The results that come in answer to the player's vote. */
export type PollReply = PollResult & { pollId: number; playersAnswerId: number }
