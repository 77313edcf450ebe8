import type {CartCampaign, CartLine, CartShop} from '@/api/trade/cart'

/** A line that was taken out of the cart's tree, with what stood above it there. */
export type CartGoods = CartLine & {cartShop?: CartShop | null; campaign?: CartCampaign}
