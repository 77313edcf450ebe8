import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useRouteParams} from '@/hooks/use-route-params'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {useOrder} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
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
              <Way
                text={t('trade.payResult.backToHome')}
                onPress={() => NavigationService.navigate('Main', {screen: 'Home'})}
              />
            )}
            {canEvaluate && (
              <Way
                text={t('trade.order.immediateEvaluation')}
                onPress={() => NavigationService.navigate('CreateComment', {orderId})}
              />
            )}
          </View>
        </GradientWrapper>
      </Sections>
    </PageContainer>
  )
}

const Way = ({text, onPress}: {text: string; onPress: () => void}) => (
  <Button capsule style={styles.way} textStyle={styles.wayText} onPress={onPress}>
    {text}
  </Button>
)
