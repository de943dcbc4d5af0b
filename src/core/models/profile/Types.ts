import { validateField } from '../../../foundation/config/validateField'

/** What comes with the core's models for those who build forms on them. */
export const Types = { validateField }
