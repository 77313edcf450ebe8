import {useState} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {getPartRefund, partRefund} from '@/api/order-management/goods'
import type {RefundLine} from '@/api/order-management/goods'
import type {OrderOrParcel} from '@/api/order-management/orders'
import {ClaimedQuantity} from '@/components/after-sales/claimed-quantity'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import type {DeskPlace, OrderFromDesk} from '@/pages/order-management/shared/find-order'
import {OrderSection} from '@/pages/order-management/shared/order-section'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import {sendOperation} from '@/pages/order-management/shared/send-operation'
import {sendAbout, tellStaff} from '@/pages/order-management/shared/tell-staff'
import {findIfLost} from '@/services/failures'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatPrice} from '@/utils/price'
import {GoodsCard} from '../goods-card'
import {WithGoods} from '../with-goods'
import {chosenOf, linesOf, mostOf, refundOf, startOf, worthOf} from './request'
import type {Quantities, Way} from './request'
import {WaySheet} from './way-sheet'

interface Props {
  order: OrderOrParcel
  place: DeskPlace
  isSent: boolean
  found: OrderFromDesk
}

export function PartRefund({order, place, isSent, found}: Props) {
  const answer = useAnswer(getPartRefund, order, {once: true})
  return (
    <WithGoods order={found} answer={answer} hasGoods={(data) => linesOf(order, data).length > 0}>
      {(data) => (
        <RefundForm
          {...{order, place, isSent, found}}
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
  start: Quantities
  reload: () => Promise<unknown>
}

const leftOf = (lines: RefundLine[]) => lines.map((line) => [line.id, mostOf(line)])

function RefundForm({order, place, isSent, found, lines, start, reload}: FormProps) {
  const [quantities, setQuantities] = useState(start)
  const [isAsking, setAsking] = useState(false)
  const hasChanged = async () => {
    const now = await sendAbout(found?.data, () => getPartRefund(order))
    return !isEqual(leftOf(linesOf(order, now)), leftOf(lines))
  }
  const [refund, isBusy, isStillShown] = useSendOnce(async (way: Way) => {
    const record = found?.data
    const send = async () => {
      await sendAbout(record, () => partRefund(refundOf(order, lines, quantities, way)))
      return false
    }
    const sendIfSame = async () => (await hasChanged()) || findIfLost(send(), hasChanged)
    const isOutdated = await sendOperation({code: 'PART_REFUND', record, place}, sendIfSame)
    // A colleague has refunded some of the goods, or only the answer to this refund was lost. So the staff see what is
    // left.
    if (isOutdated) {
      setQuantities({})
      tellStaff('orderManagement.refund.changed', record)
      return reload()
    }
    if (isOutdated === false) tellStaff('trade.afterSales.submitted', record)
    if (await isStillShown(2000)) NavigationService.goBack()
  })

  function ask() {
    if (Object.values(quantities).some(Boolean)) setAsking(true)
    else Toast.info(t('trade.asApply.chooseItemsFirst'))
  }

  const most = worthOf(lines, quantities)
  return (
    <>
      <Sections>
        <OrderSection order={found} hidesGoods />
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
      <BottomBar summary={most >= 0 && t('orderManagement.refund.most', {amount: formatPrice({price: most})})}>
        <BarButton loading={isBusy} onPress={ask}>
          {t('trade.asApply.submit')}
        </BarButton>
      </BottomBar>
      <WaySheet
        about={found?.data && recordNameOf(found.data, chosenOf(lines, quantities))}
        visible={isAsking}
        isSent={isSent}
        onClose={() => setAsking(false)}
        onSubmit={(way) => {
          setAsking(false)
          void refund(way)
        }}
      />
    </>
  )
}
