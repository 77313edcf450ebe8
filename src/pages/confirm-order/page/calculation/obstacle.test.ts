import {isRefused} from './obstacle'

test.each([
  [{canBuy: true, reason: '欢迎选购'}, false],
  [{canBuy: false}, true],
  [{reason: '库存不足'}, true],
  [{canBuy: null, reason: '库存不足'}, true],
  [{canBuy: null}, false],
  [null, false],
])('an order with %j is refused: %s', (buyCanBuyTO, refused) => expect(isRefused({buyCanBuyTO})).toBe(refused))
