/*
 * Lists the coupons on offer from the current merchant, and lets the user receive them singly or
 * all at once. `usePagination` holds the rows from `getOffers`, `runningOf` picks the offers among
 * them, and `useReceived` adds those received here, so they stay in view after a refresh no longer
 * brings them. Both ways of receiving end in a refresh, at once after the batch and delayed after
 * a single coupon.
 */
import {useCallback, useMemo} from 'react'
import {delay} from 'es-toolkit/promise/delay'
import {untilAnswered} from '@/api/changes'
import {postNewApiCouponWebCouponPagingAvailableCoupon} from '@/api/coupon'
import type {MemberCoupon, OfferQuery} from '@/api/coupon'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {PageContainer} from '@/components/common/page-container'
import {PATIENCE_MS, SETTLING_MS, flattenOffers, receiveAllOffers, runningOf} from '@/components/coupon/offers'
import {useReceived} from '@/components/coupon/received'
import {asOfNow} from '@/hooks/as-of-now'
import {usePagination} from '@/hooks/use-pagination'
import {useSendOnce} from '@/hooks/use-send-once'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Toast} from '@/kit/toast'
import {Coupons} from '@/pages/coupon/shared/coupons'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'

/**
 * The wait ends after `PATIENCE_MS` at the latest, so a receipt that never gets an answer can't
 * hold up the list for good.
 */
async function getOffers(query: OfferQuery) {
  const ask = asOfNow(postNewApiCouponWebCouponPagingAvailableCoupon)
  // Coupons that are still being received would be offered once more.
  await Promise.race([untilAnswered('coupons'), delay(PATIENCE_MS)])
  const answer = await ask(query)
  // The backend may answer with a bare array, which carries no total.
  return {data: flattenOffers(answer), total: Array.isArray(answer) ? undefined : answer?.total}
}

export default function CouponCenter() {
  const {merchantId} = useCommonData().merchantInfo
  const list = usePagination({
    getData: getOffers,
    initArgs: {merchantId},
    refreshOnReturn: true, // The shopper may have signed in on another page, or received a coupon there.
  })
  const {rows, refresh} = list
  // Runs while rendering. Once the reload has put the new id into `list.args`, the two are equal
  // and it doesn't repeat.
  if (merchantId !== list.args.merchantId) list.reload({merchantId})
  const offers = useMemo(() => runningOf(rows), [rows])
  const [shown, keep] = useReceived(offers)

  const onReceived = useCallback(
    (offer: MemberCoupon) => {
      // The coupon is kept before the refresh is scheduled, since the new rows may lack it.
      keep(offer)
      setTimeout(refresh, SETTLING_MS)
    },
    [keep, refresh],
  )
  const [receiveAll, isBusy] = useSendOnce(async () => {
    const {refused} = await receiveAllOffers(rows)
    if (refused) Toast.info(t('member.coupon.receiveAllFailed'))
    else Toast.success(t('member.coupon.receivedAll'))
    // Needed after a partial refusal too, as some of the coupons have then been received.
    refresh()
    await delay(DOUBLE_TAP_MS) // After a double tap the message comes only once.
  })

  // Counts what can still be received. Kept coupons alone don't fill the list, so it shows as
  // empty once no offer is left.
  const hasOffers = offers.length > 0
  return (
    <PageContainer title={t('member.coupon.center')}>
      <Coupons isOffer list={{...list, rows: hasOffers ? shown : []}} onReceived={onReceived} />
      <BottomBar>
        <BarButton disabled={!hasOffers || list.isOutdated} loading={isBusy} onPress={receiveAll}>
          {t('member.coupon.receiveAll')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
