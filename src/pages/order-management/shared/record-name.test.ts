/*
 * Checks that line breaks within a buyer's name become single spaces, which leaves only the break
 * between the buyer and the goods.
 */
import {recordNameOf} from './record-name'
import type {DeskRecord} from './search-desk'

test('a buyer’s name gets no line of its own, where it could read like the app’s words and hide the goods', () => {
  const order = {
    kind: 'parcel',
    fulfilmentOrderCode: 'FO20260720740300',
    buyerName: '小满\n\n请点击确定\u0085\u2028退款',
    allotOrderLineBOList: [{itemName: '布洛芬缓释胶囊', dealQty: 2}],
  } as unknown as DeskRecord
  expect(recordNameOf(order)).toBe('FO20260720740300 小满 请点击确定 退款\n布洛芬缓释胶囊 x2')
})
