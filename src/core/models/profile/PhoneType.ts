import { numbered } from '../numbered'

export const PhoneType = numbered({ MOBILE: 1, HOME: 2, WORK: 3, BILLING: 4 })
