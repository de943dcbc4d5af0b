import { useAppSelector } from '../../store/hooks'

/** Names of the site's pages that may be shown inside the app. */
export const useWhiteList = () =>
  useAppSelector(({ veskPageSession }) => veskPageSession.whiteListPage.whitelistPage)
