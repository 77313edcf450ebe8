import type {BuyingGroup} from '@/api/trade/group-buying'
import {Choice, ChoiceRow} from '@/components/product/sku-modal/choice-row'
import {useSendOnce} from '@/hooks/use-send-once'
import {storage} from '@/platform/storage'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {ItemStaticData} from '../../data/records'
import {ITEM_MODAL_SOURCE_KEY} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'

interface Props extends Pick<ItemStaticData, 'itemInfo' | 'itemSeries'> {
  source: PurchaseSource
  groupInfo: BuyingGroup | undefined
}

/** The same goods in other forms. Each is an item with a page of its own, which opens this sheet again. */
export function Series({itemInfo, itemSeries, source, groupInfo}: Props) {
  const [open] = useSendOnce(async (shopId: number, shopItemId: number) => {
    await storage.set(ITEM_MODAL_SOURCE_KEY, JSON.stringify({source, groupInfo}))
    NavigationService.replace('ItemDetail', {shopId, shopItemId})
  })
  if (!itemSeries.length) return null
  return (
    <ChoiceRow title={t('trade.itemDetail.commoditySeries')}>
      {itemSeries.map(({shopId, shopItemId, icon, alias, itemName}) => (
        <Choice
          key={shopItemId}
          text={alias || itemName || ''}
          picture={icon}
          isChosen={shopItemId === itemInfo.shopItemId}
          onPress={() => open(shopId, shopItemId)}
        />
      ))}
    </ChoiceRow>
  )
}
