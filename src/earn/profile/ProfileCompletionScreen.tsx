import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { ProfileActivity } from './ProfileActivity'

export const ProfileCompletionScreen = () => (
  <ProfileActivity
    isOfKind={(activity) => activity.isProfileCompletion}
    caption="View"
    onPress={() => NavigationUtil.navigate('ProfileScreen')}
  />
)
