/*
 * Draws a row of the items in the series and moves the buyer to the page of the one they press.
 * The press first stores what the sheet was opened for, then replaces the page. `useLeftOpening`
 * reads that value when the next page mounts and opens the sheet there.
 */
import {Choice, ChoiceRow} from '@/components/product/sku-modal/choice-row'
import {useSendOnce} from '@/hooks/use-send-once'
import {storage} from '@/platform/storage'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {GroupToJoin, ItemDetail} from '../../data/context'
import type {PurchaseSource} from '../../data/vocabulary'
import {ITEM_MODAL_SOURCE_KEY} from './use-sku-sheet'

interface Props {
  item: Pick<ItemDetail, 'staticData' | 'addressInfo' | 'visit'>
  source: PurchaseSource
  groupInfo: GroupToJoin | undefined
}

/**
 * The same goods in other forms. Each is an item with its own page, which opens this sheet again and keeps the address
 * and the distributor.
 */
export function Series({item, source, groupInfo}: Props) {
  const {itemInfo, itemSeries} = item.staticData
  const [open, , isStillShown] = useSendOnce(async (shopId: number, shopItemId: number) => {
    // This must be finished before the navigation, because the next page reads the key once, on
    // mounting. Without a value its sheet wouldn't open by itself.
    await storage.set(ITEM_MODAL_SOURCE_KEY, JSON.stringify({source, groupInfo}))
    const {visit, addressInfo} = item
    const {dId, duid} = visit
    // A buyer who has left while the value was being stored isn't pulled to another page.
    if (await isStillShown())
      NavigationService.replace('ItemDetail', {shopId, shopItemId, dId, duid, addressId: addressInfo.addressId})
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
