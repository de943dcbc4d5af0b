/** What may stand between the camera and a ticket. */
export type InFront = {
  /** No other page lies over the scanner. */
  isFocused: boolean
  /** The camera shows a picture. */
  isCameraOn: boolean
  /** A ticket is being checked or entered, or a page is about to open. */
  isBusy: boolean
  /** Any dialog counts, whoever has opened it. */
  isDialogOpen: boolean
}

/** Whether the camera reads codes. */
export const isReading = ({ isFocused, isCameraOn, isBusy, isDialogOpen }: InFront) =>
  isFocused && isCameraOn && !isBusy && !isDialogOpen
