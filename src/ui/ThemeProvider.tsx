import type { ComponentProps, ReactNode } from 'react'
import { PaperProvider } from 'react-native-paper'
import { CustomIcon } from './icons/CustomIcon'
import { communityGlyphs, glyphCodes } from './icons/glyphCodes'
import { materialThemeColor, type AppTheme } from './theme/InternalTheme'
import { MvThemeProvider } from './theme/useTheme'

type PaperSettings = NonNullable<ComponentProps<typeof PaperProvider>['settings']>
type PaperIconProps = Parameters<NonNullable<PaperSettings['icon']>>[0]

/** Provides the theme for components, and our glyphs for React Native Paper's icons. */
export function ThemeProvider({
  theme = materialThemeColor(),
  children,
}: {
  theme?: AppTheme
  children?: ReactNode
}) {
  return (
    <PaperProvider theme={theme} settings={settings}>
      <MvThemeProvider theme={theme}>{children}</MvThemeProvider>
    </PaperProvider>
  )
}

const settings: PaperSettings = {
  // React Native Paper's components use some names of the material community set.
  icon: ({ name, color, size, testID }: PaperIconProps) => (
    <CustomIcon
      name={name in glyphCodes ? name : communityGlyphs[name]}
      color={color}
      size={size}
      testID={testID}
    />
  ),
}
