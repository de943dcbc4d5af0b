import {
  RESET_ENTITIES_NOTIFICATION,
  UPDATE_ENTITIES_NOTIFICATION,
  type EntitiesNotificationsState,
} from '../store/slices/entitiesNotifications'
import { UPDATE_SHOPPING_CART, type ShoppingCartState } from '../store/slices/shoppingCartStatus'
import type { Thunk } from '../store/types'

/** What the iLottery vendor tells of the player's notifications. */
export const updateEntitiesNotifications =
  (answer: Partial<EntitiesNotificationsState>): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: UPDATE_ENTITIES_NOTIFICATION, payload: answer })
  }

export const resetEntitiesNotifications = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: RESET_ENTITIES_NOTIFICATION })
}

export const updateShoppingCart =
  (cart: Partial<ShoppingCartState>): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: UPDATE_SHOPPING_CART, payload: cart })
  }
