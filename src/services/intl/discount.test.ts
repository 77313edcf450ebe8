/*
 * Puts the figure into a whole sentence in both languages. In English, 8.55 tenths become 100 -
 * 85.5 = 14.5% off.
 */
import {messages as english} from '@/locales/en-us'
import {chinese, discountFigure, t} from '.'
import {setTextLanguage} from './texts'

const sayIt = (tenths: number | string) =>
  t('common.activityText.percentQuantityNotSatisfied', {quantity: 2, nextDiscountRatio: discountFigure(tenths)})

test.each([
  [9, '满2件，享9折', 'Buy 2, get 10% off'],
  ['8.50', '满2件，享8.5折', 'Buy 2, get 15% off'],
  [8.55, '满2件，享8.55折', 'Buy 2, get 14.5% off'],
  [0.1, '满2件，享0.1折', 'Buy 2, get 99% off'],
])('%s tenths of the price are %s, and in English %s', (tenths, inChinese, inEnglish) => {
  // Has to come before `sayIt`, because the figure and the sentence both read the language when
  // they are called.
  setTextLanguage(chinese)
  expect(sayIt(tenths)).toBe(inChinese)
  setTextLanguage({locale: 'en-US', fenwa: 'en-us', messages: english})
  expect(sayIt(tenths)).toBe(inEnglish)
})

test('a discount that the backend left out has no figure', () => expect(discountFigure(null)).toBe(''))
