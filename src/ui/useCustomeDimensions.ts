import { useWindowDimensions } from 'react-native'
import { constants } from '../foundation/config/constants'

/** The size of the window now; upright in a build that locks the screen so. */
export function useCustomeDimensions() {
  const { width, height } = useWindowDimensions()
  return constants.LOCK_PORTRAIT_MODE && width > height
    ? { width: height, height: width }
    : { width, height }
}
