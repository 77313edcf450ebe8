/*
 * Lets the staff approve or refuse an after-sale and sends their decision. The submit button first
 * checks that the decision is complete, then either sends it or, for an approval of delivered
 * goods, opens the freight sheet, whose answer goes through the same sending function. The bar and
 * the sheet therefore share one busy state. Once the operation is through, the page goes back.
 */
import {useState} from 'react'
import {agreeReverse, getReasonList, rejectReverse} from '@/api/order-management/orders'
import type {Reason} from '@/api/order-management/orders'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {OneOf} from '@/components/common/form-section/one-of'
import {Section, Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Spots} from '@/kit/keyboard-scroll-view/spots'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import type {DeskAfterSale} from '@/pages/order-management/shared/search-desk'
import {sendOperation} from '@/pages/order-management/shared/send-operation'
import {ORDER_TYPE} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {Claim} from './claim'
import {Decision} from './decision'
import {FreightSheet} from './freight-sheet'

interface Props {
  claim: DeskAfterSale
  place: DeskPlace
  channelId: number | undefined
}

const getReasons = async (channelId: number | undefined) => {
  const answer = await getReasonList({
    channelId,
    reasonConfigTypeDict: 'REJECT_REVERSE',
    reverseReasonConfigTypeDict: 'REJECT_AUDIT',
  })
  return answer?.data
}

export function AfterSaleAudit({claim, place, channelId}: Props) {
  const {id} = claim
  const {orderType} = place
  // Undefined means undecided and false means refused, so the code compares with both instead of
  // testing for a falsy value.
  const [isApproved, decide] = useState<boolean>()
  // Kept here and not in the list of reasons, so it survives a switch to approval and back. An
  // approval doesn't send it.
  const [reason, setReason] = useState<Reason>()
  const [asksForFreight, askForFreight] = useState(false)
  const reasons = useAnswer(getReasons, channelId, {once: true})
  const [spots] = useState(() => new Spots<'decision'>())
  // The question about the delivery fee comes up only for these two types; an approved PICK_UP
  // claim is sent with false at once.
  const wasDelivered = orderType === ORDER_TYPE.flash || orderType === ORDER_TYPE.express

  // The flag counts only for an approval; the request for a refusal leaves it out.
  const [send, isBusy, isStillShown] = useSendOnce(async (isRefundShipAmt: boolean) => {
    // Passed on as a function, so that `sendOperation` starts the request itself. The `!` on the
    // reason holds because `submit` lets no refusal through without one.
    const answer = () =>
      isApproved
        ? agreeReverse({reverseApplyOrderId: id, isRefundShipAmt})
        : rejectReverse({reverseApplyOrderId: id, reasonConfigDetailId: reason!.id, reasonContent: reason!.reason})
    const operation = {code: 'AUDIT_APPLY_REVERSE_ORDER', record: claim, place}
    await sendOperation(operation, answer, 'orderManagement.audit.agreed')
    // The staff may have left while the request ran, and going back then would close a different
    // page. If `sendOperation` throws, this line isn't reached.
    if (await isStillShown()) NavigationService.goBack()
  })

  function askFor(missing: MessageId) {
    spots.show('decision') // The reasons stand right below it.
    Toast.info(t(missing))
  }

  // The order matters: the result is asked for before the reason, and the sheet opens only for a
  // complete decision. An approved FLASH claim stops at the sheet, while a refused one with a
  // reason is sent directly.
  function submit() {
    if (isApproved === undefined) askFor('orderManagement.audit.chooseResult')
    else if (!isApproved && !reason) askFor('orderManagement.audit.chooseReason')
    else if (isApproved && wasDelivered) askForFreight(true)
    else void send(false)
  }

  return (
    <>
      <Sections ref={spots.scroller}>
        <Section title={t('orderManagement.audit.claim')}>
          <Claim claim={claim} />
        </Section>
        <Decision ref={spots.at('decision')} isApproved={isApproved} onDecide={decide} />
        {isApproved === false && (
          <Section title={t('prescription.action.refusal')}>
            <Answered answer={reasons} size="small" skeleton={<Skeleton fits />}>
              {(rows) => (
                <OneOf
                  isList
                  aria-label={t('prescription.action.refusal')}
                  options={rows.map((row) => ({label: row.reason, value: row.id}))}
                  value={reason?.id}
                  onChange={(chosen) => setReason(rows.find((row) => row.id === chosen))}
                />
              )}
            </Answered>
          </Section>
        )}
      </Sections>
      <BottomBar>
        <BarButton loading={isBusy} onPress={submit}>
          {t('member.comment.submit')}
        </BarButton>
      </BottomBar>
      <FreightSheet
        about={recordNameOf(claim)}
        visible={asksForFreight}
        isBusy={isBusy}
        onClose={() => askForFreight(false)}
        onSubmit={send}
      />
    </>
  )
}
