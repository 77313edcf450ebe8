/*
 * Checks that the member price appears only for members and only if it is neither null nor 0;
 * otherwise the normal price stands alone.
 */
import {render} from '@testing-library/react-native'
import {textsOnScreen} from '@/testing/texts'
import {Price} from './price'

test.each([
  {memberPrice: 79.2, isForMembers: true, shown: '¥79.20 | 非会员价格 | ¥88.00'},
  {memberPrice: 79.2, isForMembers: false, shown: '¥88.00'},
  {memberPrice: null, isForMembers: true, shown: '¥88.00'},
  {memberPrice: 0, isForMembers: true, shown: '¥88.00'},
])('with the member price $memberPrice (for members: $isForMembers), a line shows $shown', ({memberPrice, ...one}) => {
  // Without an item or sku, no tax text or unit mixes with the prices.
  const line = {id: 1, shopId: 301, shopSkuId: 105051, skuQty: 1, price: {actualAmt: 88, memberPrice}}
  render(<Price line={line} isForMembers={one.isForMembers} />)
  expect(textsOnScreen()).toBe(one.shown)
})
