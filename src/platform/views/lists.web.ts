import { InteractionManager } from 'react-native-web'

/**
 * Lists draw more rows when the browser is idle. On a busy machine, that may not happen until the
 * player stops scrolling, so this draws rows for a few milliseconds as soon as they are due.
 */
export const drawWhileScrolling = () => InteractionManager.setDeadline(10)
