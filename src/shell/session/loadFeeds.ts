import { fetchFeed, fetchWhiteListFeed } from '../../actions/siteFeeds'
import type { Thunk } from '../../store/types'
import { limited } from './limited'

/** Where the links of the lottery's site lead, and which of its pages the app shows itself. */
export const loadFeeds = (): Thunk<Promise<void>> => async (dispatch) => {
  await limited(dispatch(fetchFeed()))
  await limited(dispatch(fetchWhiteListFeed()))
}
