import { MD2LightTheme, MD3LightTheme } from 'react-native-paper/lib/module/styles/themes'
import { constants } from '../../foundation/config/constants'
import {
  secondGenerationColors,
  thirdGenerationColors,
  type SecondGenerationColors,
  type ThirdGenerationColors,
} from './baseColors'

/**
 * The toolkit's light theme with the app's colours and shapes. `isV3` tells which colours there are;
 * those of one generation alone can be read only after asking for it.
 */
export type AppTheme = Shape &
  ({ isV3: false; colors: SecondGenerationColors } | { isV3: true; colors: ThirdGenerationColors })

type Shape = {
  roundness: number
  buttonRadius: number
  dark: boolean
  /** The button colour is dark, so toolkit buttons draw light labels. */
  darkButton: boolean
}

const ofApp = { buttonRadius: 5, dark: false, darkButton: false }

class Themes {
  private second = {
    ...MD2LightTheme,
    ...ofApp,
    roundness: 10,
    colors: { ...MD2LightTheme.colors, ...secondGenerationColors },
  } as unknown as AppTheme

  private third = {
    ...MD3LightTheme,
    ...ofApp,
    roundness: 5,
    colors: { ...MD3LightTheme.colors, ...thirdGenerationColors },
    // Below a palette that turns the third generation's roles off, the toolkit asks for the
    // second one's fonts.
    fonts: { ...MD2LightTheme.fonts, ...MD3LightTheme.fonts },
  } as unknown as AppTheme

  /** The theme of the generation that the build chooses. */
  get materialTheme() {
    return constants.MD3 ? this.third : this.second
  }

  set materialTheme(theme: AppTheme) {
    if (constants.MD3) this.third = theme
    else this.second = theme
  }
}

export const InternalTheme = new Themes()

/** The theme as it was before the client's palette. */
export const baseTheme = InternalTheme.materialTheme

/** The active theme, for code outside components. */
export const materialThemeColor = () => InternalTheme.materialTheme

/** Lays a partial theme over the active one; given colours replace the whole colour table. */
export function SetAppTheme(theme: Partial<AppTheme>) {
  InternalTheme.materialTheme = { ...InternalTheme.materialTheme, ...theme } as AppTheme
}
