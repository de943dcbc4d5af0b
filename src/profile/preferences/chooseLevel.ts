import type { PreferenceCategory } from '../../core/models/profile/PreferenceCategory'
import { checkAll, mapToBoolean } from '../../store/preferences/preferenceSwitches'

/**
 * Sets the level of a category in the player's working copy, which is there to be changed. Answers
 * the category around it, if there is one, whose own switch may follow.
 */
export function chooseLevel(
  tempState: { all: boolean; categories: PreferenceCategory[] },
  category: PreferenceCategory,
  optionId: string,
) {
  const option = category.options?.find(({ id }) => id === parseInt(optionId, 10))
  if (!option) return undefined
  category.value = { ...option }
  category.booleanValue = mapToBoolean(option)
  tempState.all = checkAll(tempState.categories)

  const { messageCategoryId } = option
  if (messageCategoryId === undefined) return undefined
  const isMeant = (one: PreferenceCategory) => one.messageCategoryId === messageCategoryId
  const parent = tempState.categories.find(({ subCategories }) => subCategories?.some(isMeant))
  const member = parent?.subCategories?.find(isMeant)
  if (member) member.value = { ...member.value, ...option }
  return parent
}
