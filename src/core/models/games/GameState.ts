import { numbered, type NumberIn } from '../numbered'

export const GameState = numbered({
  DELETED: 0,
  PUBLISHED: 1,
  DRAFT: 2,
})
export type GameState = NumberIn<typeof GameState>
