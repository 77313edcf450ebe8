/*
 * Loads what is to be charged for an order, collects a batch and a trace code for each piece, and
 * sends the review. Review loads the data, and ReviewForm holds the entries, which the cards
 * change through one shared callback. A submit first asks for the newest goods and stops if they
 * differ from those on the page. Then it looks for the first fault, and only without one does it
 * send the review. A refusal with a message marks the codes it names and leaves the form open.
 */
import {useCallback} from 'react'
import {getPartReview, getPartReviewInfo} from '@/api/order-management/goods'
import type {CheckedPiece, ReviewInfo, Thing} from '@/api/order-management/goods'
import type {Id} from '@/api/types'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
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
import type {Goods} from './rules'
import {useGoods} from './use-goods'

interface Props {
  orderId: Id<'order' | 'parcel'>
  place: DeskPlace
  found: OrderFromDesk
}

/** Staff enter the batch number and the trace code of each piece before they hand the goods over. */
export function Review({orderId, place, found}: Props) {
  // The form gets the `refetch` of this same answer as `reload`, so a reload also renews the
  // `info` it is given.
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
  // useGoods reads the things only on the first render. A later `info` does not change `goods`, so
  // the submit below has to set them itself.
  const [goods, setGoods] = useGoods(orderId, info.thingsToCharge ?? [])
  // GoodsReview is memoized, so this function must stay the same between renders. Otherwise each
  // typed character would render the cards of all kinds again.
  const change = useCallback(
    ({posCode}: Thing, index: number, changed: Partial<CheckedPiece>) => {
      // The change is merged into the piece, so a new code leaves the batch as it was, and the
      // reverse.
      const changeOne = (piece: CheckedPiece, at: number) => (at === index ? {...piece, ...changed} : piece)
      const changeIn = ({thing, pieces}: Goods) => ({thing, pieces: pieces.map(changeOne)})
      // Other kinds keep their objects, and so their cards get the same `thing` and `pieces` as
      // before.
      setGoods((now) => now.map((one) => (one.thing.posCode === posCode ? changeIn(one) : one)))
    },
    [setGoods],
  )

  const [submit, isBusy, isStillShown] = useSendOnce(async () => {
    const record = found?.data
    const operation = {code: 'ORDER_REVIEW', record, place}
    // Since the page has opened, a colleague may have refunded some of the goods, which must stay in the store, or may
    // have pressed 规则调整, after which goods need no trace code.
    const ask = async () => (await getPartReviewInfo({fulfilmentOrderCode: orderId})) ?? {}
    // A null answer has become `{}` in `ask`, so it counts as an order with nothing to charge and
    // not as the falsy result that ends the form below.
    const newest = await sendOperation(operation, ask)
    if (!newest) return leave()
    const newGoods = groupThings(newest.thingsToCharge ?? [])
    // Both the number of pieces and `dealQty` are compared, per `posCode`. New kinds count as
    // changed too.
    const changed = changedSince(goods, newGoods)
    if (changed.length) await reload()
    setGoods((now) => keepEntered(now, newGoods)) // Staff may have entered more while they waited.
    if (changed.length) return explain('orderManagement.review.changed', changed.join('\n'))
    // `goods` is what this callback saw when it was made, while `now` above is the latest state.
    // The check and the request below both use `checked`, so what is sent is exactly what was
    // checked.
    const checked = keepEntered(goods, newGoods)
    const fault = findFault(checked)
    if (fault) return tellStaff(fault.text, record, {row: fault.row, other: fault.other})
    const review = async () => (await getPartReview(reviewOf(newest, checked))) ?? {}
    const answer = await sendOperation(operation, review)
    if (!answer) return leave()
    const {isSuccess, errorMsg} = answer
    if (isSuccess) {
      tellStaff('orderManagement.review.done', record)
      await leave()
    } else if (errorMsg) {
      // The marks of all pieces are set anew from this message, so a mark from an earlier attempt
      // goes if its code is no longer named.
      setGoods((now) => markSold(now, errorMsg))
      await explain('orderManagement.review.soldTitle', errorMsg)
    } else tellStaff('trade.afterSales.sfdoortodoor.submitFailed', record)
  })

  async function leave() {
    // Staff may have moved on to another page during the wait, and going back would then close the
    // wrong one.
    if (await isStillShown(2000)) NavigationService.goBack()
  }

  async function explain(title: MessageId, remark: string) {
    // Without the page there is no dialog: staff are told the title, and the remark is dropped.
    if (!(await isStillShown())) return tellStaff(title, found?.data)
    Modal.alert({title: t(title), remark, maskClosable: true, actions: [{confirm: true, onPress: (close) => close()}]})
  }

  return (
    <>
      <Sections>
        <OrderSection order={found} />
        {goods.map((one) => (
          <GoodsReview key={one.thing.posCode} {...one} allotOrderId={info.allotOrderId} onChange={change} />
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
