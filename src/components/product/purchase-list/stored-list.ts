import {replaceEqualDeep} from '@tanstack/react-query'
import {create} from 'zustand'
import {storage} from '@/platform/storage'
import {add} from '@/utils/arithmetic'
import {readJson} from '@/utils/json'

/** An item that a user has chosen on a store's pages and not ordered yet. */
export interface PurchaseListEntry {
  shopId: number
  /** The id of the SKU, if the item has several. */
  shopItemId: number
  /** The `id` of the `FrontItem`. Older versions of the app didn't store it. */
  frontItemId?: number
  skuName?: string
  /** 0 after the user has taken the item off the list. */
  skuQty: number
  discountPrice?: number | null
  salePrc?: number | null
  generalCode?: string
  shopMerchantId?: number
  /** The backend's answer to whether one person may buy this quantity. */
  qualityLimitFlag?: string
}

const keysOf = (userId: number) => [`hasAddedShoppingList_${userId}`, `shoppingListTotalCount_${userId}`] as const

const isValid = (entry: Partial<PurchaseListEntry> | null) =>
  !!entry?.shopItemId && typeof entry.skuQty === 'number' && entry.skuQty >= 0

/** Names an item by its store and its SKU, as a line of an order does. */
export interface GoodsLine {
  shop?: {id?: number}
  skuShopRelation?: {id?: number}
}

const keyOf = (userId: number, {shopId, shopItemId}: PurchaseListEntry) => `${userId}/${shopId}/${shopItemId}`
const keyOfLine = (userId: number, {shop, skuShopRelation}: GoodsLine) => `${userId}/${shop?.id}/${skuShopRelation?.id}`

/** Items that were on a list when it was read here, except those that were taken off here. */
const seen = new Set<string>()

/** Keeps the last entry of each SKU. Its id can be a number in one entry and a text in another. */
const withoutRepeats = (list: readonly PurchaseListEntry[]) => [
  ...new Map(list.map((entry) => [String(entry.shopItemId), entry])).values(),
]

/** Leaves out entries that can't be read, so that the next change writes a valid list. */
async function readList(userId: number) {
  const stored = readJson<PurchaseListEntry[]>(await storage.get(keysOf(userId)[0]), [])
  const list = withoutRepeats(stored.filter(isValid))
  for (const entry of list) seen.add(keyOf(userId, entry))
  return list
}

/** The lists as they were last read or written here, by user. Another tab of the browser may have changed them since. */
export const useKnownLists = create<Record<number, readonly PurchaseListEntry[]>>(() => ({}))

function know(userId: number, list: readonly PurchaseListEntry[]) {
  useKnownLists.setState((known) => ({[userId]: replaceEqualDeep(known[userId], list)}))
  return list
}

async function writeList(userId: number, list: readonly PurchaseListEntry[]) {
  const [listKey, totalKey] = keysOf(userId)
  if (list.length) {
    await storage.setMultiple([
      [listKey, JSON.stringify(list)],
      [totalKey, String(list.reduce((total, {skuQty}) => add(total, skuQty), 0))],
    ])
  } else await storage.removeMultiple([listKey, totalKey])
  know(userId, list)
}

let last: Promise<unknown> = Promise.resolve()

/**
 * Runs changes one after the other. If two cards read the list, change it and write it back at the same time, one
 * change would be lost.
 */
function inTurn<Result>(work: () => Promise<Result>) {
  const result = last.then(work)
  last = result.catch(() => {})
  return result
}

export const getPurchaseList = (userId: number) => inTurn(async () => know(userId, await readList(userId)))

export const updatePurchaseList = (userId: number, entry: PurchaseListEntry) =>
  inTurn(async () => writeList(userId, withoutRepeats([...(await readList(userId)), entry])))

/** Removes the items of these lines from the list, if they are on it. */
export const removeLines = (userId: number, lines: readonly GoodsLine[]) =>
  inTurn(async () => {
    const list = await readList(userId)
    const removed = new Set(lines.map((line) => keyOfLine(userId, line)))
    for (const key of removed) seen.delete(key)
    await writeList(
      userId,
      list.filter((entry) => !removed.has(keyOf(userId, entry))),
    )
  })

/**
 * Finds the lines whose items another tab of the browser has ordered. What a shopper takes out by hand stays on the list
 * with the quantity 0.
 */
export const findOrderedElsewhere = (userId: number, lines: readonly GoodsLine[]) =>
  inTurn(async () => {
    const held = new Set((await readList(userId)).map((entry) => keyOf(userId, entry)))
    const isGone = (key: string) => seen.has(key) && !held.has(key)
    return lines.filter((line) => isGone(keyOfLine(userId, line)))
  })
