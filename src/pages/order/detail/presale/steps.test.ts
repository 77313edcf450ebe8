/*
 * Checks that presale states map to their steps, and ended orders to -1.
 */
import {stepOf} from './steps'

test.each([
  ['PENDING_DEPOSIT', 0],
  ['PENDING_BALANCE', 1],
  ['UN_DELIVERY', 2],
  ['PARTIAL_DELIVERY', 3],
  ['COMPLETE', 3],
  ['CLOSED', -1],
  ['CANCEL_ALL', -1],
])('a presale in the state %s is at step %d', (status, step) => expect(stepOf(status)).toBe(step))
