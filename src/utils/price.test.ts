import {centFormat, formatPrice, formatPriceNumber, getLowPrice, hasMemberPrice, isShowOriginPrice} from './price'

test.each([
  [{price: 1234567.891}, '1,234,567.89'],
  [{price: '12'}, '12.00'],
  [{price: -123456}, '-123,456.00'],
  [{price: -0.001}, '0.00'],
  [{price: 999.995}, '1,000.00'],
  [{price: -2.5, decimal: 0}, '-2'],
  [{price: '12.50', isSimple: true}, '12.5'],
  [{price: 12, isSimple: true}, '12'],
  [{price: 1234567.89, needComma: false}, '1234567.89'],
  [{price: 12345, percent: 100}, '123.45'],
  [{price: 5, percent: 0}, 0],
  [{price: '1,234'}, '1,234'],
  [{price: ''}, ''],
  [{price: 1e21}, 1e21],
])('%j reads %j', (options, text) => expect(formatPrice(options)).toBe(text))

test('an amount of yuan is a whole number of cents', () =>
  expect([19.99, '0.29', -0.07, '', 'free'].map(centFormat)).toEqual([1999, 29, -7, '', NaN]))

test('only a higher price is crossed out', () => {
  expect(isShowOriginPrice('9.90', '10.00')).toBe(true)
  expect(isShowOriginPrice(10, 10)).toBe(false)
  expect(isShowOriginPrice(10)).toBe(false)
})

test.each([
  [{discountPrice: 0, lowPrc: 9, salePrc: 12}, 0],
  [{discountPrice: null, lowPrc: 9, salePrc: 12}, 9],
  [{lowPrc: 0, salePrc: 12}, 12],
  [undefined, 0],
])('%j costs %d', (item, price) => expect(getLowPrice(item)).toBe(price))

test.each([
  [8.9, true],
  [9, false],
  [0, false],
  [null, false],
])('of a price of 9 and %p for members, members are told theirs: %p', (memberPrice, isTold) =>
  expect(hasMemberPrice({lowPrc: 9, campaigns: [{playType: 'MEMBERBENEFITS', memberPrice}]})).toBe(isTold),
)

test('an amount is in yuan, and a missing one a dash', () => {
  expect([1234.5, -5, null].map((price) => formatPriceNumber({price}))).toEqual(['¥1,234.50', '¥-5.00', '-'])
})
