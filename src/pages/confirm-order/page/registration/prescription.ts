import type {CheckoutCommonData} from '@/services/checkout'
import {needsPrescription} from '@/utils/medicine'
import type {CheckoutParams} from '../params'

/**
 * Tells whether the order contains prescription medicines. If the checkout was opened from the list of prescriptions,
 * only the backend's answer tells that.
 */
export function hasPrescription({route, input}: CheckoutParams, {renderTradeOrderTOList}: CheckoutCommonData) {
  if (route.from === 'prescription-list' && renderTradeOrderTOList) {
    const lines = renderTradeOrderTOList[0]?.renderTradeOrderLineRspVOList ?? []
    return lines.some(({shopSku}) => needsPrescription(shopSku?.shopItem?.medicineType))
  }
  return !!input.orderLineList?.some(({item}) => needsPrescription(item?.medicineType))
}
