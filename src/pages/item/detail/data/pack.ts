import type {ItemDetail} from './context'

/** The chosen size, dose or kind, such as "300ml". It shows before the backend has answered the choice. */
export function packOf({staticData, dynamicData, unanswered}: ItemDetail) {
  const sku = staticData.shopSkuList.find(({id}) => id === unanswered?.skuId) ?? dynamicData.sku
  return sku?.attributes?.map(({attrVal}) => attrVal).join(' ')
}
