import { useEffect, useEffectEvent } from 'react'
import type { ScreenProps } from '../../foundation/navigation/ScreenProps'

/**
 * Gives the way back of the header to the form, which may have to ask first. No swipe gets around
 * the question.
 */
export function useWayBack(
  navigation: ScreenProps<object>['navigation'],
  handleBackPress: () => void,
  isDirty: boolean,
) {
  const goBack = useEffectEvent(handleBackPress)

  useEffect(() => {
    let hasForm = true
    const onBackBtnPress = () => (hasForm ? goBack() : navigation.goBack())
    navigation.setParams({ onBackBtnPress })
    return () => {
      // The header keeps it even when the form has gone with the session.
      hasForm = false
    }
  }, [navigation])

  useEffect(() => navigation.setOptions({ gestureEnabled: !isDirty }), [navigation, isDirty])
}
