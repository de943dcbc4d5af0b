import { constants } from '../foundation/config/constants'
import { i18n } from '../foundation/strings/i18n'
import { MessageModal } from '../ui/modals/MessageModal'
import type { Profile } from './useProfile'

type Props = { profile: Profile; onLeave: () => void }

/** Asks whoever leaves the form what becomes of the changes in it. */
export function UnsavedChangesModal({ profile, onLeave }: Props) {
  const { form, change, markErrors, settle, handleSubmit } = profile
  const { BACK_BUTTON_INTEREST_SAVED } = constants

  const discard = () => {
    markErrors()
    settle()
    if (!BACK_BUTTON_INTEREST_SAVED) onLeave()
  }

  return (
    <MessageModal
      isVisible={form.displayModal}
      title="Unsaved Changes"
      text={i18n.t('profile.profileMessage')}
      buttons={[
        { caption: i18n.t('profile.cancelButton'), onPress: discard },
        {
          caption: i18n.t('profile.okButton'),
          disabled: !BACK_BUTTON_INTEREST_SAVED && !profile.canSave,
          onPress: BACK_BUTTON_INTEREST_SAVED ? onLeave : handleSubmit,
        },
      ]}
      // Where a field is wrong, phones without a back button offer no other way back to it.
      closesBeside
      onClose={() => change({ displayModal: false })}
    />
  )
}
