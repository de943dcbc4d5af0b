import { numbered } from '../numbered'

export const AddressType = numbered({ HOME: 1, WORK: 2, BILLING: 3 })
