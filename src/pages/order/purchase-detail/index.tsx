/*
 * Shows one purchase made in a store. The record comes whole from the list of purchases as a route
 * parameter, so amount, points and order number are there at once. A request by chain and area
 * code then adds the store's position, phone number and type, which the directions and call
 * buttons use. Without a record the page is replaced by the list.
 */
import {View} from 'react-native'
import {postApiTradeConsumptionQueryChainInfo} from '@/api/trade/consumption'
import type {ConsumptionRecord} from '@/api/trade/consumption'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {callStore} from '@/components/shop/call-store'
import {showDirections} from '@/components/shop/show-directions'
import {SHOP_TYPE} from '@/constants/shop'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {StoreInvoice} from '@/pages/order/shared/store-invoice'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatPrice} from '@/utils/price'
import {Goods} from './goods'
import {styles} from './style'

/**
 * Merges this page's parameter into the app's shared route types. `sale` is optional because a
 * link can open the page without a usable record.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    /** The record that the list of purchases has loaded. */
    ConsumptionDetail: {sale?: ConsumptionRecord}
  }
}

/** Something that the user bought in a store rather than in the app. */
export default function PurchasePage() {
  // Only an object counts as a record here. A link that carries the sale as JSON text leaves
  // `sale` undefined, and the user gets the list.
  const {sale} = useRouteParams<'ConsumptionDetail'>({sale: 'object'})
  useLeaveEmptyPage(!sale, () => NavigationService.replace('ConsumptionList'))
  return <PageContainer title={t('trade.consumption.details')}>{sale && <Purchase sale={sale} />}</PageContainer>
}

/**
 * Kept apart from the page so that the store is requested only once there is a sale: hooks can't
 * run conditionally inside `PurchasePage`.
 */
function Purchase({sale}: {sale: ConsumptionRecord}) {
  const {orderSn, chainName, chainCode, areaCode, remarkName, realmoney} = sale
  // `store` is undefined until the answer arrives, and everything below has to cope with that. The
  // directions button, for one, is there from the start and goes away only if the answer says that
  // the shop is `b2c`.
  const {data: store} = useAnswer(
    postApiTradeConsumptionQueryChainInfo,
    {chainCode: chainCode ?? undefined, orgCode: areaCode ?? undefined},
    {once: true},
  )
  // The name comes from the purchase and the position from the store's answer, so a press before
  // that answer passes a name without coordinates.
  const place = {latitude: store?.location?.lat, longitude: store?.location?.lon, name: chainName ?? undefined}
  const amount = formatPrice({price: realmoney})
  return (
    <>
      <Sections>
        <GradientWrapper start={themes.$linearStart} end={themes.$linearEnd} style={styles.banner}>
          <Text style={styles.amount}>{amount}</Text>
          <Text style={styles.points}>{t('trade.consumption.points', {points: sale.changePoint ?? 0})}</Text>
        </GradientWrapper>
        <Section style={styles.overBanner}>
          <View style={styles.head}>
            <Text role="heading" numberOfLines={2} style={styles.store}>
              {chainName}
            </Text>
            {store?.shopType !== SHOP_TYPE.b2c && <Way onPress={() => showDirections(place)} />}
          </View>
          {!!orderSn && <Goods orderSn={orderSn} />}
          <InfoRow label={t('trade.order.actualPaid')} value={amount} valueStyle={styles.paid} />
        </Section>
        <Section>
          <InfoRow label={t('trade.consumption.source')} value={remarkName || t('trade.consumption.inStore')} />
        </Section>
        <StoreInvoice sale={sale} style={styles.invoice} />
      </Sections>
      <BottomBar summary={<Service />}>
        <BarButton type="secondary" onPress={() => callStore(store?.mobile)}>
          {t('shop.info.callStore')}
        </BarButton>
      </BottomBar>
    </>
  )
}

const Way = ({onPress}: {onPress: () => void}) => (
  <Touchable style={styles.way} onPress={onPress}>
    <Icon type="guide" size="xxs" color={themes.$primaryDeep} />
    <Text style={styles.wayText}>{t('item.store.directions')}</Text>
  </Touchable>
)

const Service = () => (
  <Touchable style={styles.service} onPress={() => NavigationService.navigate('CustomerService')}>
    <Icon type="customer-service" size="sm" color={themes.$colorIconBase} />
    <Text style={styles.serviceText}>{t('item.actionBar.service')}</Text>
  </Touchable>
)
