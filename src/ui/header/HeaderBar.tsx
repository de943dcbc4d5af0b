import { Header, HeaderStyleInterpolators, type StackHeaderProps } from '@react-navigation/stack'
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { Animated } from 'react-native'
import { deviceInfo } from '../../platform/device/deviceInfo'
import { statusBar } from '../../platform/views/statusBar'
import { InFront } from '../InFront'
import { partLabels } from '../partLabels'
import { getGradientEndColor, getGradientStartColor } from '../theme/emphasis'
import { useTheme } from '../theme/useTheme'
import { typography } from '../typography'
import type { Labels } from './HeaderButton'

export type CustomHeaderLook = {
  /** Lies over the header's colour. */
  gradient?: Pick<LinearGradientProps, 'start' | 'end' | 'colors'>
  backgroundColor?: string
  /** Leaves the style of an iPhone's status bar alone. */
  resetIosStatusBar?: boolean
}

const { forNoAnimation } = HeaderStyleInterpolators

const styleOfMove = ({ styleInterpolator, progress, layout }: StackHeaderProps) =>
  styleInterpolator({
    current: { progress: progress.current },
    next: progress.next && { progress: progress.next },
    direction: 'ltr',
    layouts: { header: layout, screen: layout },
  }).backgroundStyle

/** The header of every screen. It reaches behind the phone's status bar. */
export function CustomHeader({
  gradient,
  backgroundColor,
  resetIosStatusBar,
  accessibilityLabel,
  testID,
  ...header
}: StackHeaderProps & CustomHeaderLook & Labels) {
  const { colors } = useTheme()
  const labels = { accessibilityLabel, testID }
  const { headerMode, headerStyleInterpolator } = header.options
  const isFloating = headerMode === 'float'
  // Beside a page without a header, this one moves with its own page, all of it.
  const isMoved = isFloating && header.styleInterpolator !== headerStyleInterpolator

  // Each header sets the status bar anew, since screens without one may have changed it.
  useEffect(() => {
    if (!resetIosStatusBar || deviceInfo.os !== 'ios') statusBar.setStyle('light-content')
  })

  return (
    <Animated.View
      {...partLabels(labels, 'customHeader, view', '')}
      style={[
        { backgroundColor: backgroundColor ?? colors.primary },
        typography().custom,
        // The headers of a stack lie on each other: one gives way to the next.
        isFloating && (isMoved ? styleOfMove(header) : { opacity: header.progress.current }),
      ]}
    >
      <LinearGradient
        {...(accessibilityLabel && partLabels(labels, 'linearGradient, item', ''))}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        colors={[getGradientStartColor(colors.black), getGradientEndColor(colors.white)]}
        {...gradient}
      >
        <InFront isLow>
          <Header {...header} {...(isMoved && { styleInterpolator: forNoAnimation })} />
        </InFront>
      </LinearGradient>
    </Animated.View>
  )
}
