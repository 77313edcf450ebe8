import {useMemo, useState} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {CartIcon} from '@/components/shortcuts/cart-icon'
import {useIntegralMall} from '@/hooks/use-integral-mall'
import {useRouteParams} from '@/hooks/use-route-params'
import {Loading} from '@/kit/loading'
import {useShoppingMode} from '@/services/shopping-mode'
import {ItemDetailContext} from './data/context'
import type {ItemDetail as ItemDetailValue} from './data/context'
import {useItem} from './data/use-item'
import {ItemLayout} from './layouts/item'

export interface ItemParams {
  /** What is shown: a shop's item, or what `q` names. */
  shopId?: number | undefined
  shopItemId?: number | undefined
  /** A scanned address. */
  q?: string
  /** From a live room ("live"), which names the merchant's item. */
  dataFrom?: string
  itemId?: number
  /** A product, whoever sells it; or whoever of this merchant's shops does. */
  varietyId?: number | string
  merchantId?: number | string
  /** How it was shared, and by whose merchant. */
  shareSource?: string
  shareMerchantId?: number | string
  customShareSource?: boolean
  promotionCode?: string
  /** The distributor whose link it was, and their user. */
  dId?: number
  duid?: number
  /** A group to join, and its campaign. */
  groupId?: number
  activityId?: number
  /** From a live stream: a URL-encoded text, as JSON. */
  custom_params?: string
  /** Of a mini program's code, which says nothing here. */
  scene?: string
  from?: string
  /** The order, or what was sent back, that has led here. */
  orderCode?: string
  reverseTradeOrderCode?: string
  /** The message that has led here. */
  messageId?: string
  source?: string
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ItemDetail: ItemParams
    /** The address names the item in its query, or in `q`. */
    ItemDetailWithoutId: ItemParams
  }
}

export default function ItemDetail() {
  const {shopId, shopItemId} = useRouteParams<'ItemDetail' | 'ItemDetailWithoutId'>({
    shopId: 'number',
    shopItemId: 'number',
    itemId: 'number',
    customShareSource: 'flag',
    dId: 'number',
    duid: 'number',
    groupId: 'number',
    activityId: 'number',
  })
  const {item, isBusy, ...rest} = useItem({shopId, shopItemId})
  const {isInternal} = useShoppingMode()
  const {isIntegralMall} = useIntegralMall()
  const [, showComments] = useState(false)
  const value = useMemo(
    (): ItemDetailValue | null =>
      typeof item === 'string'
        ? null
        : {...item, ...rest, visit: {isFromLive: false}, hasPaid: false, isInternal, isIntegralMall, showComments},
    [item, isInternal, isIntegralMall, ...Object.values(rest)],
  )
  return (
    <PageContainer trackTitle="商品详情">
      {value && (
        <ItemDetailContext value={value}>
          <ItemLayout />
        </ItemDetailContext>
      )}
      {isBusy && <Loading toast visible />}
      <CartIcon />
    </PageContainer>
  )
}
