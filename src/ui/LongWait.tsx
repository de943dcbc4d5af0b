import { AnimatedLoading } from './AnimatedLoading'
import { useHasLasted } from './useHasLasted'

/** An animation for long waits alone: most are over before anybody would see it. */
export const LongWait = () => useHasLasted(300) && <AnimatedLoading />
