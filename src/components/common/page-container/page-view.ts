import {useCallback, useEffect} from 'react'
import {PERSONAL_PARAMS} from '@/constants/settings'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {storage} from '@/platform/storage'
import {SessionManage, trackEvent} from '@/services/analytics'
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

/** Some pages are opened with a login in their address, or with what is known of a patient. It is nobody else's business. */
export function withoutSecrets(url: string) {
  const [, page = '', query] = /^([^?]*)\??(.*)/.exec(url)!
  // An "/open/" link brings its whole query as one text, which is encoded once more here.
  const isLogin = (pair: string) => /^token=|^schemeQuery=(.*%(25)?26)?token%(25)?3D/.test(pair)
  const isPersonal = (pair: string) => PERSONAL_PARAMS.includes(pair.split('=')[0]!)
  const rest = query!.split('&').filter((pair) => pair && !isLogin(pair) && !isPersonal(pair))
  return rest.length ? `${page}?${rest.join('&')}` : page
}

/** Reports each visit to the screen under this name, and from which page it came. */
export function useVisitReports(pageName: string, goodsId: string, shopId?: string | number) {
  const {routeName, url: ownUrl} = useCurrentRoute()
  const url = withoutSecrets(ownUrl)
  useScreenFocusEffect(
    useCallback(() => {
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
        await storage.set(PREVIOUS, JSON.stringify({name: pageName, url}))
      })()
    }, [pageName, routeName, url, goodsId, shopId]),
  )
}

/** The visits that every page reports by itself, under its title. */
export function usePageViewTracking(pageName: string) {
  const {shopId, shopItemId} = (useCurrentRoute().params ?? {}) as Record<string, string | number | undefined>
  useScreenFocusEffect(useCallback(() => SessionManage.updateSceneId(), []))
  useVisitReports(pageName, String(shopItemId ?? ''), shopId ?? '')
  useEffect(() => SessionManage.clearElement, [])
}
