import {sortBy} from 'es-toolkit/array/sortBy'
import type {CommentRecord} from '@/api/item/comment'
import type {ShopItemStatic, ShopSku} from '@/api/item/product'
import type {PagedResult} from '@/api/types'
import type {ItemStaticData} from './records'

/** The cheapest first: the page begins with the first of them that can be chosen. */
export const cheapestFirst = (skus: readonly ShopSku[]) => sortBy(skus, [({salePrc}) => salePrc ?? 0])

export const firstEnabled = (skus: readonly ShopSku[]) => skus.find(({skuStatusDict}) => skuStatusDict === 'ENABLED')

export function formatStatic(
  answer: ShopItemStatic,
  shopSkuList: ShopSku[],
  commentData: PagedResult<CommentRecord>,
): ItemStaticData {
  const {itemRenderTO, shopRenderTO, recommendGroupTO} = answer
  const {id: itemId, merchantId: sellerId, mainImageAttachment, skuAttributes, ...facts} = itemRenderTO ?? {}
  return {
    licenceScopeTips: answer.licenceScopeTips,
    existPharmacistCertificate: answer.existPharmacistCertificate,
    isDistributionItem: answer.isDistributionItem,
    distributionReward: answer.distributionReward,
    distributionRewardType: answer.distributionRewardType,
    employeeReward: answer.employeeReward,
    itemInfo: {
      ...facts,
      itemId,
      sellerId,
      shopItemId: answer.id ?? 0,
      shopId: shopRenderTO?.id ?? 0,
      shopName: shopRenderTO?.shopName,
      varietyId: answer.varietyId,
      status: answer.statusDict,
      itemStatus: answer.itemStatus,
      existsPurchaseOrder: !!shopSkuList[0]?.extra?.existsPurchaseOrder,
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
    commentData,
  }
}
