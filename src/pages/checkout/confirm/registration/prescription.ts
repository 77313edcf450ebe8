import type {CheckoutCommonData} from '@/services/checkout'
import {showOTC} from '@/utils/medicine'
import type {CheckoutParams} from '../params'

/** Whether the order holds medicines on prescription. Those of a demand are known only from the answer. */
export function hasPrescription({route, redirect}: CheckoutParams, {renderTradeOrderTOList}: CheckoutCommonData) {
  if (route.from === 'prescription-list' && renderTradeOrderTOList) {
    const lines = renderTradeOrderTOList[0]?.renderTradeOrderLineRspVOList ?? []
    return lines.some(({shopSku}) => showOTC(shopSku?.shopItem?.medicineType))
  }
  return !!redirect.orderLineList?.some(({item}) => showOTC(item?.medicineType))
}
