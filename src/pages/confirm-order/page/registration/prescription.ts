import type {CheckoutCommonData} from '@/services/checkout'
import {needsPrescription} from '@/utils/medicine'
import type {CheckoutParams} from '../params'

/** Whether the order holds medicines on prescription. Those of a demand are known only from the answer. */
export function hasPrescription({route, input}: CheckoutParams, {renderTradeOrderTOList}: CheckoutCommonData) {
  if (route.from === 'prescription-list' && renderTradeOrderTOList) {
    const lines = renderTradeOrderTOList[0]?.renderTradeOrderLineRspVOList ?? []
    return lines.some(({shopSku}) => needsPrescription(shopSku?.shopItem?.medicineType))
  }
  return !!input.orderLineList?.some(({item}) => needsPrescription(item?.medicineType))
}
