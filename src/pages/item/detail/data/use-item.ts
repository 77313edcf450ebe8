import {useCallback, useEffect, useRef, useState} from 'react'
import type {ReceiveAddress} from '@/api/basic/address'
import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import type {DistributionConfig} from '@/api/distribute/distributor'
import {postApiItemContentUpCreate} from '@/api/item/user-operations'
import {postApiPromotionWebCouponQueryCampaignCoupon} from '@/api/promotion'
import {useCommonPosition} from '@/hooks/use-common-position'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useCommonData} from '@/services/common-data'
import {useIsScreenShownDeferred} from '@/services/navigation'
import type {ItemDetail} from './context'
import {loadItem, loadSku} from './load-item'
import type {ItemQuery, LoadedItem} from './load-item'
import type {ItemAddressInfo, ItemStaticData} from './records'
import {findStartAddress} from './start-address'

/** Tells whether a call is still the latest of its kind. */
function useLatest() {
  const calls = useRef(0)
  return useCallback(() => {
    const own = ++calls.current
    return () => own === calls.current
  }, [])
}

interface Found extends LoadedItem {
  addressInfo: ItemAddressInfo
  addressList: ReceiveAddress[]
}

const COUPONS_COUNTED_MS = 500

/**
 * The item that `query` names. "loading" is followed by the record, or by "failed" or "missing". What is shown stays
 * until another answer has come.
 */
export function useItem(query: ItemQuery) {
  const {user, changedPosition} = useCommonData()
  const {loading: isLocating} = useCommonPosition()
  const [item, setItem] = useState<Found | 'loading' | 'failed' | 'missing'>('loading')
  const [distributeConfig, setDistributeConfig] = useState<DistributionConfig>({})
  const [busy, setBusy] = useState(0)
  const begin = useLatest()
  const beginCoupons = useLatest()

  const busyWhile = useCallback(async <Answer>(work: Promise<Answer>) => {
    setBusy((count) => count + 1)
    return work.finally(() => setBusy((count) => count - 1))
  }, [])

  const update = (change: Partial<Found>) => setItem((now) => (typeof now === 'string' ? now : {...now, ...change}))

  const findCoupons = async ({itemInfo, site}: ItemStaticData, skuId: number | undefined) => {
    const isLatest = beginCoupons()
    if (!skuId) return
    const groups = await postApiPromotionWebCouponQueryCampaignCoupon(
      {
        skuId,
        shopID: itemInfo.shopId,
        ...(itemInfo.varietyId && {varietyId: itemInfo.varietyId}),
        ...(site.merchantId && {entityId: site.merchantId}),
        ...(site.shopBusinessType && {shopType: site.shopBusinessType}),
      },
      {quiet: true},
    ).catch(() => null)
    if (!groups || !isLatest()) return
    const coupons = groups.flatMap(({coupons: own, promotionCampaignID}) =>
      (own ?? []).map((coupon) => ({...coupon, promotionCampaignID})),
    )
    setItem((now) => (typeof now === 'string' ? now : {...now, dynamicData: {...now.dynamicData, coupons}}))
  }

  const load = usePersistFn(async () => {
    const isLatest = begin()
    try {
      const place = await findStartAddress()
      const found = await loadItem(query, place.addressInfo)
      if (!isLatest()) return
      setItem(found ? {...found, ...place} : 'missing')
      if (!found) return
      const {itemInfo, isDistributionItem} = found.staticData
      if (user.id) {
        const look = {opType: 'LOOK', targetType: 'ITEM', targetId: itemInfo.shopItemId} as const
        void postApiItemContentUpCreate(look, {quiet: true}).catch(() => {})
      }
      void findCoupons(found.staticData, found.dynamicData.sku?.id)
      if (isDistributionItem) {
        void getApiDistributeConfigDetail(query.dId).then(
          (config) => setDistributeConfig(config ?? {}),
          () => {},
        )
      }
    } catch {
      if (isLatest()) setItem((now) => (typeof now === 'string' ? 'failed' : now))
    }
  })
  const named = JSON.stringify([query, user.id, changedPosition.longitude, changedPosition.latitude])
  useEffect(() => {
    if (!isLocating) void load()
  }, [isLocating, named, load])

  const reload: ItemDetail['reload'] = usePersistFn(async ({skuId, address} = {}) => {
    if (typeof item === 'string') return
    const isLatest = begin()
    const addressInfo = address ?? item.addressInfo
    if (address) update({addressInfo})
    const wanted = skuId ?? item.dynamicData.sku?.id
    if (!wanted) return
    try {
      const dynamicData = await busyWhile(loadSku(item.staticData, wanted, addressInfo))
      if (!isLatest()) return
      update({dynamicData: {...dynamicData, coupons: item.dynamicData.coupons}})
      void findCoupons(item.staticData, wanted)
    } catch {
      // What is shown stays.
    }
  })

  // Whoever comes back finds the price and the stock of that moment.
  const isShown = useIsScreenShownDeferred()
  const wasShown = useRef(isShown)
  useEffect(() => {
    if (isShown && !wasShown.current) void reload()
    wasShown.current = isShown
  }, [isShown, reload])

  const refreshCoupons = usePersistFn(() => {
    if (typeof item === 'string') return
    setTimeout(() => void findCoupons(item.staticData, item.staticData.shopSkuList.at(0)?.id), COUPONS_COUNTED_MS)
  })
  const getDynamicData: ItemDetail['getDynamicData'] = usePersistFn(async (quantity) => {
    if (typeof item === 'string') throw new Error('No item is shown')
    return loadSku(item.staticData, item.dynamicData.sku?.id ?? 0, item.addressInfo, quantity)
  })

  return {item, distributeConfig, isBusy: busy > 0, busyWhile, reload, refreshCoupons, getDynamicData}
}
