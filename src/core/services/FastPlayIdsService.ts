import { gamesCatalog } from './gamesCatalog'

export const FastPlayIdsService = {
  fetchFastPlayIds: gamesCatalog.fetchGameIdsByGameType,
}
