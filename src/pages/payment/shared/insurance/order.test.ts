/*
 * Checks which result page an order ends on, and how the insurer's status becomes a result.
 */
import {orderOf, resultPageOf} from './order'
import {resultOf} from './pay-result'

// The order's own id is 5. "JM" isn't among the partners with a result page, so that row expects
// none.
test.each([
  {partner: {}, method: 'SHENZHEN_ONLINE_MEDICAL', page: 'EBaoResult'},
  {partner: {}, method: 'SHEN_ZHEN_EBAO', page: undefined},
  {partner: {ordId: 9, type: 'MT'}, method: 'SHENZHEN_ONLINE_MEDICAL', page: 'EBaoResult'},
  {partner: {ordId: 9, type: 'SZWJCF'}, method: 'MT', page: 'PlatformEBaoResult'},
  {partner: {ordId: 9, type: 'JM'}, method: null, page: undefined},
])('paid by $method, the order of $partner.type ends on $page', ({partner, method, page}) =>
  expect(resultPageOf(orderOf(partner, 5), method)).toBe(page),
)

// Text counts like a number, and null or an unknown 9 means "paying".
test.each([
  [0, 3],
  [1, 1],
  [2, 2],
  ['1', 1],
  [null, 3],
  [9, 3],
])('the insurer’s status %j means the result %j', (status, result) => expect(resultOf(status)).toBe(result))
