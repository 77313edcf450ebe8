/*
 * Tells the user that an order has been received and offers the ways on from there: home, or to a
 * review of the order. The order is loaded only to learn whether it can be reviewed, so the
 * message itself doesn't wait for it.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {useRouteParams} from '@/hooks/use-route-params'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {useOrder} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {NavigationService, openHome} from '@/services/navigation'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /**
     * The number is needed twice, to load the order and to open the review page.
     */
    OrderConfirmed: {orderId: number}
  }
}

export default function OrderReceived() {
  const {orderId} = useRouteParams<'OrderConfirmed'>({orderId: 'number'})
  const {data: order, isPending} = useOrder(orderId)
  // Stays falsy while the order is loading and if it has no list of operations, so the review
  // button appears only when the backend offers `comment`. The home button depends on `isPending`
  // alone and doesn't need an order to be found.
  const canEvaluate = order?.operationList?.some(({operation}) => operation === 'comment')
  return (
    <PageContainer title={t('trade.order.confirmed')}>
      <Sections>
        <View style={styles.banner}>
          <View style={styles.title}>
            <Icon type="finish" size={20} color={themes.$primaryDeep} />
            <Text role="heading" style={styles.titleText}>
              {t('trade.order.confirmReceivedSuccess')}
            </Text>
          </View>
          <Text style={styles.text}>{t('trade.order.evaluateShoppingExperience')}</Text>
          {/* Both buttons appear together. Otherwise the first one would move when the second arrives, just as somebody presses it. */}
          <View style={styles.ways}>
            {!isPending && (
              <Button capsule type="secondary" style={styles.way} onPress={openHome}>
                {t('trade.payResult.backToHome')}
              </Button>
            )}
            {canEvaluate && (
              <Button
                capsule
                type="primary"
                style={styles.way}
                onPress={() => NavigationService.navigate('CreateComment', {orderId})}
              >
                {t('trade.order.immediateEvaluation')}
              </Button>
            )}
          </View>
        </View>
      </Sections>
    </PageContainer>
  )
}
