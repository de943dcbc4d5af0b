import { showAlert } from '../views/alert'

export const storeReview: (typeof import('./storeReview'))['storeReview'] = {
  /** A browser has no such sheet: whoever tries the app out chooses what a phone answers. */
  request: () =>
    new Promise((resolve, reject) =>
      showAlert('Review', 'Here a phone asks for a rating in its store.', [
        { text: 'Launched', onPress: () => resolve(true) },
        { text: 'Not launched', onPress: () => resolve(false) },
        { text: 'Failed', onPress: () => reject(new Error('The review failed')) },
      ]),
    ),
}
