import {useEffect, useMemo} from 'react'
import {omit} from 'es-toolkit/object/omit'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {ShopDetail} from '@/api/item/shop'
import {getShownLines, loadPurchaseList, untilStored} from '@/components/product/purchase-list'
import {checkPurchaseLimit, qualityLimitOf} from '@/components/product/purchase-list/quality-limit'
import {getPurchaseList, useKnownLists} from '@/components/product/purchase-list/stored-list'
import type {PurchaseListEntry} from '@/components/product/purchase-list/stored-list'
import {CROSS_BORDER} from '@/constants/shop'
import {askToCheck} from '@/hooks/pending-changes'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useSendOnce} from '@/hooks/use-send-once'
import {openCheckout, checkoutInputOfCart} from '@/services/checkout/input'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {getAddressFromStorage} from '@/utils/address'
import {createGoodsCheck} from './goods-now'
import {linesOf, missingFor, quantitiesIn, totalsOf} from './totals'

/**
 * The goods that the user has chosen in a store. The phone keeps them until they are ordered. They cost money, so there
 * is no such cart in the points mall.
 */
export function useStoreCart(shop: ShopDetail) {
  const shopId = Number(shop.id) // Some backends answer with a text.
  const hasCart = !useShoppingMode().isPointsMall
  const shopper = shopperIdOf(useCommonData())
  const shopperId = hasCart ? shopper : undefined
  const {longitude, latitude} = useCommonPosition().location
  // The cards read this list, too, but a store may show none.
  useAnswer(shopperId ? loadPurchaseList : null, shopperId ?? 0)
  const list = useKnownLists((lists) => lists[shopperId ?? 0])
  const lines = linesOf(list, shopId)
  const {findPrices, forget} = useMemo(() => createGoodsCheck(shopperId ?? 0, shopId), [shopperId, shopId])
  // Whenever the page is shown again, all prices may have changed.
  const isShown = useIsScreenShownDeferred()
  useEffect(() => forget, [isShown, forget])
  // Another quantity changes no price. But a card that shows another price than before makes the cart ask again.
  const query = {lines: lines.map((line) => omit(line, ['skuQty'])), longitude, latitude}
  const answer = useAnswer(lines.length ? findPrices : null, query)
  // The stored price is that of the moment, and of the mall, in which the shopper chose the goods.
  const withPriceNow = (line: PurchaseListEntry) => ({...line, ...answer.data?.[line.shopItemId]})

  const [checkOut, isBusy, isStillShown] = useSendOnce(async () => {
    if (!shopperId || !(await untilStored(shopperId, isStillShown))) return
    const chosen = linesOf(await getPurchaseList(shopperId), shopId).map(withPriceNow)
    if (!(await isStillShown())) return
    // Another tab of the browser may have ordered or changed the goods.
    if (!isEqual(quantitiesIn(chosen), quantitiesIn(linesOf(getShownLines(shopperId), shopId)))) {
      await loadPurchaseList(shopperId)
      return askToCheck(t('common.request.pageChanged'))
    }
    if (!chosen.length || missingFor(shop.minimumFee, totalsOf(chosen)) > 0) return
    if (!checkPurchaseLimit(qualityLimitOf(chosen, ({skuName = ''}) => skuName))) return
    const goods = chosen.map(({shopItemId, skuQty}) => ({
      isSelected: true,
      type: shop.shopType,
      skuQty,
      sku: {id: shopItemId},
      cartShop: {id: shopId},
    }))
    const input = checkoutInputOfCart(goods, await getAddressFromStorage())
    // The stored lines don't tell that goods come from abroad.
    const fromAbroad = shop.tradeType === CROSS_BORDER && {tradeType: 'cbe', storeIds: []}
    await openCheckout({...input, ...fromAbroad}, 'cart')
  })

  return {
    hasCart,
    totals: totalsOf(lines.map(withPriceNow)),
    isOutdated: answer.isPending || answer.isOutdated,
    deliveryFee: answer.data?.[lines[0]?.shopItemId ?? 0]?.shipAmt || 0,
    checkOut,
    isBusy,
  }
}
