/*
 * The empty view for pages that cannot find their after-sale, with a button to the list of
 * after-sales.
 */
import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

export const NoAfterSale = () => (
  <NoData
    kind="orders"
    text={t('trade.afterSales.noAfterSaleInfoYet')}
    actions={[
      {text: t('trade.afterSales.refundAndAfterSales'), onPress: () => NavigationService.navigate('AfterSales')},
    ]}
  />
)
