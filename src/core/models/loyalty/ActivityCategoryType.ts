import { numbered } from '../numbered'

export const ActivityCategoryType = numbered({ Share: 1, Socialize: 2, Interact: 3, Buy: 4 })
