import type {FrontItem} from '@/api/item/search'
import {analyticsSession, trackEvent} from '@/services/analytics'

type Args = Record<string, string>
type Ids = Pick<FrontItem, 'id' | 'shopId'>

/** The fields that describe an item in analytics events. Not every kind of card reports the same price. */
export const itemFieldsOf = ({id, shopId}: Ids, price?: number | null, userId?: number) => ({
  Um_Key_GoodsID: String(id ?? ''),
  Um_key_ShopID: String(shopId ?? ''), // The analytics need this spelling.
  Um_Key_SalePrice: String(price ?? ''),
  Um_Key_ActivityPrice: String(price ?? ''),
  Um_Key_UserID: String(userId ?? ''),
})

export const reportClick = ({id, shopId}: Ids, args: Args) =>
  void trackEvent({eventId: 'Um_Event_pageClick', args: {Um_Key_TargetUrl: `/items/${shopId}/${id}`, ...args}})

/** Reports a press on a card. It also remembers where the card stood, because an order reports that as its source. */
export function reportPress(item: Ids, goods: Args, {Um_Key_Url = '', ...from}: Args = {}) {
  const element = Object.fromEntries(
    ['Um_Key_ComponentType', 'Um_Key_ElementInfo'].filter((key) => key in from).map((key) => [key, from[key]]),
  )
  analyticsSession.updateElement(element)
  reportClick(item, {...element, Um_Key_Url, ...goods})
}
