import { useDispatch, useSelector } from 'react-redux'
import type { Dispatch, RootState } from './types'

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<Dispatch>()
