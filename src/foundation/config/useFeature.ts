import { useAppContext } from './AppContext'

/** Whether a feature is switched on, right from the first drawing on. Actions ask `hasFeature`. */
export const useFeature = (name: string) => useFeatures().includes(name)

const none: readonly string[] = []

/** The names of all features that are on, for tabs that each depend on one. */
export const useFeatures = () => useAppContext().authorizedFlags ?? none
