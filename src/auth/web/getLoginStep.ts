import type { RootState } from '../../store/types'

/** Players sign in at the lottery's site first, then at the iLottery vendor. */
type LoginStep = 'vesk' | 'neo'

export const getLoginStep = (authTokens?: RootState['authentication']['authTokens']): LoginStep =>
  authTokens?.lottery?.userToken ? 'neo' : 'vesk'
