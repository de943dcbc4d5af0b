import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { Button } from '../../ui/Button'

type Props = {
  /** Whether it is known if there are winners. */
  isKnown: boolean
  hasWinners: boolean
}

/** Leads to the winners of a drawing that is over, once they are published. */
export const WinnersButton = ({ isKnown, hasWinners }: Props) => (
  <Button
    busy={!isKnown}
    disabled={!hasWinners}
    onPress={() => NavigationUtil.navigate('SweepstakesWinnersScreen')}
  >
    {isKnown && (hasWinners ? 'WINNERS' : 'NO WINNERS YET!')}
  </Button>
)
