/*
 * Reports each visit to a page together with the page visited before it. The previous page's name
 * and address are kept in storage under one key, which every report reads first and then
 * overwrites with its own. `usePageViewTracking` takes the ids from the route's parameters and
 * hands them to `useVisitReports`, which does the reporting when the screen gets the focus.
 */
import {useCallback, useEffect} from 'react'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {storage} from '@/platform/storage'
import {analyticsSession, trackEvent} from '@/services/analytics'
import {getCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {readStoredJson} from '@/utils/stored-json'

const categories: Record<string, string> = {
  Home: '首页',
  Search: '商品列表页',
  Activity: '活动页',
  ItemDetail: '商品详情页',
  Checkout: '支付结果页',
  PreOrder: '订单确认页',
}

const PREVIOUS = 'previousRouteName'

const getPrevious = () => readStoredJson<{name?: string; url?: string}>(PREVIOUS, {})

export function useVisitReports(pageName: string, goodsId: string, shopId?: string | number) {
  const {routeName, url} = useCurrentRoute()
  useScreenFocusEffect(
    useCallback(() => {
      // A page without a name is neither reported nor stored, so the next page still names the one
      // before it as its source.
      if (!routeName || !pageName) return
      void (async () => {
        const previous = await getPrevious()
        void trackEvent({
          eventId: 'Um_Event_PageView',
          args: {
            Um_Key_PageName: pageName,
            Um_Key_PageCategory: categories[routeName] ?? '其他',
            Um_Key_SourcePage: previous.name ?? '',
            Um_Key_ReferUrl: previous.url ?? '',
            Um_Key_Url: url,
            ...(shopId !== undefined && {UM_Key_ShopID: shopId}),
            Um_Key_GoodsID: goodsId,
            Um_Key_UserID: String(getCommonData().user.id ?? ''),
          },
        })
        // This has to come after the read above, or the page would be its own source. It doesn't
        // wait for the event to be sent.
        await storage.set(PREVIOUS, JSON.stringify({name: pageName, url}))
      })()
    }, [pageName, routeName, url, goodsId, shopId]),
  )
}

export function usePageViewTracking(pageName: string) {
  const {shopId, shopItemId} = (useCurrentRoute().params ?? {}) as Record<string, string | number | undefined>
  useScreenFocusEffect(useCallback(() => analyticsSession.updateSceneId(), []))
  useVisitReports(pageName, String(shopItemId ?? ''), shopId ?? '')
  useEffect(() => analyticsSession.clearElement, [])
}
