/*
 * Shows all voucher codes of one order, the unused ones first. The page loads the order by the
 * `orderId` of the route and flattens its lines with `vouchersOf`; `Codes` then numbers the
 * vouchers and splits them into two sections. Unused vouchers show their code, secret and expiry,
 * while used ones are reduced to a title and a code. A gift card that has a secret also gets a row
 * that carries this secret to the `ShoppingCard` page.
 */
import {partition} from 'es-toolkit/array/partition'
import {View} from 'react-native'
import {Answered} from '@/components/common/answered'
import {InfoRow} from '@/components/common/info-row'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {useOrder, vouchersOf} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Vouchers: {orderId: number}
  }
}

/** The codes of purchased gift cards and services. Buyers can give cards away, or add them to their own account. */
export default function Vouchers() {
  const {orderId} = useRouteParams<'Vouchers'>({orderId: 'number'})
  // The route doesn't tell whether the order is archived, so `useOrder` falls back to the archive
  // when the first search brings no order.
  const order = useOrder(orderId)
  return (
    <PageContainer title={t('order.service.viewVouchers')}>
      <Answered
        answer={order}
        isEmpty={(found) => !vouchersOf(found).length}
        empty={<NoData kind="cards" text={t('trade.order.noAvailableVouchers')} />}
      >
        {(found) => <Codes vouchers={vouchersOf(found)} />}
      </Answered>
    </PageContainer>
  )
}

/**
 * The type follows `vouchersOf`, so a field that is added there is available here without another
 * declaration.
 */
function Codes({vouchers}: {vouchers: ReturnType<typeof vouchersOf>}) {
  // Numbers are given before the split, so a voucher keeps its title when it moves to the other
  // section. If the first of three is used, the unused section shows 2 and 3, and the used one
  // shows 1.
  const titled = vouchers.map((voucher, index) => ({
    ...voucher,
    title: t('order.service.voucherTitle', {idx: index + 1}),
  }))
  // A missing `isUsed` counts as unused, since `!!` turns null and undefined into false.
  const [used, unused] = partition(titled, ({isUsed}) => !!isUsed)
  return (
    <Sections>
      {unused.length > 0 && (
        <Section title={t('order.service.unusedVouchers')}>
          {unused.map(({id, title, couponCode, couponsPassword: code, expirationTime, kind, product}) => (
            <View key={id} style={styles.voucher}>
              <View style={styles.heading}>
                <Text role="heading" style={styles.title}>
                  {title}
                </Text>
                <Text style={styles.product}>{product}</Text>
              </View>
              <InfoRow label={t('order.service.voucherCode')} value={couponCode} copy />
              <InfoRow label={t('order.service.voucherSecret')} value={code} copy />
              {!!expirationTime && <InfoRow label={t('order.service.expireTime')} value={formatDate(expirationTime)} />}
              {kind === ITEM_BUSINESS_TYPE_DICT.electronicGiftCard && !!code && (
                <InfoRow
                  label={t('order.service.bindCard')}
                  onPress={() => NavigationService.navigate('ShoppingCard', {boughtCard: {code}})}
                />
              )}
            </View>
          ))}
        </Section>
      )}
      {used.length > 0 && (
        <Section title={t('order.service.usedVouchers')}>
          {used.map(({id, title, couponCode}) => (
            <InfoRow key={id} label={title} value={couponCode} />
          ))}
        </Section>
      )}
    </Sections>
  )
}
