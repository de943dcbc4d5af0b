import { createReducer } from '../createReducer'

export const UPDATE_SHOPPING_CART = 'shoppingCart/UPDATE_SHOPPING_CART' as const

/** The iLottery vendor's shopping cart. */
export type ShoppingCartState = { numberOfItems: number; iSError: boolean }

export const initialState = (): ShoppingCartState => ({ numberOfItems: 0, iSError: false })

export const shoppingCartStatus = createReducer(initialState, {
  [UPDATE_SHOPPING_CART]: (_, changes: Partial<ShoppingCartState>) => changes,
})

export const persisted = { key: 'shoppingCartStatus' } as const
