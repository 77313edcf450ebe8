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
import type {MessageId} from '@/locales/zh-cn'
import type {DeskPlace, OrderFromDesk} from '@/pages/order-management/shared/find-order'
import {OrderSection} from '@/pages/order-management/shared/order-section'
import {sendOperation} from '@/pages/order-management/shared/send-operation'
import {tellStaff} from '@/pages/order-management/shared/tell-staff'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {WithGoods} from '../with-goods'
import {GoodsReview} from './goods-review'
import {changedSince, findFault, groupThings, keepEntered, markSold, reviewOf} from './rules'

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
      {(info) => <ReviewForm {...{orderId, place, found, info}} reload={answer.refetch} />}
    </WithGoods>
  )
}

interface FormProps extends Props {
  info: ReviewInfo
  reload: () => Promise<ReviewInfo | null | undefined>
}

function ReviewForm({orderId, place, found, info, reload}: FormProps) {
  const [goods, setGoods] = useState(() => groupThings(info.thingsToCharge ?? []))
  const change = useCallback((place: number, index: number, changed: Partial<CheckedPiece>) => {
    const changeOne = (piece: CheckedPiece, at: number) => (at === index ? {...piece, ...changed} : piece)
    setGoods((now) => now.map((one, at) => (at === place ? {...one, pieces: one.pieces.map(changeOne)} : one)))
  }, [])

  const [submit, isBusy, isStillShown] = useSendOnce(async () => {
    const record = found?.data
    const operation = {code: 'ORDER_REVIEW', record, place}
    // A colleague may have refunded some of the goods since the page has opened. They must stay in the store.
    const ask = async () => (await getPartReviewInfo({fulfilmentOrderCode: orderId})) ?? {}
    const newest = await sendOperation(operation, ask)
    if (!newest) return leave()
    const newGoods = groupThings(newest.thingsToCharge ?? [])
    const changed = changedSince(goods, newGoods)
    if (changed.length) {
      await reload()
      setGoods((now) => keepEntered(now, newGoods))
      return explain('orderManagement.review.changed', changed.join('\n'))
    }
    const fault = findFault(goods)
    if (fault) return Toast.info(t(fault.text, {row: fault.row, other: fault.other ?? 0}))
    const review = async () => (await getPartReview(reviewOf(newest, goods))) ?? {}
    const answer = await sendOperation(operation, review)
    if (!answer) return leave()
    const {isSuccess, errorMsg} = answer
    if (isSuccess) {
      tellStaff('orderManagement.review.done', record)
      await leave()
    } else if (errorMsg) {
      setGoods((now) => markSold(now, errorMsg))
      await explain('orderManagement.review.soldTitle', errorMsg)
    } else tellStaff('trade.afterSales.sfdoortodoor.submitFailed', record)
  })

  async function leave() {
    if (await isStillShown(2000)) NavigationService.goBack()
  }

  async function explain(title: MessageId, remark: string) {
    if (!(await isStillShown())) return tellStaff(title, found?.data)
    Modal.alert({title: t(title), remark, maskClosable: true, actions: [{confirm: true, onPress: (close) => close()}]})
  }

  return (
    <>
      <Sections>
        <OrderSection order={found} hidesGoods />
        {goods.map(({thing, pieces}, place) => (
          <GoodsReview
            key={thing.posCode}
            {...{thing, pieces, place}}
            allotOrderId={info.allotOrderId}
            onChange={change}
          />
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
