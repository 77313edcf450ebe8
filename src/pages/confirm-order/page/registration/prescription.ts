import type {CheckoutCommonData} from '@/services/checkout'
import {needsPrescription} from '@/utils/medicine'
import type {CheckoutParams} from '../params'

/**
 * Whether the order contains prescription medicines. If a prescription has led here, only the backend's answer names
 * the goods.
 */
export function hasPrescription({route, input}: CheckoutParams, {renderTradeOrderTOList}: CheckoutCommonData) {
  if (route.from === 'prescription-list' && renderTradeOrderTOList) {
    const lines = renderTradeOrderTOList[0]?.renderTradeOrderLineRspVOList ?? []
    return lines.some(({shopSku}) => needsPrescription(shopSku?.shopItem?.medicineType))
  }
  return !!input.orderLineList?.some(({item}) => needsPrescription(item?.medicineType))
}
