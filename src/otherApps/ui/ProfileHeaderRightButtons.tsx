import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { CustomIconTypes } from '../../ui/icons/CustomIconTypes'
import { AuthNavButton } from './AuthNavButton'

export function ProfileHeaderRightButtons() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const label = 'CustomHeader headerRight'
  return (
    <AuthNavButton
      name="Profile"
      icon={CustomIconTypes.user}
      path="Profile"
      navigation={navigation}
      accessibilityLabel={label}
      testID={label}
    />
  )
}
