import { MAX_SAFE_INTEGER } from '../../foundation/config/coreConfig'
import { encodeValue } from '../../foundation/http/encode'
import { formatResponse } from './formatResponse'
import { pageTerms, type PageRequest } from './queryTerms'

function getHistory(kind: string, playerId: number | string, request: PageRequest) {
  const terms = pageTerms(request, MAX_SAFE_INTEGER)
  const url = `/jxlegacy/api/v1/${kind}/${encodeValue(playerId)}?${terms.join('&')}`
  return formatResponse(url, terms)
}

/** What players did before their accounts were moved to this platform. */
export const JXLegacyService = {
  getRewardHistory: (playerId: number | string, request: PageRequest) =>
    getHistory('rewardHistory', playerId, request),

  getActivityHistory: (playerId: number | string, request: PageRequest) =>
    getHistory('activityHistory', playerId, request),
}
