import { errorService } from '../foundation/errorService'
import type { Dispatch, RequestType, SuccessOf } from '../store/types'

/** Takes an operation through its phases and waits. A failure goes to the callback, never further. */
export async function performDispatch<Type extends RequestType>(
  dispatch: Dispatch,
  type: Type,
  start: () => Promise<SuccessOf<Type>>,
  onError?: (error: unknown) => void,
): Promise<void> {
  try {
    await dispatch({ type, payload: start() })
  } catch (error) {
    onError?.(error)
    errorService.logException(error)
  }
}
