import {View} from 'react-native'
import {partition} from 'es-toolkit/array/partition'
import type {ReverseTradeOrder, ReverseTradeOrderLine} from '@/api/trade/after-sales'
import {AfterSaleLine, isGift} from '@/components/after-sales/line'
import {Section} from '@/components/common/section'
import {openPack} from '@/components/product/card-parts/open-item'
import {t} from '@/services/intl'
import {enterInternalMall} from '@/services/shopping-mode'
import {styles} from './style'

interface Props {
  afterSale: ReverseTradeOrder
  isInternal: boolean
}

export function Goods({afterSale: {reverseTradeOrderLineList, reverseTradeOrderCode}, isInternal}: Props) {
  const [gifts, bought] = partition(reverseTradeOrderLineList ?? [], isGift)

  function openItem({shopSku}: ReverseTradeOrderLine) {
    if (!shopSku) return
    // The code tells the item's page that this buyer may see the prescription medicine.
    openPack(shopSku, shopSku.rxFlag && reverseTradeOrderCode ? {reverseTradeOrderCode} : {})
    // Only the item's page switches to the staff's mall. This page stays as it is.
    if (isInternal) void enterInternalMall()
  }
  const show = (line: ReverseTradeOrderLine, index: number) => (
    <View key={line.id} style={index > 0 && styles.next}>
      <AfterSaleLine line={line} onPress={() => openItem(line)} />
    </View>
  )
  return (
    <Section title={t('trade.afterSales.merchandiseNews')}>
      {bought.map(show)}
      {gifts.length > 0 && <View style={styles.gifts}>{gifts.map(show)}</View>}
    </Section>
  )
}
