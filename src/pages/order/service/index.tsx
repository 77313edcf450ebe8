/*
 * Shows the codes with which a user gets the services of an order in a store. The order is loaded
 * by its number, its vouchers are filtered and grouped by product, and each group shows its first
 * usable code. The backend counts the remaining visits only for the whole order, so a section
 * states a number only where one can be derived.
 */
import {groupBy} from 'es-toolkit/array/groupBy'
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {Answered} from '@/components/common/answered'
import {HeaderButton} from '@/components/common/header/header-button'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {useRouteParams} from '@/hooks/use-route-params'
import {KitBarcode} from '@/kit/barcode'
import {Text} from '@/kit/text'
import {Store} from '@/pages/order/shared/sections/store'
import {useOrder, vouchersOf} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {backendNow} from '@/utils/clock'
import {formatDate} from '@/utils/date'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ServiceDetail: {orderId: number}
  }
}

export default function ServiceDetail() {
  const {orderId} = useRouteParams<'ServiceDetail'>({orderId: 'number'})
  const order = useOrder(orderId)
  return (
    <PageContainer
      title={t('order.service.detailTitle')}
      rightContent={
        !!orderId && (
          <HeaderButton
            label={t('order.service.usingRecord')}
            onPress={() => NavigationService.navigate('VoucherUsage', {orderId})}
          />
        )
      }
    >
      <Answered answer={order}>
        {(found) => (
          <Sections>
            <Store shop={found.shop} />
            <NextVouchers order={found} />
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}

/** The next code of each service in the order. Without its name, the store might use up the code of a dearer service. */
function NextVouchers({order}: {order: TradeOrder}) {
  // Expired codes stay in this list because the count from the backend includes them. They are
  // dropped only in `usable`.
  const unused = vouchersOf(order).filter(
    ({kind, isUsed}) => kind !== ITEM_BUSINESS_TYPE_DICT.electronicGiftCard && !isUsed,
  )
  // The backend's time decides, so a wrong clock on the phone doesn't hide a valid code.
  const now = backendNow()
  // A code without an end doesn't expire.
  const usable = unused.filter(({expirationTime: end}) => !end || end > now)
  const {serviceRemainingTimes: left} = order // For the whole order. A single code can be good for several visits.
  // With 2 visits left and 2 unused codes, each code is taken to be good for one visit. With 6
  // left and 2 codes, nobody can tell how they are divided.
  const isEachForOne = left === unused.length
  // No visits left means no codes, even if some aren't marked as used. If unused codes exist but
  // none can be shown, the section below says 0. If there are no unused codes, it repeats the
  // backend's number, or 0 without one.
  const services = left === 0 ? [] : Object.values(groupBy(usable, ({product}) => product))
  // The backend also counts codes that have expired.
  if (!services.length) return <Section>{limitsOf(unused.length ? 0 : (left ?? 0), order.expirationTime)}</Section>
  return services.map((vouchers) => {
    // Groups are never empty, so there is a first voucher. Its end is the one displayed, even if
    // later codes of the group have another.
    const [{id, product, couponCode, expirationTime}] = vouchers
    // If one product holds all unused codes, the order's whole count belongs to it: a lone card of
    // five visits shows 5. Otherwise the group shows its number of codes, or no number if
    // `isEachForOne` is false.
    const isAll = vouchers.length === unused.length
    return (
      <Section key={id} title={product}>
        <View style={styles.code}>
          <KitBarcode value={couponCode} size={200} />
          <Text style={styles.number}>{couponCode}</Text>
        </View>
        {limitsOf(isAll ? left : isEachForOne ? vouchers.length : undefined, expirationTime)}
      </Section>
    )
  })
}

/**
 * The check for a number keeps 0 visible and leaves the row out for null or undefined. The row
 * with the end is there in both cases.
 */
const limitsOf = (times: number | null | undefined, end: number | null | undefined) => (
  <>
    {typeof times === 'number' && (
      <InfoRow
        label={t('order.service.available')}
        value={t('order.service.remainTimes', {serviceRemainingTimes: times})}
      />
    )}
    <InfoRow label={t('order.service.expireTime')} value={formatDate(end)} />
  </>
)
