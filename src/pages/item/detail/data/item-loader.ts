import {omit} from 'es-toolkit/object/omit'
import {isEmptyObject} from 'es-toolkit/predicate/isEmptyObject'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {MemberCoupon} from '@/api/coupon'
import type {CommentRecord} from '@/api/item/comment'
import type {StaticQuery} from '@/api/item/product'
import {isUnanswered, RequestError, withOptionsOfNow} from '@/api/request'
import type {PagedResult} from '@/api/types'
import {PATIENCE_MS} from '@/components/coupon/offers'
import {getCommonData} from '@/services/common-data'
import type {ItemChange, ItemDetail} from './context'
import {findCoupons, findEvaluations, findItem, loadSku} from './load-item'
import type {ItemAddressInfo, ItemDynamicData, ItemStaticData} from './records'
import {findStartAddress, firstAddressOf} from './start-address'

interface LoadedItem {
  staticData: ItemStaticData
  dynamicData: ItemDynamicData
  addressInfo: ItemAddressInfo
  /** Who was signed in when the item was loaded. */
  userId: number | undefined
}

export interface ItemState {
  /** The shown item stays until the next answer has come. */
  item: LoadedItem | 'loading' | 'failed' | 'missing'
  /** Why the last request has failed. */
  error?: unknown
  /** What was chosen and has no answer yet. Each request asks for it again. */
  unanswered?: Change | undefined
  /** The number of actions that the page is waiting for. */
  busy: number
  /** The coupons that are offered for each SKU. */
  coupons: Record<number, MemberCoupon[]>
  evaluations?: PagedResult<CommentRecord> | null | undefined
}

interface Change extends ItemChange {
  /** Loads the item's own record too, not only one of its SKUs. */
  isWhole?: boolean
}

/** How long the first drawing waits for coupons and evaluations, so that they don't move the page when they come. */
const FIRST_WAIT_MS = 400
const COUPONS_COUNTED_MS = 500

/**
 * Loads one item and keeps it for as long as its page is open. `chosenAddressId` is the address that the buyer has
 * chosen for it. Once the page shows one of the buyer's own addresses, that stays until they choose another: the phone
 * may be located later. The item shows with `firstSkuId`, if that is on sale, until the buyer chooses another SKU.
 */
export function createItemLoader(query: StaticQuery, chosenAddressId?: number, firstSkuId?: number) {
  const store = createStore<ItemState>(() => ({item: 'loading', busy: 0, coupons: {}}))
  const getShown = () => {
    const {item} = store.getState()
    return typeof item === 'string' ? undefined : item
  }

  // All changes since the last answer. Each request asks for all of them.
  let pending: Change = {}
  let lastCall = 0
  /** Answers to earlier requests are about another choice, or older than what the page shows. */
  let oldestValid = 0
  const waiting: ((isLoaded: boolean) => void)[] = []
  const tellAll = (isLoaded: boolean) => waiting.splice(0).forEach((tell) => tell(isLoaded))

  /** The newest requests for coupons and evaluations. A few that are never answered would hold up all others of the app. */
  let extras = new AbortController()

  async function loadExtras(item: ItemStaticData, skuId: number) {
    extras.abort()
    const {signal} = (extras = new AbortController())
    await Promise.all([
      findCoupons(item, skuId, signal).then(
        (found) => found && store.setState(({coupons}) => ({coupons: {...coupons, [skuId]: found}})),
      ),
      findEvaluations(item, signal).then((found) => found !== undefined && store.setState({evaluations: found})),
    ])
  }

  async function loadExtrasAgain() {
    const shown = getShown()
    const skuId = shown?.dynamicData.sku?.id
    if (skuId) await loadExtras(shown.staticData, skuId)
  }

  async function loadPack(item: ItemStaticData, skuId: number, address: ItemAddressInfo) {
    const loading = loadExtras(item, skuId)
    const dynamicData = await loadSku(item, skuId, address, undefined, {failsOnPage: true})
    if (!getShown()) await Promise.race([loading, delay(FIRST_WAIT_MS)])
    return dynamicData
  }

  async function load({isWhole, skuId, address}: Change): Promise<LoadedItem | 'missing'> {
    const [find, loadNow] = [withOptionsOfNow(findItem), withOptionsOfNow(loadPack)]
    const shown = getShown()
    const wantedSkuId = skuId ?? shown?.dynamicData.sku?.id ?? firstSkuId
    if (shown && wantedSkuId && !isWhole) {
      const addressInfo = address ?? shown.addressInfo
      return {...shown, addressInfo, dynamicData: await loadNow(shown.staticData, wantedSkuId, addressInfo)}
    }
    const userId = getCommonData().user.id
    // Whoever has signed out leaves no address behind.
    const isOwn = shown?.addressInfo.addressId && shown.userId === userId
    const addressInfo = address ?? (isOwn ? shown.addressInfo : await findStartAddress(chosenAddressId))
    const found = await find(query, addressInfo, wantedSkuId)
    if (!found) return 'missing'
    const {staticData} = found
    return {staticData, dynamicData: await loadNow(staticData, found.skuId, addressInfo), addressInfo, userId}
  }

  /**
   * Answers whether the item was loaded. The first answer to the newest choice counts for all who wait. So a buyer who
   * presses again and again doesn't wait any longer.
   */
  function ask(change: Change) {
    void send(change)
    return new Promise<boolean>((tell) => waiting.push(tell))
  }

  async function send(change: Change) {
    const call = ++lastCall
    const asked = {...pending, ...change}
    if (change.isWhole || !isEqual(asked, pending)) oldestValid = call
    pending = asked
    if (change.skuId || change.address) store.setState({unanswered: asked})
    try {
      const item = await load(asked)
      if (call < oldestValid) return
      oldestValid = call
      if (asked.address) chosenAddressId = asked.address.addressId
      pending = {}
      store.setState({item, unanswered: undefined})
      tellAll(item !== 'missing')
    } catch (error) {
      if (!(error instanceof RequestError)) console.error(error)
      // Nobody waits if an earlier request for the same choice has been answered meanwhile.
      if (call !== lastCall || !waiting.length) return
      // A refused change is dropped, or all later requests would fail too. If the refusal was about an older change, the
      // next one drops that.
      if (!isUnanswered(error)) {
        pending = omit(pending, [change.address || !pending.skuId ? 'address' : 'skuId'])
        oldestValid = call
        void loadExtrasAgain() // Those of the shown SKU may have been given up for the refused one.
      }
      const unanswered = isEmptyObject(pending) ? undefined : pending
      store.setState({error, unanswered, ...(!getShown() && {item: 'failed'})})
      tellAll(false)
    }
  }

  const busyWhile: ItemDetail['busyWhile'] = (work) => {
    store.setState(({busy}) => ({busy: busy + 1}))
    return work.finally(() => store.setState(({busy}) => ({busy: busy - 1})))
  }

  return {
    store,
    loadAll: () => ask({isWhole: true}),
    /** Call this when the page is left. */
    giveUpExtras: () => extras.abort(),
    /** For a press on the button of an item that couldn't be loaded. */
    retry: () => busyWhile(ask({})),
    /** Loads the SKU again if the buyer has corrected or deleted its address on another page or phone. */
    async followAddress() {
      const shown = getShown()?.addressInfo
      if (!shown?.addressId) return
      const own = await getApiBasicAddressList(undefined, {quiet: true}).catch(() => undefined)
      const isStillChosen = !pending.address && getShown()?.addressInfo === shown
      if (own === undefined || !isStillChosen) return
      const address = firstAddressOf(own, shown.addressId)
      if (!isEqual(address, shown)) await ask({address})
    },
    actions: {
      busyWhile,
      reload: (change = {}) => ask(change),
      loadChosen: async () => isEmptyObject(pending) || ask({}),
      getNow() {
        const shown = getShown()
        if (!shown) throw new Error('There is no item to buy')
        return shown
      },
      async refreshCoupons() {
        await delay(COUPONS_COUNTED_MS)
        await Promise.race([loadExtrasAgain(), delay(PATIENCE_MS)])
      },
    } satisfies Partial<ItemDetail>,
  }
}
