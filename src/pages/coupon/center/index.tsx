import {useCallback, useMemo} from 'react'
import {delay} from 'es-toolkit/promise/delay'
import {postNewApiCouponWebCouponPagingAvailableCoupon} from '@/api/coupon'
import type {MemberCoupon, OfferQuery} from '@/api/coupon'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {PageContainer} from '@/components/common/page-container'
import {flattenOffers, pickUpAllCoupons, runningOf} from '@/components/coupon/offers'
import {useReceived} from '@/components/coupon/received'
import {usePagination} from '@/hooks/use-pagination'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Toast} from '@/kit/toast'
import {Coupons} from '@/pages/coupon/shared/coupons'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'

/** The backend needs a moment to see that a coupon has been received. */
const RELOAD_MS = 1000

async function getOffers(query: OfferQuery) {
  const answer = await postNewApiCouponWebCouponPagingAvailableCoupon(query)
  return {data: flattenOffers(answer), total: Array.isArray(answer) ? undefined : answer?.total}
}

/** All coupons that can be received, one by one or at once. */
export default function CouponCenter() {
  const list = usePagination({
    getData: getOffers,
    initArgs: {merchantId: getCommonData().merchantInfo?.merchantId},
    isOnShow: true, // the shopper may have signed in meanwhile, or received a coupon elsewhere
  })
  const {rows, reload} = list
  const offers = useMemo(() => runningOf(rows), [rows])
  const [shown, keep] = useReceived(offers)

  const onReceived = useCallback(
    (offer: MemberCoupon) => {
      keep(offer)
      setTimeout(reload, RELOAD_MS)
    },
    [keep, reload],
  )
  const [receiveAll, isBusy] = useSendOnce(async () => {
    try {
      const answer = await pickUpAllCoupons(rows)
      if (answer?.isSuccess) Toast.success(t('member.coupon.receivedAll'))
      else Toast.info(t('member.coupon.receiveAllFailed'))
    } finally {
      reload()
      await delay(DOUBLE_TAP_MS) // until the list has come, a second press would be told that it has failed
    }
  })

  const hasOffers = offers.length > 0
  return (
    <PageContainer title={t('member.coupon.center')}>
      <Coupons needReceive list={{...list, rows: hasOffers ? shown : []}} onRefresh={onReceived} />
      <BottomBar>
        <BarButton disabled={!hasOffers} loading={isBusy} onPress={receiveAll}>
          {t('member.coupon.receiveAll')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
