/*
 * Checks how amounts are written, turned into cents and compared, with missing amounts and texts
 * that are no number among them.
 */
import {formatPrice, getLowPrice, hasMemberPrice, isReduced, toCents} from './price'

// -0.001 rounds to zero, and the sign is chosen after rounding, so no "-¥0.00" appears.
test.each([
  [{price: 1234567.891}, '¥1,234,567.89'],
  [{price: '12'}, '¥12.00'],
  [{price: '1,234.5'}, '¥1,234.50'],
  [{price: 1.005}, '¥1.01'],
  [{price: 999.995}, '¥1,000.00'],
  [{price: -5}, '-¥5.00'],
  [{price: -0.001}, '¥0.00'],
  [{price: 5, isGain: true}, '+¥5.00'],
  [{price: 0, isGain: true}, '¥0.00'],
  [{price: 1000, isShort: true}, '¥1,000'],
  [{price: '12.50', isShort: true}, '¥12.50'],
  [{price: 1234, isPrefix: false}, '1,234.00'],
  [{price: null}, '-'],
  [{price: ''}, '-'],
  [{price: NaN}, '-'],
  [{price: '面议'}, '面议'],
])('%j reads %s', (options, text) => expect(formatPrice(options)).toBe(text))

// 19.99 * 100 is slightly less than 1999 in floating point, so cutting off the decimals would lose
// a cent.
test('an amount of yuan is a whole number of cents', () =>
  expect([19.99, '0.29', -0.07, '', 'free'].map(toCents)).toEqual([1999, 29, -7, '', NaN]))

test('only a higher price is crossed out', () => {
  // Compared as texts, "9.90" would be the higher price.
  expect(isReduced('9.90', '10.00')).toBe(true)
  expect(isReduced(10, 10)).toBe(false)
  expect(isReduced(10)).toBe(false)
})

// A `discountPrice` of 0 counts as a price, but a `lowPrc` of 0 gives way to `salePrc` unless that
// is missing.
test.each([
  [{discountPrice: 0, lowPrc: 9, salePrc: 12}, 0],
  [{discountPrice: null, lowPrc: 9, salePrc: 12}, 9],
  [{lowPrc: 0, salePrc: 12}, 12],
  [{lowPrc: 0, salePrc: 0}, 0],
  [{lowPrc: 0, salePrc: null}, 0],
  [{salePrc: null}, undefined],
])('%j costs %p', (item, price) => expect(getLowPrice(item)).toBe(price))

// A member price of 0 counts as none, not as free.
test.each([
  [8.9, true],
  [9, false],
  [0, false],
  [null, false],
])('an item for 9, or %p for members, shows the member price: %p', (memberPrice, isTold) =>
  expect(hasMemberPrice({lowPrc: 9, campaigns: [{playType: 'MEMBERBENEFITS', memberPrice}]})).toBe(isTold),
)
