import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import { HistoryActivity, type LedgerEntry } from '../models/HistoryActivity'
import { pageAsSent, type PageBody } from './page'

const base = '/ledger/api'

type HistoryOptions = {
  /** Query text of its own. */
  filters?: string
  page?: number
  size?: number
}

/** Dates count only as a pair. */
const getLoyaltyHistory = (
  page: number,
  size: number,
  startDate?: string,
  endDate?: string,
  type?: 'CREDIT' | 'DEBIT',
) =>
  API.get<PageBody<LedgerEntry>>({
    url: `${base}/v1/transaction/loyalty`,
    query: { size, page, type, ...(startDate && endDate ? { startDate, endDate } : {}) },
  })

/** The player's balances of points and tokens, and what changed them. */
export const LedgerService = {
  getUserTokens: () => API.get({ url: `${base}/v1/balance` }),

  getBalance: (key: string) => API.get({ url: `${base}/v1/balance/${encodeValue(key)}` }),

  getLoyaltyPointsBalance: () => API.get({ url: `${base}/v2/balance` }),

  getLoyaltyPointsExpiring: () => API.get({ url: `${base}/v2/balance/expiring` }),

  redeemFromPoints: (body: unknown) =>
    API.post({ url: `${base}/v1/transaction/redeem-from-points`, body }),

  async getTransactionHistory({ filters, page, size }: HistoryOptions = {}) {
    const query = [filters?.trim(), page && `page=${page}`, size && `size=${size}`]
      .filter(Boolean)
      .join('&')
    const body = await API.get<PageBody<LedgerEntry>>({
      url: `${base}/v1/transaction${query && `?${query}`}`,
    })
    return { content: body.content, page: pageAsSent(body) }
  },

  async getUserActivitiesHistory(page: number, size: number, startDate = '', endDate = '') {
    const body = await getLoyaltyHistory(page, size, startDate, endDate, 'CREDIT')
    return { ...body, content: HistoryActivity.LegerJsonToActivities(body.content) }
  },

  async getLoyaltyTransactionHistory(page: number, size: number, startDate = '', endDate = '') {
    const body = await getLoyaltyHistory(page, size, startDate, endDate)
    return {
      ...body,
      content: HistoryActivity.LegerJsonToActivities(body.content),
      page: pageAsSent(body),
    }
  },

  async getLoyaltyDebitTransactionHistory(
    page: number,
    size: number,
    startDate?: string,
    endDate?: string,
  ) {
    const body = await getLoyaltyHistory(page, size, startDate, endDate, 'DEBIT')
    return { content: body.content, page: pageAsSent(body) }
  },

  async getLoyaltyCreditTransactionHistory(
    page: number,
    size: number,
    startDate = '',
    endDate = '',
  ) {
    const body = await getLoyaltyHistory(page, size, startDate, endDate, 'CREDIT')
    return { ...body, page: pageAsSent(body) }
  },
}
