/*
 * Checks the names that `orderNameOf` gives to orders, from one table of cases. Each case passes
 * its lines and perhaps a count, and expects an exact text or a pattern.
 */
import {orderNameOf} from './order-name'

const LONG = '家用医疗级智能静音便携式制氧机 含加湿杯、鼻氧管与备用滤芯'

/**
 * Builds an order line. A size becomes its only attribute, and without one `attributes` is null.
 * `more` comes last, so it can override the rest.
 */
const line = (skuName: string, size?: string, tradeQty = 1, more: object = {}) => ({
  shopSku: {skuName, attributes: size ? [{attrVal: size}] : null},
  tradeQty,
  ...more,
})
const ibuprofen = line('布洛芬缓释胶囊', '0.3g×24粒', 2)
/**
 * A quantity of 0.25 isn't an integer and counts as one piece. With the two boxes of `ibuprofen`
 * this makes 2 + 1 = 3, hence "等3件".
 */
const oranges = {shopSku: {skuName: '陈皮', businessType: 'WEIGH', marketingUnit: 'kg'}, tradeQty: 0.25}

test.each([
  {why: 'one product', lines: [ibuprofen], name: '布洛芬缓释胶囊 0.3g×24粒 x2'},
  {why: 'goods by weight', lines: [oranges], name: '陈皮 0.25kg'},
  {why: 'several products', lines: [ibuprofen, oranges], name: '布洛芬缓释胶囊 0.3g×24粒 等3件'},
  {why: 'the backend’s own count', lines: [ibuprofen, oranges], skuTotalCount: 5, name: /等5件$/},
  {
    why: 'a bundle, whose goods have lines of their own',
    lines: [line('感冒套装'), {...ibuprofen, groupType: 'GROUP_CHILD'}],
    name: '感冒套装 x1',
  },
  {
    why: 'a name that fills a line, which goes on with the size',
    lines: [line('小儿氨酚黄那敏颗粒', '6g×10袋'), ibuprofen],
    name: '小儿氨酚黄那敏颗粒\n6g×10袋 等3件',
  },
  {
    why: 'a long name, which keeps its size',
    lines: [line(LONG, '5升机'), ibuprofen],
    name: '家用医疗级智能静音便携式制氧机 含加湿杯、鼻氧… 5升机 等3件',
  },
  {
    why: 'a long name without a size, which leaves room for the count',
    lines: [line(LONG), ibuprofen],
    name: '家用医疗级智能静音便携式制氧机 含加湿杯、鼻氧管与备… 等3件',
  },
  {why: 'no lines', lines: null, name: ''},
])('$why', ({lines: tradeOrderLineList, skuTotalCount, name}) =>
  expect(orderNameOf({tradeOrderLineList, skuTotalCount})).toEqual(
    name instanceof RegExp ? expect.stringMatching(name) : name,
  ),
)
