import type {FrontItem} from '@/api/item/search'
import {analyticsSession, trackEvent} from '@/services/analytics'

type Args = Record<string, string>
type Ids = Pick<FrontItem, 'id' | 'shopId'>

/** What events say of an item. Cards differ in the price that they tell. */
export const getGoods = ({id, shopId}: Ids, price?: number | null, userId?: number) => ({
  Um_Key_GoodsID: String(id ?? ''),
  Um_key_ShopID: String(shopId ?? ''), // spelt so on the other side
  Um_Key_SalePrice: String(price ?? ''),
  Um_Key_ActivityPrice: String(price ?? ''),
  Um_Key_UserID: String(userId ?? ''),
})

export const reportClick = ({id, shopId}: Ids, args: Args) =>
  void trackEvent({eventId: 'Um_Event_pageClick', args: {Um_Key_TargetUrl: `/items/${shopId}/${id}`, ...args}})

/** Also notes where the card stood: an order names that as what led to it. */
export function reportPress(item: Ids, goods: Args, {Um_Key_Url = '', ...from}: Args = {}) {
  const element = Object.fromEntries(
    ['Um_Key_ComponentType', 'Um_Key_ElementInfo'].filter((key) => key in from).map((key) => [key, from[key]]),
  )
  analyticsSession.updateElement(element)
  reportClick(item, {...element, Um_Key_Url, ...goods})
}
