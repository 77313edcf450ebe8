import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {Answered} from '@/components/common/answered'
import {HeaderButton} from '@/components/common/header/header-button'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useRouteParams} from '@/hooks/use-route-params'
import {KitBarcode} from '@/kit/barcode'
import {Text} from '@/kit/text'
import {Store} from '@/pages/order/shared/sections/store'
import {useOrder, vouchersOf} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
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
            <NextVoucher order={found} />
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}

function NextVoucher({order}: {order: TradeOrder}) {
  const unused = vouchersOf(order).filter(({isUsed}) => !isUsed)
  const left = order.serviceRemainingTimes ?? unused.length
  const [next] = unused
  return (
    <Section>
      {left !== 0 && !!next && (
        <View style={styles.code}>
          <KitBarcode value={next.couponCode} size={200} />
          <Text style={styles.number}>{next.couponCode}</Text>
        </View>
      )}
      <InfoRow
        label={t('order.service.available')}
        value={t('order.service.remainTimes', {serviceRemainingTimes: left})}
      />
      <InfoRow label={t('order.service.expireTime')} value={formatDate(next?.expirationTime)} />
    </Section>
  )
}
