/** Whether animations can run beside the app's own code. */
export const hasNativeDriver = true

/** Phones open no dialog before the last one has faded out. */
export const dialogFadeMs = 400
