import { loadAsync, type FontSource } from 'expo-font'
import { errorService } from '../foundation/errorService'
import { iconFamily } from './icons/glyphCodes'
import { themeFonts } from './theme/themeFonts'
import { odudoSlabFonts } from './typographyStyle'

const fonts: Record<string, FontSource> = {
  [iconFamily]: require('../../assets/fonts/kvt-mobile-fonticon.ttf'),
  // Screens know Roboto Slab as Odudo Slab.
  [odudoSlabFonts.odudoSlabSemiBold]: require('../../assets/fonts/RobotoSlab-SemiBold.ttf'),
  [odudoSlabFonts.odudoSlabBold]: require('../../assets/fonts/RobotoSlab-Bold.ttf'),
  [themeFonts.jostRegular]: require('../../assets/fonts/Jost-Regular.ttf'),
  [themeFonts.jostSemiBold]: require('../../assets/fonts/Jost-SemiBold.ttf'),
  [themeFonts.jostBold]: require('../../assets/fonts/Jost-Bold.ttf'),
}

let loading: Promise<unknown> | undefined

/** Resolves once every font has loaded or failed. Text in a failed font uses the system font. */
export async function loadFonts() {
  loading ??= Promise.all(
    Object.entries(fonts).map(([family, file]) =>
      loadAsync(family, file).catch(errorService.logException),
    ),
  )
  await loading
}
