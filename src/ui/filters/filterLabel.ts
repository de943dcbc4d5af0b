import { translate } from '../../foundation/strings/i18n'
import type { FilterItem } from '../../store/filters/FilterItem'

/** What an item is called on the screen. */
export const filterLabel = ({ key, title = key }: FilterItem) => translate(title)
