import { customHeader, type HeaderOptions } from './customHeader'
import { HeaderRight } from './HeaderRight'
import { HeaderRightButton } from './HeaderRightButton'
import { headerStyle } from './headerStyle'
import { MenuButton } from './MenuButton'

/** A chevron at the left leads back. */
export const backHeader = () => customHeader({ canGoBack: true })

/** For what opens above other content: a cross at the left leads back. */
export const closeHeader = () => customHeader({ canClose: true, closeIconIsLeft: true })

// What a screen lays over the header of its stack. The label names the stack.

export const withMenu = (label: string): HeaderOptions => ({
  headerLeft: () => <MenuButton accessibilityLabel={label} testID={label} />,
})

export const withCart = (label: string): HeaderOptions => ({
  headerRight: () => <HeaderRight accessibilityLabel={label} testID={label} />,
})

const withTwo = { headerRightContainerStyle: headerStyle.sideOfTwo }

export const withCartAndFilter: HeaderOptions = {
  ...withTwo,
  headerRight: () => <HeaderRightButton showCart />,
}

export const withCartAndSort: HeaderOptions = {
  ...withTwo,
  headerRight: () => <HeaderRightButton showCart showFilter={false} showSort />,
}

export const withFilter: HeaderOptions = { headerRight: () => <HeaderRightButton /> }
