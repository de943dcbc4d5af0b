import { useFeature } from '../../foundation/config/useFeature'
import { translate } from '../../foundation/strings/i18n'

/** Reads the texts of the slides, which call the tabs as this build does. */
export function useSlideText() {
  const context = useFeature('DRAW_GAMES') ? 'games' : undefined
  return (key: string) => translate(key, { context })
}
