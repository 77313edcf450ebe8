/*
 * Lets staff choose how many pieces of each line to refund, then how, and sends the refund once.
 * `PartRefund` loads the lines and hands them to `RefundForm`, which owns the quantities. Its
 * button opens the sheet, and the sheet's answer goes through `refundOnce`, whose outcome decides
 * what happens: wait and keep the choice, clear it and load the goods again, or leave the page.
 */
import {useState} from 'react'
import {getPartRefund} from '@/api/order-management/goods'
import type {RefundLine} from '@/api/order-management/goods'
import type {OrderOrParcel} from '@/api/order-management/orders'
import {sendWith} from '@/api/request'
import {ClaimedQuantity} from '@/components/after-sales/claimed-quantity'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import type {OrderFromDesk} from '@/pages/order-management/shared/find-order'
import {OrderSection} from '@/pages/order-management/shared/order-section'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import {sendAbout, tellStaff} from '@/pages/order-management/shared/tell-staff'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {GoodsCard} from '../goods-card'
import {WithGoods} from '../with-goods'
import {refundOnce} from './refund-once'
import {chosenOf, linesOf, mostOf, startOf} from './request'
import type {Quantities, Way} from './request'
import {WaySheet} from './way-sheet'

interface Props {
  order: OrderOrParcel
  isSent: boolean
  found: OrderFromDesk
}

export function PartRefund({order, isSent, found}: Props) {
  const answer = useAnswer(getPartRefund, order, {once: true})
  return (
    <WithGoods order={found} answer={answer} hasGoods={(data) => linesOf(order, data).length > 0}>
      {(data) => (
        <RefundForm
          {...{order, isSent, found}}
          lines={linesOf(order, data)}
          start={startOf(order, data)}
          reload={answer.refetch}
        />
      )}
    </WithGoods>
  )
}

interface FormProps extends Props {
  lines: RefundLine[]
  /**
   * Seeds the state at mount only. A later `start` from a reload doesn't reach quantities that are
   * already in the form.
   */
  start: Quantities
  reload: () => Promise<unknown>
}

function RefundForm({order, isSent, found, lines, start, reload}: FormProps) {
  const [quantities, setQuantities] = useState(start)
  const [isAsking, setAsking] = useState(false)
  // `way` comes from the sheet, and lines and quantities from the form. The hook also returns
  // `isStillShown`, which the end of this function needs.
  const [refund, isBusy, isStillShown] = useSendOnce(async (way: Way) => {
    const record = found?.data
    const outcome = await sendAbout(record, () => refundOnce(order, {lines, quantities, ...way}))
    // Nobody knows yet whether the refund was made. The form and its quantities stay as they are,
    // so staff can press again later with the same choice.
    if (outcome === 'awaited') return tellStaff('common.request.awaited', record)
    // What remains are outcomes in which an earlier refund was, or may have been, made instead of
    // this one. The outcome's name is part of the message's key, so a new outcome needs a text of
    // its own.
    if (outcome !== 'made') {
      tellStaff(`orderManagement.refund.${outcome}`, record)
      // The old choice was made before staff knew of the other refund. Emptying it makes them
      // choose again from the reloaded goods, as `ifChosen` stops a press with nothing chosen.
      setQuantities({})
      return sendWith({quiet: true}, reload) // The message about a failure would hide this one.
    }
    tellStaff('trade.afterSales.submitted', record)
    // Gives staff two seconds to read the message. If they have left by themselves meanwhile,
    // going back once more would close the wrong page.
    if (await isStillShown(2000)) NavigationService.goBack()
  })

  // The sheet's button needs this too: a quantity that was emptied becomes 0 only when the sheet closes the keyboard.
  function ifChosen(goOn: () => void) {
    // Quantities of 0 count as nothing chosen: `{1: 0, 2: 0}` shows the notice, `{1: 0, 2: 3}`
    // goes on.
    if (Object.values(quantities).some(Boolean)) goOn()
    else Toast.info(t('trade.asApply.chooseItemsFirst'))
  }

  // A line whose maximum isn't whole, such as 1.5, is treated as weighed goods. The quantity is
  // set through an updater, so changes to two lines in quick succession don't overwrite each
  // other.
  return (
    <>
      <Sections>
        <OrderSection order={found} />
        {lines.map((line) => (
          <GoodsCard key={line.id} goods={line} quantity={mostOf(line)}>
            <ClaimedQuantity
              label={t('orderManagement.refund.quantity')}
              aria-label={line.itemName ?? line.thingName ?? ''}
              value={quantities[line.id] ?? 0}
              most={mostOf(line)}
              isWeighed={!Number.isInteger(mostOf(line))}
              onChange={(quantity) => setQuantities((now) => ({...now, [line.id]: quantity}))}
            />
          </GoodsCard>
        ))}
      </Sections>
      <BottomBar>
        <BarButton loading={isBusy} onPress={() => ifChosen(() => setAsking(true))}>
          {t('trade.asApply.submit')}
        </BarButton>
      </BottomBar>
      <WaySheet
        about={found?.data && recordNameOf(found.data, chosenOf(lines, quantities))}
        visible={isAsking}
        isSent={isSent}
        onClose={() => setAsking(false)}
        onSubmit={(way) => {
          // The sheet closes in either case, so the notice of `ifChosen` isn't shown with the
          // sheet still open.
          setAsking(false)
          ifChosen(() => void refund(way))
        }}
      />
    </>
  )
}
