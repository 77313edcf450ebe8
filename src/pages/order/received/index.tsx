import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {OutlineButton} from '@/components/common/outline-button'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {useOrder} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {NavigationService, openHome} from '@/services/navigation'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderConfirmed: {orderId: number}
  }
}

/** The buyer has got everything, and is asked how it was. */
export default function OrderReceived() {
  const {orderId} = useRouteParams<'OrderConfirmed'>({orderId: 'number'})
  const {data: order, isPending} = useOrder(orderId)
  const canEvaluate = order?.operationList?.some(({operation}) => operation === 'comment')
  return (
    <PageContainer title={t('trade.order.confirmed')}>
      <Sections>
        <GradientWrapper start="#14A77C" end="#60EEB3" style={styles.banner}>
          <View style={styles.title}>
            <Icon type="finish" size={20} color="#fff" />
            <Text role="heading" style={styles.titleText}>
              {t('trade.order.confirmReceivedSuccess')}
            </Text>
          </View>
          <Text style={styles.text}>{t('trade.order.evaluateShoppingExperience')}</Text>
          {/* The ways on come together, so that none of them moves away from under the finger. */}
          <View style={styles.ways}>
            {!isPending && (
              <OutlineButton style={styles.way} onPress={openHome}>
                {t('trade.payResult.backToHome')}
              </OutlineButton>
            )}
            {canEvaluate && (
              <OutlineButton
                isMain
                style={styles.way}
                onPress={() => NavigationService.navigate('CreateComment', {orderId})}
              >
                {t('trade.order.immediateEvaluation')}
              </OutlineButton>
            )}
          </View>
        </GradientWrapper>
      </Sections>
    </PageContainer>
  )
}
