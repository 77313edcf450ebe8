/*
 * Shows one after-sale in a list, with its seller and status on top, a row for each product and
 * the buttons below. A press on any product opens the same page, that of the whole after-sale.
 */
import {memo} from 'react'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {AfterSaleActions} from '@/components/after-sales/actions'
import {AfterSaleLine} from '@/components/after-sales/line'
import {statusLabelOf} from '@/components/after-sales/status'
import {Section} from '@/components/common/section'
import {CardHeader} from '@/components/order/card/header'
import {styles} from '@/components/order/card/header-style'
import {Seller} from '@/components/order/card/seller'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  afterSale: ReverseTradeOrder
  refreshData: () => unknown
}

/**
 * `memo` skips a render only while both props stay the same objects. A list that passes a new
 * `refreshData` function on each render would draw all of its cards again.
 */
export const AfterSaleCard = memo(function AfterSaleCard({afterSale, refreshData}: Props) {
  const {id, tradeType, baseDataInfo, reverseTradeOrderLineList: lines, archivedTime} = afterSale
  const {text, color} = statusLabelOf(afterSale)
  // `archivedTime` goes along only when it is set; the same value hides the buttons further down.
  const openDetail = () => NavigationService.navigate('ASDetail', {asid: id, ...(archivedTime && {archivedTime})})
  return (
    <Section>
      <CardHeader
        title={<Seller order={{id, tradeType, shop: baseDataInfo?.shop}} hasLicences={false} />}
        status={<Text style={[styles.status, {color}]}>{text && t(text)}</Text>}
      />
      {lines?.map((line) => (
        <AfterSaleLine key={line.id} line={line} onPress={openDetail} />
      ))}
      {!archivedTime && <AfterSaleActions source="manage" {...{afterSale, refreshData}} />}
    </Section>
  )
})
