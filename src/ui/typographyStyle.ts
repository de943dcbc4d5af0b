import { typography, type Typography } from './typography'

export const odudoSlabFonts = {
  odudoSlabRegular: 'OdudoSlab-Regular',
  odudoSlabSemiBold: 'OdudoSlab-SemiBold',
  odudoSlabBold: 'OdudoSlab-Bold',
} as const

const { odudoSlabBold, odudoSlabSemiBold } = odudoSlabFonts
const { h1, h2, h3, h4, h5, h6 } = typography()

/** The client's headings. */
export const typographyStyle: Partial<Typography> = {
  h1: { ...h1, fontFamily: odudoSlabBold },
  h2: { ...h2, fontFamily: odudoSlabBold },
  h3: { ...h3, fontFamily: odudoSlabBold },
  h4: { ...h4, fontFamily: odudoSlabBold },
  h5: { ...h5, fontFamily: odudoSlabSemiBold },
  h6: { ...h6, fontFamily: odudoSlabSemiBold },
}
