/*
 * Loads one order and lays out everything about it, from its progress down to its invoice. The
 * sections take the same order object and many hide themselves when they have nothing to show, so
 * this page mostly fixes their sequence. Sections and buttons that change the order call one
 * shared refresh, which loads it again and thereby updates them all. The buttons and customer
 * service stay outside the sections, in the bottom bar and the header.
 */
import {useState} from 'react'
import type {TradeOrder} from '@/api/trade/order'
import {Answered} from '@/components/common/answered'
import {BottomBar} from '@/components/common/bottom-bar'
import {HeaderButton} from '@/components/common/header/header-button'
import {InfoRow} from '@/components/common/info-row'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {OrderActions} from '@/components/order/actions'
import {offersOf} from '@/components/order/actions/operations'
import {OrderItem} from '@/components/order/card'
import {useAskAgain} from '@/hooks/use-ask-again'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {Loading} from '@/kit/loading'
import {DeliveryAddress} from '@/pages/order/shared/sections/delivery-address'
import {Store} from '@/pages/order/shared/sections/store'
import {useOrder} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {isCancelledOrder} from '@/utils/order-status'
import {isVirtualOrder} from '@/utils/product'
import {askService} from './ask-service'
import {Banner} from './banner'
import {Collection} from './collection'
import {GroupStrip} from './group-strip'
import {Invoice} from './invoice'
import {kindOf, timeToPayOf} from './kind'
import {Payment} from './payment'
import {PresalePayment} from './payment/presale'
import {PresaleStages, PresaleSteps, ShippingTime} from './presale'
import {Refunds} from './refund'
import {RiderMap} from './rider-map'
import {StoreDelivery} from './store-delivery'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderDetail: {
      orderId: number
      archivedTime?: number
      /** Hides the buttons, as for orders from other platforms. */
      hiddenOperations?: boolean
    }
  }
}

/**
 * Stands in when the answer has no order id, and offers the way to the list of orders.
 */
const NoOrder = () => (
  <NoData
    kind="orders"
    actions={[{text: t('trade.payResult.lookOrder'), onPress: () => NavigationService.navigate('Orders')}]}
  />
)

export default function OrderDetail() {
  const {orderId, archivedTime, hiddenOperations} = useRouteParams<'OrderDetail'>({
    orderId: 'number',
    archivedTime: 'number',
    hiddenOperations: 'flag',
  })
  // Only the presence of the time counts here. A missing time and 0 both ask for an order that is
  // not archived.
  const answer = useOrder(orderId, !!archivedTime)
  const isStillShown = useStillShown()
  // The check is passed along because the lookup of the carrier may outlast the user's stay on
  // this page.
  const [ask, isAsking] = useSendOnce((found: TradeOrder) => askService(found, isStillShown))
  // This is a count because refreshes can overlap. Two of them take it from 0 to 1 to 2 and back,
  // and the loading message goes only when the last one has ended. A flag would be cleared by the
  // first.
  const [refreshes, setRefreshes] = useState(0)

  // The delay goes to the check, so the page may wait before it asks the backend again. The count
  // has already risen by then, and the message covers the wait as well.
  const refreshData = usePersistFn(async (delay?: number) => {
    setRefreshes((count) => count + 1)
    // If the user has left, nothing needs to be loaded: the page does that when they return.
    if (await isStillShown(delay)) await answer.refetch()
    // This also runs when the user has left and nothing was loaded, or the message would still be
    // there when they return.
    setRefreshes((count) => count - 1)
  })

  const order = answer.data
  // A negative time means that the deadline has passed while the order still counts as unpaid. The
  // condition turns false by itself once a later answer brings another state.
  useAskAgain(answer, !!order && timeToPayOf(order) < 0)

  // Customer service needs a loaded order with an id, so its button is missing until then. The
  // bottom bar is mounted only if at least one group of offers has an entry: groups that are all
  // empty flatten to length 0, and no empty bar is left on the screen.
  return (
    <PageContainer
      title={t('trade.order.orderDetails')}
      rightContent={
        order?.id && (
          <HeaderButton icon="customer-service" label={t('customer.service.title')} onPress={() => ask(order)} />
        )
      }
    >
      <Loading toast visible={isAsking || refreshes > 0} text={t('trade.order.loading')} />
      <Answered answer={answer} isEmpty={({id}) => !id} empty={<NoOrder />} skeleton={<Skeleton kind="detail" />}>
        {(found) => (
          <>
            <OrderSections order={found} isOfOtherPlatform={hiddenOperations} refreshData={refreshData} />
            {!hiddenOperations && Object.values(offersOf(found, 'detail')).flat().length > 0 && (
              <BottomBar>
                <OrderActions order={found} source="detail" refreshData={refreshData} />
              </BottomBar>
            )}
          </>
        )}
      </Answered>
    </PageContainer>
  )
}

interface Props {
  order: TradeOrder
  isOfOtherPlatform: boolean | undefined
  refreshData: (delay?: number) => unknown
}

/**
 * The map and the store's delivery card replace the banner while a nearby store packs or delivers
 * the order, so the progress is told only once. Refunds need a payment to give back: an order
 * cancelled before it was paid has no paidTime and skips that section.
 */
function OrderSections({order, isOfOtherPlatform, refreshData}: Props) {
  // These flags can hold together. A service collected at the store is both isPickUp and
  // isService, and the store is still shown once. With hasDeposit, the presale payment takes the
  // place of the ordinary one, so the amounts are never listed twice.
  const {isComing, isDelivered, isPickUp, isService, hasDeposit} = kindOf(order)
  return (
    <Sections>
      {isComing ? (
        <>
          <RiderMap order={order} refresh={refreshData} />
          <StoreDelivery order={order} />
        </>
      ) : (
        <Banner order={order} refreshData={refreshData} />
      )}
      {isCancelledOrder(order.displayStatus) && !!order.timeline?.paidTime && <Refunds order={order} />}
      {isDelivered && <DeliveryAddress address={order.receiveAddress} />}
      {(isPickUp || isService) && <Store shop={order.shop} />}
      <PresaleSteps order={order} />
      <Collection order={order} />
      <GroupStrip order={order} />
      <OrderItem order={order} source="detail" isOfOtherPlatform={isOfOtherPlatform} refreshData={refreshData} />
      <PresaleStages order={order} />
      {!isVirtualOrder(order.bizCode) && (
        <Section>
          <InfoRow label={t('trade.order.buyerMessage')} value={order.buyerNote || t('trade.order.none')} />
        </Section>
      )}
      {hasDeposit ? <PresalePayment order={order} /> : <Payment order={order} />}
      <ShippingTime order={order} />
      <Invoice invoice={order.invoice} />
    </Sections>
  )
}
