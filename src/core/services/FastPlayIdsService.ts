import { gamesCatalogue } from './gamesCatalogue'

export const FastPlayIdsService = {
  fetchFastPlayIds: gamesCatalogue.fetchGameIdsByGameType,
}
