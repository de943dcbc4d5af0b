import { errorService } from '../../foundation/errorService'

/** Settings that can't be read must not hide what a ticket has earned: they count as none. */
export function orLogged<Value>(read: () => Value): Value | undefined {
  try {
    return read()
  } catch (error) {
    errorService.logException(error)
    return undefined
  }
}
