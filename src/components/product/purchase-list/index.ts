import {useEffect} from 'react'
import {mapValues} from 'es-toolkit/object/mapValues'
import {pick} from 'es-toolkit/object/pick'
import {create} from 'zustand'
import {useShallow} from 'zustand/react/shallow'
import type {FrontItem} from '@/api/item/search'
import {postApiQueryQualityLimit} from '@/api/item/product'
import {createSharedRequests} from '@/api/shared-requests'
import {withSize} from '@/components/common/product-name/shorten'
import {itemNameOf, productNameOf} from '@/components/product/card-parts/name'
import {createPendingChanges, forEachShopper} from '@/hooks/pending-changes'
import {useStillShown} from '@/hooks/use-still-shown'
import {getCommonData, shopperIdOf, useCommonData} from '@/services/common-data'
import {loginIntercept} from '@/services/login'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {checkPurchaseLimit} from './quality-limit'
import {isSoldOnItsPage} from './rule'
import {getPurchaseList, removeLines, updatePurchaseList} from './stored-list'
import type {GoodsLine, PurchaseListEntry} from './stored-list'

/** The lines that the cards show, by user and SKU. They are stored as soon as the backend has allowed them. */
const useLines = create<Record<string, PurchaseListEntry>>(() => ({}))

interface Change {
  getNext: (held: number) => number
  isStillShown: ReturnType<typeof useStillShown>
}

/** Changes that aren't finished, by user and SKU. */
const changes = new Map<string, Change[]>()

const pendingOf = forEachShopper(createPendingChanges)

/**
 * Waits for every change, even one that is still being typed. Returns false if any of them was refused, and once after
 * a change without an answer, so that the buyer first sees the list as it is.
 */
export const untilStored = (userId: number, isStillShown: Change['isStillShown']) =>
  pendingOf(userId).settle(isStillShown)

const keyOf = (userId: number | undefined, skuId: number | undefined) => `${userId}/${skuId}`

/** The line of the pack that an item's card shows. */
export const lineOf = (item: FrontItem): PurchaseListEntry => ({
  shopId: item.shopId,
  shopItemId: item.defaultSkuId || item.id,
  frontItemId: item.id,
  skuName: withSize(productNameOf(item), item.specification),
  skuQty: 0,
  // A store's cart shows these prices until the backend has told it the newest ones.
  discountPrice: isSoldOnItsPage(item) ? item.salePrc : (item.discountPrice ?? item.salePrc),
  salePrc: item.salePrc,
  generalCode: item.frontSkuList?.[0]?.generalCode,
  shopMerchantId: Number(item.merchantId),
})

/** Cards that appear together share one reading. */
const shareReading = createSharedRequests<void>()

/** Reads the stored list for the cards and for the store's cart below them. */
export const loadPurchaseList = (userId: number) => shareReading(userId, () => read(userId))

/** A line whose change is under way stays as its card shows it. */
async function read(userId: number) {
  try {
    const held = (await getPurchaseList(userId)).filter(({skuQty}) => skuQty > 0)
    const stored = held.map((line) => [keyOf(userId, line.shopItemId), line])
    useLines.setState((shown) => {
      const underWay = Object.entries(shown).filter(([key]) => changes.has(key))
      return Object.fromEntries([...stored, ...underWay])
    }, true)
  } catch (error) {
    console.error('初始化 skuQty 失败:', error)
  }
}

/** Stores a line if the backend allows its quantity, and tells the user why if it doesn't. Returns whether it was stored. */
async function store(userId: number, line: PurchaseListEntry, held: number, isStillShown: Change['isStillShown']) {
  const {generalCode, shopMerchantId, skuQty, skuName} = line
  // Whoever holds too much must be able to take some out, so a smaller quantity needs no check.
  if (skuQty > held) {
    const asked = {generalCode, shopMerchantId: Number(shopMerchantId), number: skuQty}
    const flag = (await postApiQueryQualityLimit(asked, {focusLogin: true}))?.qualityLimitFlag ?? 'GREEN'
    if (flag !== 'GREEN') {
      if (await isStillShown()) checkPurchaseLimit({flag, about: skuName})
      return false
    }
  }
  await updatePurchaseList(userId, {...line, qualityLimitFlag: 'GREEN'})
  return true
}

/** Takes goods off the list that were ordered or can't be bought any more, also on cards that the buyer is looking at. */
export async function takeOff(userId: number, lines: readonly GoodsLine[]) {
  await removeLines(userId, lines)
  const keys = lines.map(({skuShopRelation}) => keyOf(userId, skuShopRelation?.id))
  useLines.setState((shown) => mapValues(pick(shown, keys), (line) => ({...line, skuQty: 0})))
}

/** The lines as the cards show them. */
export const getShownLines = (userId: number | undefined, shown = useLines.getState()) =>
  Object.entries(shown).flatMap(([key, line]) => (key.startsWith(`${userId}/`) ? line : []))

/** The quantity of a SKU on the user's purchase list. It is undefined if the user hasn't held any on this visit. */
export function useHeldQuantity({shopItemId}: PurchaseListEntry) {
  const shopperId = shopperIdOf(useCommonData())
  return useLines((shown) => shown[keyOf(shopperId, shopItemId)]?.skuQty)
}

/** Lines from older versions of the app name no item. The store and the `generalCode` then tell whose pack it is. */
function isPackOf({id, shopId, frontSkuList}: FrontItem, line: PurchaseListEntry) {
  if (line.frontItemId) return String(line.frontItemId) === String(id)
  const hasCode = frontSkuList?.some(({generalCode}) => !!generalCode && generalCode === line.generalCode)
  return !!hasCode && String(line.shopId) === String(shopId)
}

/** The lines of an item's other packs. A pack that was taken out stays until the list is read again. */
export function useOtherPacks(item: FrontItem) {
  const shopperId = shopperIdOf(useCommonData())
  const own = keyOf(shopperId, lineOf(item).shopItemId)
  const isOther = (line: PurchaseListEntry) => keyOf(shopperId, line.shopItemId) !== own && isPackOf(item, line)
  const packs = useLines(useShallow((shown) => getShownLines(shopperId, shown).filter(isOther)))
  // Older versions stored no `skuName` either. `itemName` comes first, because `name` can end with another pack's size.
  return packs.map((line) => ({...line, skuName: line.skuName || itemNameOf(item) || productNameOf(item)}))
}

/**
 * Returns a function that changes the quantity of a line on the purchase list. The new quantity shows at once. Quick
 * changes are checked one after the other, each based on the result of the one before. After a refusal the card shows
 * the stored quantity again.
 */
export function usePurchase(line: PurchaseListEntry) {
  const shopperId = shopperIdOf(useCommonData())
  const isShown = useIsScreenShownDeferred()
  const isStillShown = useStillShown()

  // An order may have emptied the list since the page was last shown.
  useEffect(() => {
    if (isShown && shopperId) void loadPurchaseList(shopperId)
  }, [isShown, shopperId])

  return async (getNext: Change['getNext']) => {
    if (!shopperId && !(await loginIntercept())) return
    const buyerId = shopperIdOf(getCommonData())
    if (!buyerId) return
    if (!shopperId) await loadPurchaseList(buyerId)
    await pendingOf(buyerId).add(applyChange(buyerId, {getNext, isStillShown}))
  }

  async function applyChange(userId: number, change: Change) {
    const key = keyOf(userId, line.shopItemId)
    const show = (skuQty: number) => useLines.setState({[key]: {...line, skuQty}})
    let held = useLines.getState()[key]?.skuQty ?? 0
    show(change.getNext(held))
    const waiting = changes.get(key)
    if (waiting) return void waiting.push(change)

    const all = [change]
    changes.set(key, all)
    let refused: number | undefined
    try {
      // The loop also reaches changes that are added while it runs.
      for (const one of all) {
        const next = one.getNext(held)
        if (next === held || next === refused) continue
        if (await store(userId, {...line, skuQty: next}, held, one.isStillShown)) {
          held = next
        } else {
          refused = next
          pendingOf(userId).fail()
        }
      }
    } catch (error) {
      console.error('处理失败:', error)
      pendingOf(userId).fail(error)
    } finally {
      changes.delete(key)
      show(held)
    }
  }
}
