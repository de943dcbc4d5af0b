import type { ComponentType } from 'react'
import { useCustomeDimensions } from './useCustomeDimensions'

type WindowSize = { windowWidth: number; windowHeight: number }

/** Hands the window's size to a component; sizes that a caller passes win. */
export function withWindowSize<Props extends WindowSize>(Component: ComponentType<Props>) {
  return function WithWindowSize(props: Omit<Props, keyof WindowSize> & Partial<WindowSize>) {
    const { width, height } = useCustomeDimensions()
    const size: WindowSize = { windowWidth: width, windowHeight: height }
    return <Component {...size} {...(props as Props)} />
  }
}

// Under this name the linter takes the function for a hook.
export { withWindowSize as useCustomeDimensionsHOC }
