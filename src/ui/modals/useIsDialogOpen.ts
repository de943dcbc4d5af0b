import { useContext } from 'react'
import { createValue } from '../../foundation/createValue'
import { DialogList, type OpenDialog } from './DialogWindow'

const none = createValue<readonly OpenDialog[]>([])

/** Whether a dialog lies over the screens, whoever has opened it. */
export const useIsDialogOpen = () =>
  (useContext(DialogList) ?? none).useDerived((dialogs) => dialogs.length > 0)
