import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

/** Shown if a link leads to no order, or a colleague has just handled it. */
export const NoOrder = () => (
  <NoData
    kind="orders"
    text={t('orderManagement.noOrder')}
    hint={t('orderManagement.noOrder.hint')}
    actions={[{text: t('user.home.service.stores'), onPress: () => NavigationService.navigate('OrderManagement')}]}
  />
)
