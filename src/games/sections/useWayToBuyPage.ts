import { useEffect, useState } from 'react'
import type { ScreenProps } from '../../foundation/navigation/ScreenProps'

export type BuyPageProps = ScreenProps<{ openBuyScreen?: boolean }>

/** Goes on to the page that sells games, once for each time that the screen is opened so. */
export function useWayToBuyPage({ route, navigation }: BuyPageProps) {
  const isWanted = route.params?.openBuyScreen === true
  const [isOnTheWay, setOnTheWay] = useState(false)
  if (isWanted && !isOnTheWay) setOnTheWay(true)

  useEffect(() => {
    // Without this, a later return would lead to the buy page again.
    if (isWanted) navigation.setParams({ openBuyScreen: false })
  }, [isWanted, navigation])

  useEffect(() => {
    if (!isOnTheWay) return
    const timer = setTimeout(() => {
      setOnTheWay(false)
      if (navigation.isFocused()) navigation.push('BuyScreen', { isPublic: true, goBack: true })
    }, 500)
    return () => clearTimeout(timer)
  }, [isOnTheWay, navigation])
}
