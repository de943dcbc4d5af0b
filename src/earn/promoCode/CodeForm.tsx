import { i18n } from '../../foundation/strings/i18n'
import { Button } from '../../ui/Button'
import { CheckboxLink } from '../../ui/CheckboxLink'
import { Input } from '../../ui/forms/Input'
import { MaskedInput } from '../../ui/forms/MaskedInput'
import { MaximumLimitMessage } from '../activity/MaximumLimitMessage'
import { openTerms } from './openTerms'
import { trackPromoCode } from './trackPromoCode'
import type { PromoCodeForm } from './usePromoCode'

type Props = { form: PromoCodeForm }

/** The form for a code, which can be sent once the player accepts its terms. */
export function CodeForm({ form }: Props) {
  const { page, campaign, termsPath } = form
  const label = campaign?.code_field_name || 'Enter Code'

  const showTerms = (path: string) => {
    trackPromoCode('OpenTermsOfService')
    void openTerms(path)
  }
  return (
    <>
      {termsPath && (
        <CheckboxLink
          text="I accept the "
          link={i18n.t('Terms of Service')}
          url={termsPath}
          selected={form.tosChecked}
          onSelect={form.toggleTos}
          onClickLink={() => showTerms(termsPath)}
        />
      )}
      <Input
        label={label}
        placeholder={label}
        value={form.promoCode}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        onChangeText={form.changeCode}
        render={(inputProps) => <MaskedInput {...inputProps} mask={withoutSpaces} />}
        onSubmitEditing={form.validate}
      />
      {page.isLimitReached ? (
        <MaximumLimitMessage />
      ) : (
        <Button disabled={!form.isComplete} busy={form.isBusy} onPress={form.validate}>
          Validate
        </Button>
      )}
    </>
  )
}

/** Leaves out spaces, which copied text may contain. No code is as long as this mask. */
const withoutSpaces = Array<RegExp>(1000).fill(/\S/)
