import type {CartLine, CartShop} from '@/api/trade/cart'

/** A line that was taken out of the cart's tree, with the shop that stood above it there. */
export type CartGoods = CartLine & {cartShop?: CartShop | null}
