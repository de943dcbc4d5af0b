import { appDates } from '../dates/appDates'
import { passwordValidatorSchema } from '../text/passwordRules'
import { constants } from './constants'

function yearsAgo(years: number) {
  const now = appDates.now()
  // The zone's rules for so early a year may be unknown: today's offset holds for that day too.
  return now.utcOffset(now.utcOffset()).subtract(years, 'years').toDate()
}

/** What the forms of the app ask of a field. */
export const formValidationRules = {
  emailValidationRegex:
    /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/,
  /** Looks at the beginning of a name only. */
  nameValidationRegex: /^[\p{L}\p{M} ,.'’-]{2,}/u,
  passwordValidatorSchema,
  minDateOfBirth: () => yearsAgo(120),
  maxDateOfBirth: () => yearsAgo(constants.MIN_AGE || 18),
  maxNameLength: 30,
}
