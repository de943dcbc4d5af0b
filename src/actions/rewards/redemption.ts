import {
  createBarcodeImageUrl,
  createCouponDownloadUrl,
  mapCodes,
  type CouponCode,
} from '../../core/models/loyalty/coupons'
import { LoyaltyActionTypes as types } from '../../core/models/loyalty/LoyaltyActionTypes'
import type { Reward } from '../../core/models/loyalty/Reward'
import { readRecord } from '../../core/models/readAnswer'
import { CodeService } from '../../core/services/CodeService'
import { InventoryService } from '../../core/services/InventoryService'
import { LoyaltyService } from '../../core/services/LoyaltyService'
import { constants } from '../../foundation/config/constants'
import { toPointsFormatWithLowerCaseUnit } from '../../foundation/formats/numbers'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { SessionService } from '../../foundation/http/SessionService'
import { i18n } from '../../foundation/strings/i18n'
import { load } from '../../store/load'
import type { BarcodeData } from '../../store/slices/loyalty'
import type { Thunk } from '../../store/types'
import { waitBriefly } from '../waitBriefly'
import { refetchReward } from './rewards'

// The codes come with their barcode, so that both are there when the redemption ends. Without the
// barcode it has succeeded all the same. While one is under way, another would spend points twice.

export type Redeemed = {
  codes: CouponCode[]
  /** The barcode of a single coupon. */
  barcodeData?: BarcodeData
  digital_download?: string | null
}

export type RedemptionOutcome = { redeemed: Redeemed } | { failure: ApiRejection }

/**
 * Redeems a reward, unless one unit costs more by now than the player has agreed to. Answers nothing
 * while another redemption is under way, or when the player has gone meanwhile.
 */
export const redeemReward =
  (
    rewardId: number | string,
    quantity: number,
    price = Infinity,
  ): Thunk<Promise<RedemptionOutcome | undefined>> =>
  async (dispatch, getState) => {
    if (getState().loyalty.redeeming) return undefined

    let outcome: RedemptionOutcome | undefined
    const redeem = async () => {
      // The first keeps the session alive. Without them the redemption is still worth a try.
      await Promise.all([
        waitBriefly(SessionService.status()),
        waitBriefly(dispatch(refetchReward(rewardId))),
      ])
      refuseDearer(getState().loyalty.selectedReward, rewardId, price)

      const answer = readRecord(await LoyaltyService.redeemRewardFromLoyalty(rewardId, quantity))
      // The platform answers with a record, even where there are no codes.
      if (!answer) throw new Error(i18n.t('reward.notConfirmed'))

      const codes = mapCodes(answer.codes)
      const barcodeData = await dispatch(fetchBarcodeOfOnly(codes))
      return { digital_download: answer.digital_download, codes, barcodeData }
    }
    await dispatch(
      load(types.REDEEM_REWARD, redeem, {
        onSuccess: (redeemed) => (outcome = { redeemed }),
        onFailure: (failure) => (outcome = { failure }),
      }),
    )
    return outcome
  }

function refuseDearer(reward: Reward | null, rewardId: number | string, price: number) {
  if (String(reward?.id) !== String(rewardId) || reward!.num_points <= price) return
  const message = i18n.t('reward.dearer', {
    price: toPointsFormatWithLowerCaseUnit(reward!.num_points),
  })
  // With a payload, as a refusal by the platform has it, it is certain that nothing was spent.
  throw Object.assign(new Error(message), { payload: {} })
}

/**
 * Loads the barcode of a coupon that comes alone. While the inventory keeps silent, the pictures do
 * without its texts.
 */
export const fetchBarcodeOfOnly =
  ([code, ...others]: readonly CouponCode[]): Thunk<Promise<BarcodeData | undefined>> =>
  async (dispatch, getState) => {
    const { codeType, couponKey, barcodeValue = '', humanReadable = '' } = code ?? {}
    if (others.length || codeType !== 'COUPON' || !couponKey) return undefined

    const loading = dispatch(getBarcodeData(couponKey, barcodeValue, humanReadable))
    const hasWorked = await waitBriefly(loading)
    if (hasWorked === undefined) return picturesOf(couponKey, barcodeValue, humanReadable)
    return hasWorked ? getState().loyalty.barcodeData : undefined
  }

type RedeemedCode = Awaited<ReturnType<typeof CodeService.redeem>>

/** Redeems a code of the given type by its coupon's key. */
export const redeemCode =
  (
    couponKey: string,
    codeType: string,
    onSuccess: (answer: RedeemedCode) => void,
    onFailure: (error: unknown) => void,
  ): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (getState().loyalty.redeeming) return false

    return dispatch(
      load(
        types.REDEEM_REWARD,
        async () => {
          const answer = await CodeService.redeem(couponKey)
          const { code } = answer
          if (code) await dispatch(getBarcodeData(couponKey, code, code))

          const codes = [{ codeType, couponKey, barcodeValue: code, humanReadable: code }]
          return { answer, digital_download: answer.digital_download, codes }
        },
        {
          toFailure: (error) => ({ error }),
          onSuccess: ({ answer }) => onSuccess(answer),
          onFailure,
        },
      ),
    )
  }

/** Loads a redeemed coupon, with the addresses of its pictures. */
export const getBarcodeData = (couponKey: string, barcodeValue: string, humanReadable: string) =>
  load(types.FETCH_REWARD_BARCODE_DATA, async () => ({
    ...(await InventoryService.getBarcodeData(couponKey)),
    ...picturesOf(couponKey, barcodeValue, humanReadable),
  }))

function picturesOf(couponKey: string, barcodeValue: string, humanReadable: string) {
  const downloadPath = createCouponDownloadUrl(couponKey, barcodeValue, humanReadable)
  return {
    barcodeImageURL: `${constants.BASE_URL}${createBarcodeImageUrl(couponKey, barcodeValue)}`,
    downloadCouponImageURL: `${constants.BASE_URL}${downloadPath}`,
    humanReadable,
  }
}
