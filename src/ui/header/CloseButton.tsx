import { useNavigation } from '@react-navigation/native'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { HeaderButton } from './HeaderButton'

export function CloseButton() {
  const navigation = useNavigation()
  return (
    <HeaderButton
      icon={CustomIconTypes.close}
      accessibilityLabel="closeButton opacity"
      onPress={() => navigation.goBack()}
    />
  )
}
