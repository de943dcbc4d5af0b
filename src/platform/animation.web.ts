export const hasNativeDriver: boolean = false
export const dialogFadeMs: number = 0
