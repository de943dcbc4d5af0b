import { numbered, type NumberIn } from '../numbered'

export const State = numbered({ DELETED: 0, PUBLISHED: 1, DRAFT: 2 })

export type State = NumberIn<typeof State>
