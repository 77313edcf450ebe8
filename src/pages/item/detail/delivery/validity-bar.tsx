/*
 * Shows how long a service can be used after purchase, with a tag about refunds. The text depends
 * on the service's time type: a range gives two days, a custom one a number of days.
 */
import {Tag} from '@/kit/tag'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {dayInChina} from '@/utils/date'
import {Bar} from '../bar'
import {useItemDetail} from '../data/context'
import type {ItemInfo} from '../data/records'
import {SERVICE_TIME_TYPE_MAP} from '../data/vocabulary'
import {styles} from './style'

function getValidity(service: ItemInfo) {
  const {serviceTimeTypeDict, serviceValidityStartAt, serviceValidityExpireAt, serviceExpireDate} = service
  if (serviceTimeTypeDict === SERVICE_TIME_TYPE_MAP.timeRange) {
    const [from, to] = [serviceValidityStartAt, serviceValidityExpireAt].map(dayInChina)
    return `${from} ${t('trade.itemDetail.valid.period.to')} ${to}`
  }
  // Any other type gives an empty text. The bar then shows the tag alone.
  if (serviceTimeTypeDict !== SERVICE_TIME_TYPE_MAP.custom) return ''
  return t('trade.itemDetail.valid.period.buy', {days: serviceExpireDate})
}

export function ValidityBar() {
  // The text is built anew on each draw from static data, so no state is needed here.
  const validity = getValidity(useItemDetail().staticData.itemInfo)
  return (
    <Bar label={t('trade.itemDetail.valid.period')}>
      <>
        {!!validity && <Text style={styles.text}>{validity}</Text>}
        <Tag viewStyle={styles.refund} textStyle={styles.refundText}>
          {t('trade.itemDetail.valid.period.refund')}
        </Tag>
      </>
    </Bar>
  )
}
