import {useRef, useState} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {Animated} from 'react-native'
import {mayBeDone} from '@/api/request'
import {postApiTradeReverseBuyerApply} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {coldChainReject} from '@/api/trade/cold-chain'
import type {BoughtSku} from '@/api/trade/order'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {InfoRow} from '@/components/common/info-row'
import {Section, Sections} from '@/components/common/section'
import {TextAndPictures} from '@/components/evaluation/text-and-pictures'
import type {Description} from '@/components/evaluation/text-and-pictures'
import {APPLY_TYPE} from '@/constants/after-sales'
import {moveMoneyOnce} from '@/hooks/move-money-once'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {useFade} from '@/kit/use-fade'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatPrice} from '@/utils/price'
import {AmountField} from './amount-field'
import {LineCard} from './line-card'
import {describeClaim, findClaim} from './made-claim'
import {ReasonRow} from './reason-row'
import {applyRequestOf, faultOf, isApplyType} from './request'
import {lineIdOf} from './use-application'
import type {Application, Quantities, useApplication} from './use-application'

interface Props extends Omit<ReturnType<typeof useApplication>, 'application' | 'ask'> {
  application: Application
  orderId: number
  lineIds: number[]
  type: string | undefined
  asStatus: number | undefined
}

const REFUSED_WHOLE = 1
const REFUSED_IN_PART = 2
const SENT_BACK = ['SALE_RETURN', 'SALE_EXCHANGE']

const COLD_REFUSALS = [REFUSED_WHOLE, REFUSED_IN_PART, 3]

export function ApplicationForm({application, orderId, lineIds, asStatus = 0, ...props}: Props) {
  const {order, reasons, mostRefund} = application
  const type = props.type ?? order.reverseTradeOrderType
  const isExchange = type === 'SALE_EXCHANGE'
  const isEmpty = !Object.values(props.quantities).some(Boolean)
  const most = isEmpty ? 0 : mostRefund

  const [reason, setReason] = useState<string>()
  const [description, setDescription] = useState<Description>({text: '', images: []})
  const [arePicturesPending, setPicturesPending] = useState(false)
  const [exchanges, setExchanges] = useState<Record<number, BoughtSku>>({})
  /** A typed amount counts only for these quantities. After a change, the field shows the largest refund again. */
  const [typed, setTyped] = useState<{amount: string; quantities: Quantities}>()
  const amount = typed?.quantities === props.quantities ? typed.amount : undefined

  const opacity = useFade(props.isAsking) // The buyer can type an amount even while the backend calculates.

  /** What the buyer sees of an answer: the money, and what goes back to gift cards. */
  const refundsIn = (answer: Application) => [amount ?? answer.mostRefund, answer.order.refundCardDiscountAmount || 0]

  const claimed = useRef<ReverseTradeOrder | true>(undefined)
  const [submit, isSending, isStillShown] = useSendOnce(async () => {
    if (isEmpty) return Toast.info(t('trade.asApply.chooseItemsFirst'))
    if (!reason || !reasons.includes(reason)) return Toast.info(t('trade.asApply.reasonsForSelecting'))
    if (!isExchange && amount === '') return Toast.info(t('trade.asApply.specifiedAmount'))
    if (!isApplyType(type)) return Toast.info(t('trade.asApply.asFail'))
    if (arePicturesPending) return Toast.info(t('common.inputImage.pending'))
    const latest = await props.getLatest()
    const send = async () => {
      if (!latest) return
      const fault = !isExchange && faultOf(amount ?? '', latest.mostRefund)
      if (fault) return void Toast.info(t(fault))
      if (!isExchange && !isEqual(refundsIn(latest), refundsIn(application))) {
        if (await isStillShown()) Toast.info(t('trade.asApply.amountChanged')) // The page shows the new amounts now.
        return
      }
      const refund = isExchange ? undefined : (amount ?? latest.mostRefund)
      await postApiTradeReverseBuyerApply(
        applyRequestOf(latest, {orderId, type, reason, description, amount: refund, exchanges}),
      )
      return true
    }
    // If the last claim has arrived although its answer was lost, nothing more is claimed, even if the form has changed
    // since.
    const errand = `claim ${lineIds.join()}`
    const answer = (claimed.current ??= await moveMoneyOnce(errand, latest?.order.id, send, findClaim))
    if (answer === undefined) return
    if (answer !== true) Toast.success(t('trade.asApply.arrived', {claim: describeClaim(answer)}))
    if (COLD_REFUSALS.includes(asStatus)) {
      // The claim is valid without this request. If it is refused, its message shows over the next page. If the answer is
      // lost or is the status 500, the next press sends only this request again.
      await coldChainReject({tradeOrderId: orderId, rejectType: String(asStatus)}).catch((error: unknown) => {
        if (mayBeDone(error)) throw error
      })
    }
    if (await isStillShown()) {
      NavigationService.replace('AfterSales')
      NavigationService.closeBelow('SelectASItem', 'ReceiptFrom') // There the goods were chosen or refused.
    } else if (answer === true) Toast.success(t('trade.afterSales.submitted'))
  })

  return (
    <>
      <Sections>
        {props.lines.map((line) => {
          const id = lineIdOf(line)
          return (
            <LineCard
              key={id}
              orderId={orderId}
              line={line}
              quantity={props.quantities[id] ?? 0}
              onQuantity={order.medicalInsuranceOrder ? undefined : (quantity) => props.changeQuantity(id, quantity)}
              isFixed={asStatus === REFUSED_WHOLE}
              isOptional={asStatus === REFUSED_IN_PART}
              exchange={exchanges[id]}
              onExchange={isExchange ? (sku) => setExchanges({...exchanges, [id]: sku}) : undefined}
            />
          )
        })}
        <Section>
          {isApplyType(type) && <InfoRow label={t('trade.afterSales.type')} value={t(APPLY_TYPE[type])} />}
          <ReasonRow reasons={reasons} chosen={reason} onChoose={setReason} />
          {!isExchange && (
            <Animated.View style={{opacity}}>
              <AmountField
                amount={amount ?? most.toFixed(2)}
                most={most}
                onChange={(text) => setTyped({amount: text, quantities: props.quantities})}
              />
            </Animated.View>
          )}
          {!isExchange && !isEmpty && !!order.refundCardDiscountAmount && (
            <Animated.View style={{opacity}}>
              <InfoRow
                label={t('trade.order.refundToCards')}
                value={formatPrice({price: order.refundCardDiscountAmount})}
              />
            </Animated.View>
          )}
          {(type === 'SALE_REFUND' || type === 'SALE_RETURN') && (
            <InfoRow label={t('trade.asApply.refundMethod')} value={t('trade.asApply.onlyOriginalReturn')} />
          )}
        </Section>
        <Section>
          <TextAndPictures
            title={t('trade.asApply.description')}
            placeholder={t('trade.asApply.descriptionPlaceholder')}
            quality={0}
            value={description}
            onChange={setDescription}
            onPending={setPicturesPending}
          />
        </Section>
      </Sections>
      <BottomBar above={SENT_BACK.includes(type ?? '') && t('trade.asApply.bottomTips')}>
        <BarButton loading={isSending} onPress={submit}>
          {t('trade.asApply.submit')}
        </BarButton>
      </BottomBar>
    </>
  )
}
