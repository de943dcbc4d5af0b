import type { TicketCheckingMethodAction } from '../../actions/tickets/checker'
import { PromoCodeScanAction } from '../../core/models/tickets/PromoCodeScanAction'
import { TicketCheckingScanAction as actions } from '../../core/models/tickets/TicketCheckingScanAction'
import { barCodeConverter, type BarcodeType } from './barCodeConverter'

type Scanned = {
  barcode: string
  /** The kind of code as the scanner names it. */
  scannedBarcodeType?: string | number

  // The codes that a client's tickets have, and how long they are.
  drawBarcodeType?: string
  instantBarcodeType?: string
  scratchBarcodeType?: string
  drawTicketLength?: number
  instantTicketLength?: number
  oldScratchTicketLength?: number
  newScratchTicketLength?: number
  lottoTicketLength?: number
  fastPlayTicketLength?: number

  /** The newer checks of draw and instant tickets. */
  enableIGTV2?: boolean
  /** A code that is no ticket's may be promotional. */
  checkPromoCodeBarcode?: boolean
}

type Check = Omit<TicketCheckingMethodAction, 'barcode'>

type TicketKind = Check & {
  type: BarcodeType
  length: `${'draw' | 'instant' | 'oldScratch' | 'newScratch' | 'lotto' | 'fastPlay'}TicketLength`
  newerMethod?: Check['method']
}

/** Where two kinds have codes of one length, the first counts. */
const ticketKinds: readonly TicketKind[] = [
  {
    type: 'INTERLEAVED2OF5',
    length: 'drawTicketLength',
    action: actions.CHECK_DRAW_TICKET_BAR_CODE,
    method: 'checkDrawTicketBarCode',
    newerMethod: 'checkDrawTicketBarCodeV2',
  },
  {
    type: 'DATA_MATRIX',
    length: 'fastPlayTicketLength',
    action: actions.CHECK_FAST_PLAY_TICKET_BAR_CODE,
    method: 'checkFastPlayTicketBarCode',
  },
  {
    type: 'PDF_417',
    length: 'instantTicketLength',
    action: actions.CHECK_INSTANT_TICKET_BAR_CODE,
    method: 'checkInstantTicketBarCode',
    newerMethod: 'checkInstantTicketBarCodeV2',
  },
  {
    type: 'PDF_417',
    length: 'oldScratchTicketLength',
    action: actions.CHECK_ZK_SCRATCH_TICKET_BAR_CODE,
    method: 'checkZKScratchTicketBarCode',
    name: 'oldScratchTicketChecking',
  },
  {
    type: 'PDF_417',
    length: 'newScratchTicketLength',
    action: actions.CHECK_ZK_SCRATCH_TICKET_BAR_CODE,
    method: 'checkZKScratchTicketBarCode',
  },
  {
    type: 'PDF_417',
    length: 'lottoTicketLength',
    action: actions.CHECK_DRAW_TICKET_BAR_CODE,
    method: 'checkZKLottoTicketBarCode',
  },
]

/** Chooses how a scanned code is checked; nothing for one that no ticket of the client has. */
export function mapToMethodAction(scanned: Scanned): TicketCheckingMethodAction | undefined {
  const { barcode, drawBarcodeType, instantBarcodeType, scratchBarcodeType } = scanned
  const type = barCodeConverter(scanned.scannedBarcodeType)
  if (![drawBarcodeType, instantBarcodeType, scratchBarcodeType].includes(type)) return undefined

  const kind = ticketKinds.find(
    (one) => one.type === type && scanned[one.length] === barcode.length,
  )
  if (kind) {
    const { action, method, newerMethod = method, name } = kind
    return {
      action,
      method: scanned.enableIGTV2 ? newerMethod : method,
      barcode,
      ...(name && { name }),
    }
  }

  const mayBePromotional = barcode.length >= 4 && barcode.length <= 29
  return type === 'PDF_417' && scanned.checkPromoCodeBarcode && mayBePromotional
    ? {
        action: PromoCodeScanAction.CHECK_PROMO_CODE_BAR_CODE,
        method: 'checkPromoCodeBarCode',
        barcode,
      }
    : undefined
}
