import { barCodeConverter } from './barCodeConverter'
import { mapToMethodAction } from './mapToMethodAction'

test.each([
  ['itf', 'INTERLEAVED2OF5'],
  ['org.ansi.Interleaved2of5', 'INTERLEAVED2OF5'],
  [128, 'INTERLEAVED2OF5'],
  ['Datamatrix', 'DATA_MATRIX'],
  [2048, 'PDF_417'],
  [1, 'CODE_128'],
  ['QR_CODE', undefined],
  ['', undefined],
  [0, undefined],
  [undefined, undefined],
])('the code that a camera calls %j is %j', (format, type) => {
  expect(barCodeConverter(format)).toBe(type)
})

const client = {
  drawBarcodeType: 'INTERLEAVED2OF5',
  instantBarcodeType: 'PDF_417',
  drawTicketLength: 24,
  instantTicketLength: 20,
  enableIGTV2: true,
}
const others = { oldScratchTicketLength: 20, newScratchTicketLength: 16, lottoTicketLength: 18 }
const promoCodes = { checkPromoCodeBarcode: true }

test.each<[string, string, number, object, string | undefined]>([
  ['a draw ticket', 'ITF', 24, {}, 'checkDrawTicketBarCodeV2'],
  ['a draw ticket, the older way', 'ITF', 24, { enableIGTV2: false }, 'checkDrawTicketBarCode'],
  ['one digit too few', 'ITF', 23, {}, undefined],
  ['one digit too many', 'ITF', 25, {}, undefined],
  ['an instant ticket', 'PDF417', 20, {}, 'checkInstantTicketBarCodeV2'],
  ['two kinds of one length', 'PDF417', 20, others, 'checkInstantTicketBarCodeV2'],
  ['a scratch ticket', 'PDF417', 16, others, 'checkZKScratchTicketBarCode'],
  ['a lotto ticket', 'PDF417', 18, others, 'checkZKLottoTicketBarCode'],
  ['no ticket', 'PDF417', 10, others, undefined],
  ['a promotional code', 'PDF417', 4, promoCodes, 'checkPromoCodeBarCode'],
  ['the longest one', 'PDF417', 29, promoCodes, 'checkPromoCodeBarCode'],
  ['too short for one', 'PDF417', 3, promoCodes, undefined],
  ['too long for one', 'PDF417', 30, promoCodes, undefined],
  ['a type that no ticket has', 'DATAMATRIX', 8, { fastPlayTicketLength: 8 }, undefined],
  [
    'a fast-play ticket',
    'DATAMATRIX',
    8,
    { fastPlayTicketLength: 8, scratchBarcodeType: 'DATA_MATRIX' },
    'checkFastPlayTicketBarCode',
  ],
  ['a type that is never checked', 'CODE_128', 24, { scratchBarcodeType: 'CODE_128' }, undefined],
  ['an unknown code without types', 'QR_CODE', 24, { drawBarcodeType: undefined }, undefined],
])('%s (%s of %i signs)', (_, scannedBarcodeType, length, more, method) => {
  const barcode = '1'.repeat(length)
  const check = mapToMethodAction({ ...client, ...more, scannedBarcodeType, barcode })
  expect(check?.method).toBe(method)
  if (check) expect(check.barcode).toBe(barcode)
})

test('an old scratch ticket is named', () => {
  const ticket = { ...client, ...others, scannedBarcodeType: 'PDF417' }
  const check = (length: number, more = {}) =>
    mapToMethodAction({ ...ticket, ...more, barcode: '1'.repeat(length) })
  expect(check(20, { instantTicketLength: 8 })).toHaveProperty('name', 'oldScratchTicketChecking')
  expect(check(16)).not.toHaveProperty('name')
})
