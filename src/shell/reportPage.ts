import { AnalyticListener } from '../foundation/AnalyticListener'
import { googleAnalyticsTracker } from '../foundation/googleAnalyticsTracker'

type Page = { key?: string; name: string; params?: object }

let last: Page | undefined

/** Tells analytics of a page that has come into view, or that shows something else than before. */
export function reportPage(page: Page) {
  const isNew = page.key !== last?.key || hasMore(page.params, last?.params)
  last = page
  if (!isNew) return

  AnalyticListener.dispatchEvent({
    eventName: 'NATIVE_PAGE',
    data: { pageName: page.name, activityType: 'Navigation' },
  })
  googleAnalyticsTracker.trackScreenView(page.name)
}

/** Parameters also change when a page has done what one asked for, or hands its header a function. */
const hasMore = (params: object = {}, before: object = {}) =>
  Object.entries(params).some(
    ([name, value]) => value && typeof value !== 'function' && value !== Reflect.get(before, name),
  )
