/*
 * Checks the text for a coupon's condition, and when its value counts as a percentage.
 */
import {conditionTextOf, worthOf} from './worth'

const amount = (right: unknown) => ({left: 'AMOUNT', right})
const quantity = (right: unknown) => ({left: 'QUANTITY', right})
/**
 * The condition reaches the code as JSON text, so it is built as text here too.
 */
const all = (...conditions: unknown[]) => JSON.stringify({operator: 'AND', conditions})

// Of two amounts the last one counts, so 50 and then 100 asks for 100. No condition means no
// threshold, but text that is broken, or valid JSON without conditions such as `7`, gives an empty
// text.
test.each([
  [all(amount('100'), quantity('2')), '满100元且满2件可用'],
  [all(quantity('2')), '满2件可用'],
  [all(amount('1234.5')), '满1,234.50元可用'],
  [all(amount('50'), amount('100')), '满100元可用'],
  [all(amount('0')), '无金额门槛'],
  [null, '无金额门槛'],
  [all(amount('many')), ''],
  ['{"conditions":', ''],
  ['7', ''],
])('the condition %s is shown as "%s"', (useCondition, text) =>
  expect(conditionTextOf({discount: {discountContents: [{useCondition}]}})).toBe(text),
)

// For `LIVE` the tool decides. An `extendType` wins over `couponTypeDict`, so the last coupon is
// no percentage.
test.each([
  [{couponTypeDict: 'DISCOUNT'}, 'FEE', true],
  [{couponTypeDict: 'LIVE'}, 'DISCOUNT', true],
  [{couponTypeDict: 'LIVE'}, 'FEE', false],
  [{couponTypeDict: 'DISCOUNT', extendType: 'CASH'}, 'FEE', false],
])('the coupon %j with the tool %s is a percentage: %s', (coupon, toolCodeDict, isPercentage) =>
  expect(worthOf({coupon, discount: {tool: {toolCodeDict}}}).isPercentage).toBe(isPercentage),
)
