import {useEffect, useEffectEvent, useMemo} from 'react'
import type {ShopDetail} from '@/api/item/shop'
import {getItemDynamicInfo} from '@/components/product/dynamic-info'
import {untilStored} from '@/components/product/purchase-list'
import {checkPurchaseLimit} from '@/components/product/purchase-list/quality-limit'
import {getPurchaseList, useListChanges} from '@/components/product/purchase-list/stored-list'
import {CROSS_BORDER, SHOP_TYPE} from '@/constants/shop'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {openCheckout, checkoutInputOfCart} from '@/services/checkout/input'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {getAddressFromStorage} from '@/utils/address'
import {takeOutSoldOut} from './sold-out'
import {linesOf, missingFor, totalsOf} from './totals'

/** The request is quiet: if it fails, the bar merely shows no delivery fee. */
const estimateDelivery = (query: Parameters<typeof getItemDynamicInfo>[0]) => getItemDynamicInfo(query, {quiet: true})

/** The stored lines don't contain the kind of trade, so it is derived from the store. */
function tradeTypeOf({shopType, tradeType}: ShopDetail) {
  if (tradeType === CROSS_BORDER) return 'cbe'
  return shopType === SHOP_TYPE.b2c || shopType === SHOP_TYPE.bbc ? 'B2C' : 'O2O'
}

/**
 * The goods that the user has chosen in a store. The phone keeps them until they are ordered. They cost money, so there
 * is no such cart in the points mall.
 */
export function useStoreCart(shop: ShopDetail) {
  const {id: shopId} = shop
  const hasCart = !useShoppingMode().isPointsMall
  const shopper = shopperIdOf(useCommonData())
  const shopperId = hasCart ? shopper : undefined
  const {longitude, latitude} = useCommonPosition().location
  const {data: list, refetch: reload} = useAnswer(shopperId ? getPurchaseList : null, shopperId ?? 0)
  useEffect(() => useListChanges.subscribe(() => void reload()), [reload])
  const lines = useMemo(() => linesOf(list, shopId), [list, shopId])
  const totals = useMemo(() => totalsOf(lines), [lines])

  const skuId = lines[0]?.shopItemId ?? 0
  const delivery = useAnswer(skuId ? estimateDelivery : null, {skuId, longitude, latitude}, {once: true})

  const [checkOut, isBusy, isStillShown] = useSendOnce(async () => {
    if (!shopperId || !(await untilStored(shopperId, isStillShown))) return
    const chosen = linesOf(await getPurchaseList(shopperId), shopId)
    if (!(await isStillShown()) || !chosen.length || missingFor(shop.minimumFee, totalsOf(chosen)) > 0) return
    if (!chosen.every(({qualityLimitFlag: flag}) => !flag || checkPurchaseLimit(flag))) return
    const goods = chosen.map(({shopItemId, skuQty}) => ({
      isSelected: true,
      skuQty,
      sku: {id: shopItemId},
      cartShop: {id: shopId},
    }))
    const input = checkoutInputOfCart(goods, await getAddressFromStorage())
    await openCheckout({...input, tradeType: tradeTypeOf(shop)}, 'cart')
  })

  const checkStock = useEffectEvent(async (userId: number) => {
    const names = await takeOutSoldOut(userId, shopId, {longitude, latitude})
    if (!names.length || !(await isStillShown())) return
    Toast.info(t('shop.cart.soldOut', {names: names.join(t('common.separator'))}))
  })
  const isShown = useIsScreenShownDeferred()
  useEffect(() => {
    if (isShown && shopperId) void checkStock(shopperId)
  }, [isShown, shopperId])

  return {hasCart, totals, deliveryFee: delivery.data?.shipAmt || 0, checkOut, isBusy}
}
