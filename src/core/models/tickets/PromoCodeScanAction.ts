export const PromoCodeScanAction = {
  CHECK_PROMO_CODE_BAR_CODE: 'promoCode/CHECK_PROMO_CODE_BAR_CODE',
} as const
