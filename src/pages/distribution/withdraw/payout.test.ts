/*
 * Checks how `payoutOf` rounds, caps and refuses a balance.
 */
import {payoutOf} from './payout'

// The cap comes before the minimum: 7 is cut to 5, which is below 10. `balance` is compared only
// where a row names it.
test.each([
  {available: 6000, withdrawLimit: 6000, amount: 6000},
  {available: 6000, withdrawLimit: 5000, amount: 5000},
  {available: 10.007, balance: 10, amount: 10},
  {available: 1.13, amount: 1.13}, // In JavaScript, 1.13 * 100 is less than 113.
  {available: 0, withdrawThreshold: 10, amount: 0, fault: '单次发放不可低于10元'},
  {available: 7, withdrawLimit: 5, withdrawThreshold: 10, amount: 5, fault: '单次发放不可低于10元'},
  {available: -3, withdrawLimit: null, amount: 0, fault: '单次发放不可低于0.01元'},
])('a payout is calculated as in %j', ({balance, amount, fault, ...terms}) =>
  expect(payoutOf(terms)).toMatchObject({amount, fault, ...(balance && {balance})}),
)
