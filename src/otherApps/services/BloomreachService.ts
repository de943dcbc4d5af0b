import { API } from '../../foundation/http/API'

export const BloomreachService = {
  /** Reports a change of the communication preferences. */
  getConsents: (data: unknown) =>
    API.post({
      url: '/bloomreach/api/v1/customers/attributes',
      body: { eventKey: 'COMMUNICATION_PREFERENCES_UPDATE', fieldName: 'attributes', data },
    }),
}
