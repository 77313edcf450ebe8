import {useCallback, useState} from 'react'
import {getPartReview, getPartReviewInfo} from '@/api/order-management/goods'
import type {CheckedPiece, ReviewInfo} from '@/api/order-management/goods'
import type {Id} from '@/api/types'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import type {DeskPlace, OrderFromDesk} from '@/pages/order-management/shared/find-order'
import {OrderSection} from '@/pages/order-management/shared/order-section'
import {tellChanged, tellStaff} from '@/pages/order-management/shared/tell-staff'
import {useOfferedOnce} from '@/pages/order-management/shared/use-offered-once'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {WithGoods} from '../with-goods'
import {GoodsReview} from './goods-review'
import {findFault, groupThings, markSold, reviewOf} from './rules'

interface Props {
  orderId: Id<'order' | 'parcel'>
  place: DeskPlace
  found: OrderFromDesk
}

/** Staff enter the batch number and the trace code of each piece before they hand the goods over. */
export function Review({orderId, place, found}: Props) {
  const answer = useAnswer(getPartReviewInfo, {fulfilmentOrderCode: orderId}, {once: true})
  return (
    <WithGoods order={found} answer={answer} hasGoods={({thingsToCharge}) => !!thingsToCharge?.length}>
      {(info) => <ReviewForm {...{place, found, info}} />}
    </WithGoods>
  )
}

function ReviewForm({place, found, info}: Omit<Props, 'orderId'> & {info: ReviewInfo}) {
  const [goods, setGoods] = useState(() => groupThings(info.thingsToCharge ?? []))
  const change = useCallback((place: number, index: number, changed: Partial<CheckedPiece>) => {
    const changeOne = (piece: CheckedPiece, at: number) => (at === index ? {...piece, ...changed} : piece)
    setGoods((now) => now.map((one, at) => (at === place ? {...one, pieces: one.pieces.map(changeOne)} : one)))
  }, [])

  const reviewOnce = useOfferedOnce(found?.data, place)
  const [submit, isBusy, isStillShown] = useSendOnce(async () => {
    const fault = findFault(goods)
    if (fault) return Toast.info(t(fault.text, {row: fault.row, other: fault.other ?? 0}))
    const answer = await reviewOnce('ORDER_REVIEW', () => getPartReview(reviewOf(info, goods)))
    if (answer === true || (answer?.isSuccess ?? !answer?.errorMsg)) {
      if (answer === true) tellChanged(found!.data!)
      else tellStaff('orderManagement.review.done', found?.data)
      if (await isStillShown(2000)) NavigationService.goBack()
      return
    }
    const message = answer?.errorMsg
    if (!message) return Toast.fail(t('trade.afterSales.sfdoortodoor.submitFailed'))
    setGoods((now) => markSold(now, message))
    if (!(await isStillShown())) return void tellStaff('orderManagement.review.soldTitle', found?.data)
    Modal.alert({
      title: t('orderManagement.review.soldTitle'),
      remark: message,
      maskClosable: true,
      actions: [{confirm: true, onPress: (close) => close()}],
    })
  })

  return (
    <>
      <Sections>
        <OrderSection order={found} hidesGoods />
        {goods.map(({thing, pieces}, place) => (
          <GoodsReview key={place} {...{thing, pieces, place}} allotOrderId={info.allotOrderId} onChange={change} />
        ))}
      </Sections>
      <BottomBar>
        <BarButton loading={isBusy} onPress={submit}>
          {t('trade.asApply.submit')}
        </BarButton>
      </BottomBar>
    </>
  )
}
