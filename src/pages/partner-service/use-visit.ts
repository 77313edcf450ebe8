import {useEffect, useEffectEvent, useState} from 'react'
import {postApiAggMemberInfo} from '@/api/member/profile'
import type {RouteName} from '@/constants/routes'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {links} from '@/platform/links'
import {storage} from '@/platform/storage'
import {markUnderWay} from '@/platform/under-way'
import {findMerchantAt, publishMerchant} from '@/services/area-merchant'
import {getCommonData, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService, useIsScreenShownDeferred} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {isNumOrNumString} from '@/utils/number'
import {services} from './services'

const RETURN_ROUTE_KEY = 'THIRD_PAGE_KEY'

const READING_MS = 2000

/**
 * Waits until the user's merchant is known, opens the service, and leads to `from` when the user returns. Returns true
 * while the service is still being opened.
 */
export function useVisit({thirdId = 0, from = ''}: Partial<RouteParams['IntegrateThirdHome']>) {
  const {merchantId} = useCommonData().merchantInfo
  const {location, loading} = useCommonPosition()
  const isStillShown = useStillShown()
  const isShown = useIsScreenShownDeferred()
  const [isBusy, setBusy] = useState(true)

  function leave() {
    NavigationService.goBack()
    if (from) NavigationService.navigate(from as RouteName)
  }

  /** Returns whether another app has opened. */
  async function open() {
    const known = () => getCommonData().merchantInfo.merchantId
    if (!isNumOrNumString(known())) await publishMerchant(findMerchantAt(location))
    const [service, merchantId] = [services[thirdId], known()]
    if (!service || !isNumOrNumString(merchantId)) {
      Toast.info(t('integrateThird.health.tips'))
      return false
    }
    if (service.isForMembers) await postApiAggMemberInfo({merchantId})
    const link = await service.findLink({thirdId, from})
    if (!(await isStillShown())) return false

    await storage.set(RETURN_ROUTE_KEY, from)
    try {
      await links.open(link ?? '')
      return true
    } catch {
      Toast.fail(t('integrateThird.notOpened'))
      return false
    }
  }

  const visit = useEffectEvent(async () => {
    // The mark lets the visit go on if the person has to sign in.
    const hasGone = await markUnderWay(open).catch(() => false) // The request layer has shown the message.
    setBusy(false)
    if (!hasGone && (await isStillShown(READING_MS))) leave()
  })
  const isReady = isNumOrNumString(merchantId) || !loading
  useEffect(() => {
    if (isReady) void visit()
  }, [isReady])

  const [comeBack] = useSendOnce(async () => {
    const isAway = (await storage.get(RETURN_ROUTE_KEY)) !== null
    if (isAway && (await isStillShown())) leave()
  })
  useEffect(() => links.onReturn(comeBack), [comeBack])
  // The user may return by a link that opens another page. This page leaves once that one is closed.
  useEffect(() => (isShown ? undefined : () => void comeBack()), [isShown, comeBack])

  useEffect(() => () => void storage.remove(RETURN_ROUTE_KEY), [])

  return isBusy
}
