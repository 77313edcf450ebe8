/*
 * Defines a cart line that may carry its shop.
 */
import type {CartLine, CartShop} from '@/api/trade/cart'

export type CartGoods = CartLine & {cartShop?: CartShop | null}
