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
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Vouchers: {orderId: number}
  }
}

/** The codes of purchased gift cards. The buyer can give them away or add them to their own account. */
export default function Vouchers() {
  const {orderId} = useRouteParams<'Vouchers'>({orderId: 'number'})
  const order = useOrder(orderId)
  return (
    <PageContainer title={t('order.service.viewVouchers')}>
      <Answered
        answer={order}
        isEmpty={(found) => !vouchersOf(found).length}
        empty={<NoData kind="cards" text={t('trade.order.noAvailableVouchers')} />}
      >
        {(found) => (
          <Sections>
            <Section title={t('order.service.unusedVouchers')}>
              {vouchersOf(found).map(({id, couponCode, couponsPassword: code, isUsed}, index) => (
                <View key={id} style={styles.voucher}>
                  <Text role="heading" style={styles.title}>
                    {t('order.service.voucherTitle', {idx: index + 1})}
                  </Text>
                  <InfoRow label={t('order.service.voucherCode')} value={couponCode} copy />
                  <InfoRow label={t('order.service.voucherSecret')} value={code} copy />
                  {found.itemBusinessType === ITEM_BUSINESS_TYPE_DICT.electronicGiftCard && !!code && !isUsed && (
                    <InfoRow
                      label={t('order.service.bindCard')}
                      onPress={() => NavigationService.navigate('ShoppingCard', {boughtCard: {code}})}
                    />
                  )}
                </View>
              ))}
            </Section>
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
