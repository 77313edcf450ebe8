/*
 * Asks the backend for the cart's count, which can be null.
 */
import {post} from './endpoint'

export const postApiTradeCartCount = post<number | null, object>('/api/trade/cart/count')
