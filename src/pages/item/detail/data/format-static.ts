/*
 * Turns the backend's record of an item into the data that stay the same whichever SKU is chosen.
 * Missing parts become empty lists, empty objects or the id 0, so that readers needn't check for
 * them.
 */
import {sortBy} from 'es-toolkit/array/sortBy'
import type {ShopItemStatic} from '@/api/item/product'
import type {ItemStaticData} from './records'

export function formatStatic(answer: ShopItemStatic): ItemStaticData {
  const {itemRenderTO, shopRenderTO, recommendGroupTO} = answer
  // Cheapest first, in a new array. A SKU without a price counts as 0 and leads the list, and so
  // may one that isn't on sale.
  const shopSkuList = sortBy(answer.shopSkuList ?? [], [({salePrc}) => salePrc ?? 0])
  // Pictures and attributes are taken out here because they are handed on separately, with
  // defaults.
  const {mainImageAttachment, skuAttributes, ...facts} = itemRenderTO ?? {}
  return {
    licenceScopeTips: answer.licenceScopeTips,
    isDistributionItem: answer.isDistributionItem,
    distributionReward: answer.distributionReward,
    distributionRewardType: answer.distributionRewardType,
    employeeReward: answer.employeeReward,
    itemInfo: {
      ...facts,
      shopItemId: answer.id ?? 0,
      shopId: shopRenderTO?.id ?? 0,
      shopName: shopRenderTO?.shopName,
      varietyId: answer.varietyId,
      status: answer.statusDict,
      itemStatus: answer.itemStatus,
      skuAttributes: skuAttributes ?? [],
    },
    site: shopRenderTO ?? {},
    isGeneralShop: !!shopRenderTO?.isGeneralShop,
    shopSkuList,
    itemSeries: recommendGroupTO?.recommendGroupDetailList?.filter((item) => !!item) ?? [],
    itemDetail: answer.itemDetail ?? {},
    images: mainImageAttachment?.files ?? [],
    manual: answer.manual ?? [],
    carousel: answer.carousel ?? [],
  }
}
