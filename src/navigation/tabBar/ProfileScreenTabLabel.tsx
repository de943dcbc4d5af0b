import { TabText } from './TabText'
import { useProfileTab } from './useProfileTab'

export function ProfileScreenTabLabel({ focused }: { focused: boolean }) {
  const { isSignedIn, color } = useProfileTab(focused)
  return (
    <TabText testID="Profile screen tabLabel, text" color={color}>
      {isSignedIn ? 'ACCOUNT' : 'SIGN IN'}
    </TabText>
  )
}
