/*
 * Turns an item into the text fields that analytics events carry, with an empty text for what is
 * missing, and sends the event for a press.
 */
import type {FrontItem} from '@/api/item/search'
import {SessionManage, trackEvent} from '@/services/analytics'

/** What events say of an item. */
export const getGoods = ({id, shopId, lowPrc}: FrontItem, userId?: number) => ({
  Um_Key_GoodsID: String(id ?? ''),
  Um_key_ShopID: String(shopId ?? ''), // spelt so on the other side
  Um_Key_SalePrice: String(lowPrc ?? ''),
  Um_Key_ActivityPrice: String(lowPrc ?? ''),
  Um_Key_UserID: String(userId ?? ''),
})

/**
 * The element is updated before the event is sent. `goods` is spread last, so its fields win over
 * equal keys.
 */
export function reportPress(item: FrontItem, goods: Record<string, string>, from: Record<string, string> = {}) {
  const {Um_Key_ComponentType, Um_Key_ElementInfo, Um_Key_Url = ''} = from
  const element = {Um_Key_ComponentType, Um_Key_ElementInfo}
  SessionManage.updateElement(element)
  const address = {Um_Key_TargetUrl: `/items/${item.shopId}/${item.id}`, Um_Key_Url}
  void trackEvent({eventId: 'Um_Event_pageClick', args: {...element, ...address, ...goods}})
}
