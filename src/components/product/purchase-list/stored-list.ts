import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {add, subtract} from '@/utils/arithmetic'
import {readJson} from '@/utils/json'

/** What a user chose on a store's pages, until it is ordered. */
export interface PurchaseListEntry {
  shopId: number
  /** The SKU that is ordered. */
  shopItemId: number
  /** 0 once the shopper took it back. */
  skuQty: number
  discountPrice?: number | null
  salePrc?: number | null
  generalCode?: string
  shopMerchantId?: number
  /** What the backend said when it was asked whether one person may buy so much. */
  qualityLimitFlag?: string
}

export type Prices = Pick<PurchaseListEntry, 'discountPrice' | 'salePrc'>

const keysOf = (userId: number) => [`hasAddedShoppingList_${userId}`, `shoppingListTotalCount_${userId}`] as const

const isSound = (entry: Partial<PurchaseListEntry> | null) =>
  !!entry?.shopItemId && typeof entry.skuQty === 'number' && entry.skuQty >= 0

/** Without what can't be read: the next change writes a sound list. */
async function readList(key: StoredKey) {
  const list = readJson<PurchaseListEntry[]>(await storage.get(key), [])
  return list.filter(isSound)
}

let last: Promise<unknown> = Promise.resolve()

/** Two cards that read the list, change it and write it back at the same time would lose one of the changes. */
function inTurn<Result>(work: () => Promise<Result>) {
  const result = last.then(work)
  last = result.catch(() => {})
  return result
}

export const getPurchaseList = (userId: number) => inTurn(() => readList(keysOf(userId)[0]))

export const updatePurchaseList = (userId: number, entry: PurchaseListEntry) =>
  inTurn(async () => {
    const [listKey, totalKey] = keysOf(userId)
    const list = await readList(listKey)
    const total = list.length ? Number(await storage.get(totalKey)) || 0 : 0
    const old = list.find(({shopItemId}) => shopItemId === entry.shopItemId)
    const next = old ? list.map((one) => (one === old ? {...old, ...entry} : one)) : [...list, entry]
    await storage.setMultiple([
      [listKey, JSON.stringify(next)],
      [totalKey, String(Math.max(add(total, subtract(entry.skuQty, old?.skuQty ?? 0)), 0))],
    ])
  })

/** Answers whether the goods are on the list, and were at other prices. */
export const updatePrices = (userId: number, shopItemId: number, {discountPrice, salePrc}: Prices) =>
  inTurn(async () => {
    const [listKey] = keysOf(userId)
    const list = await readList(listKey)
    const old = list.find((one) => one.shopItemId === shopItemId)
    if (!old || (old.discountPrice === discountPrice && old.salePrc === salePrc)) return false
    const next = list.map((one) => (one === old ? {...old, discountPrice, salePrc} : one))
    await storage.set(listKey, JSON.stringify(next))
    return true
  })

interface OrderedLine {
  shop?: {id?: number}
  skuShopRelation?: {id?: number}
}

/** What is ordered, wherever, is no longer to be bought. */
export const removeOrdered = (userId: number | undefined, lines: readonly OrderedLine[]) =>
  inTurn(async () => {
    if (!userId) return
    const [listKey, totalKey] = keysOf(userId)
    const ordered = new Set(lines.map(({shop, skuShopRelation}) => `${shop?.id}/${skuShopRelation?.id}`))
    const list = await readList(listKey)
    const left = list.filter(({shopId, shopItemId}) => !ordered.has(`${shopId}/${shopItemId}`))
    if (!left.length) return storage.removeMultiple([listKey, totalKey])
    await storage.setMultiple([
      [listKey, JSON.stringify(left)],
      [totalKey, String(left.reduce((total, {skuQty}) => add(total, skuQty), 0))],
    ])
  })
