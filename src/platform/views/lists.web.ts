import { InteractionManager } from 'react-native-web'

/**
 * Lists render more rows when the browser is idle. On a busy machine, that may not happen until the
 * player stops scrolling, so this renders rows for a few milliseconds as soon as they are due.
 */
export const renderWhileScrolling = () => InteractionManager.setDeadline(10)
