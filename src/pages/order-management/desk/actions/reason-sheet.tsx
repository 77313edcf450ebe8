/*
 * Shows a bottom sheet with reasons and sends the chosen one. The kind of the record decides
 * everything else: an after-sale record means refusing returned goods, an order or parcel means
 * cancelling. That decides the reasons to load, the texts, the operation code and the request. The
 * request goes through the `change` that came with the question, and the sheet closes after it has
 * succeeded.
 */
import {useState} from 'react'
import {cancelOrder, getReasonList, refuseReceiveGoods} from '@/api/order-management/orders'
import type {Reason, ReasonQuery} from '@/api/order-management/orders'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {Choices} from '@/components/common/choices'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import type {DeskAfterSale, DeskOrder, DeskParcel} from '@/pages/order-management/shared/search-desk'
import {t} from '@/services/intl'
import {styles} from './style'
import type {Change} from './types'

/**
 * The keys are also part of message ids, such as `orderManagement.cancel.done`, so a renamed key
 * needs renamed messages.
 */
const queries: Record<'cancel' | 'refuseGoods', Omit<ReasonQuery, 'channelId'>> = {
  cancel: {reasonConfigTypeDict: 'CANCEL_FULFILMENT'},
  refuseGoods: {reasonConfigTypeDict: 'REJECT_REVERSE', reverseReasonConfigTypeDict: 'REJECT_QC'},
}

export interface ReasonQuestion {
  order: DeskOrder | DeskParcel | DeskAfterSale
  /**
   * Comes from the card that asked. So a success marks that card as outdated and reloads the desk,
   * though the sheet stands outside the card.
   */
  change: Change
}

interface Props extends ReasonQuestion {
  visible: boolean
  onClose: () => void
}

/** Asks why an order is cancelled, or why returned goods are refused. The reasons depend on the order's channel. */
export function ReasonSheet({change, order, ...frame}: Props) {
  const refusal = order.kind === 'after-sale' ? 'refuseGoods' : 'cancel'
  // The empty object covers an after-sale record without a sale order: the channel is then
  // undefined instead of an error.
  const {channel} = order.kind === 'after-sale' ? (order.initiateSaleOrder ?? {}) : order
  const reasons = useAnswer(getReasonList, {channelId: channel?.id, ...queries[refusal]}, {once: true})
  // Keeps the whole reason, not just its id, because the request also needs its text, and a
  // cancellation its code.
  const [chosen, choose] = useState<Reason>()
  const {onClose} = frame

  const operation = refusal === 'cancel' ? 'CANCEL_FULFILMENT' : 'REFUSE_RECEIVE_GOODS'
  const [submit, isBusy] = useSendOnce(async () => {
    // Without a choice nothing is sent, and the sheet stays open.
    if (!chosen) return Toast.info(t(`orderManagement.${refusal}.reasonMissing`))
    const {id, reason, reasonCode} = chosen
    const given = {reasonConfigDetailId: id, reasonContent: reason}
    const send = () => {
      if (order.kind === 'after-sale') return refuseReceiveGoods({...given, reverseApplyOrderId: order.id})
      // A parcel and an order are cancelled by the same request, but under different id fields.
      const named = order.kind === 'parcel' ? {allotOrderId: order.id} : {fulfilmentOrderId: order.id}
      return cancelOrder({...given, reasonCode, ...named})
    }
    // If this fails, `onClose` isn't reached: the sheet stays open with its choice, and the staff
    // can submit again.
    await change(operation, send, `orderManagement.${refusal}.done`)
    onClose()
  })

  const action = refusal === 'cancel' ? 'trade.order.CancelOrder' : 'orderManagement.action.refuseGoods'
  const title = t(`orderManagement.${refusal}.reason`)
  return (
    <BottomSheet
      {...frame}
      title={title}
      about={recordNameOf(order)}
      style={styles.reasons}
      footerProps={{btnText: t(action), loading: isBusy, onPress: submit}}
    >
      <Answered answer={reasons} isEmpty={({data}) => !data?.length} size="small">
        {({data}) => (
          <Choices
            question={title}
            choices={data!.map(({id, reason}) => ({value: id, label: reason}))}
            chosen={chosen?.id}
            onChoose={(id) => choose(data!.find((reason) => reason.id === id))}
          />
        )}
      </Answered>
    </BottomSheet>
  )
}
