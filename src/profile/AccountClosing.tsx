import { StyleSheet } from 'react-native'
import { useFeature } from '../foundation/config/useFeature'
import { useHasRoute } from '../foundation/navigation/PlayerRoutes'
import { i18n } from '../foundation/strings/i18n'
import { deviceInfo } from '../platform/device/deviceInfo'
import { Button } from '../ui/Button'
import { TextLink } from '../ui/TextLink'
import { useTheme } from '../ui/theme/useTheme'

type Props = { onOpen: (route: 'DeactivateAccount' | 'DeleteAccount') => void }

/** Buttons to deactivate or delete the account, if the app has pages for that. */
export function AccountClosing({ onOpen }: Props) {
  const hasRoute = useHasRoute()
  const { colors } = useTheme()
  const canDelete = useFeature('ACCOUNT_DELETION') && deviceInfo.os === 'ios'

  return (
    <>
      {hasRoute('DeactivateAccount') && (
        <Button buttonColor={colors.disabled} onPress={() => onOpen('DeactivateAccount')}>
          {i18n.t('profile.deactivateAccount')}
        </Button>
      )}
      {canDelete && hasRoute('DeleteAccount') && (
        <TextLink variant="body1" style={styles.link} onPress={() => onOpen('DeleteAccount')}>
          {i18n.t('profile.deleteAccount')}
        </TextLink>
      )}
    </>
  )
}

const styles = StyleSheet.create({ link: { textAlign: 'center' } })
