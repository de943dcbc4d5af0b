import { InteractionManager } from 'react-native-web'

/**
 * Lists draw further rows in pauses. On a busy machine the browser's own idle moments may not come
 * before the player stops to scroll, so the rows take a few milliseconds whenever they are due.
 */
export const drawWhileScrolling = () => InteractionManager.setDeadline(10)
