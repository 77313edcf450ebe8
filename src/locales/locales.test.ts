import {mapValues} from 'es-toolkit'
import {createIntl} from 'react-intl'
import {messages as english} from './en-us'
import {messages as chinese} from './zh-cn'

const LITERAL = 0

const intl = createIntl({locale: 'en-US', messages: english})

function placeholders(text: string) {
  try {
    const parts = intl.formatters.getMessageFormat(text).getAst()
    return parts.flatMap((part) => ('value' in part && part.type !== LITERAL ? part.value : [])).toSorted()
  } catch (error) {
    throw new Error(`"${text}" is no valid message`, {cause: error})
  }
}

test('both languages have the same texts, with the same placeholders', () => {
  expect(mapValues(english, placeholders)).toEqual(mapValues(chinese, placeholders))
})

test('English says which part of the price is paid, where Chinese counts tenths', () => {
  const text = intl.formatMessage(
    {id: 'common.activityText.percentFeeNotSatisfied'},
    {fee: '1,000.00', nextDiscountRatio: '8.55'},
  )
  expect(text).toBe('Spend ¥1,000.00, pay 85.5% of the price')
})
