import {screen} from '@testing-library/react-native'
import {checkOut} from '@/testing/buying'
import {fill, press} from '@/testing/open-page'

test.each([
  {why: 'goods by weight show the price of the line and of a unit', skus: [113011], shown: ['单价: ¥6.80/两', '1两']},
  {
    why: 'goods from abroad show their tax',
    skus: [405031],
    input: {tradeType: 'cbe'},
    shown: ['税费 ¥11.65', '¥139.65'],
  },
  {
    why: 'a presale with a deposit shows both payments and their dates',
    skus: [107061],
    input: {preSellPayTypeDict: 'DEPOSIT_PAYMENT'},
    shown: ['商品定金¥100.00', '商品尾款¥1,609.10', /起可支付尾款/, /^订单需在.+前支付尾款$/, /预计最晚\d+天内发货/],
  },
  {
    why: 'a paying member sees their price and that of others',
    skus: [105051],
    users: {90001: {member: {isPaid: true}}},
    shown: ['¥79.20', '¥88.00'],
  },
  {why: 'an order too small for riders says so', skus: [101051], shown: ['未满20元，仅支持到店自提']},
])('$why', async ({skus, input, users, shown}) => {
  await checkOut(skus, input, {before: (sandbox) => sandbox.setData({users})})
  for (const text of shown) expect(screen.getAllByText(text)[0]).toBeVisible()
})

test('a note stays while the order changes, and goes to its shop', async () => {
  const {sent} = await checkOut([101011])
  await fill('备注', '请按两次门铃')
  await press('到店自提')
  expect(screen.getByDisplayValue('请按两次门铃')).toBeVisible()
  await press('快速配送')
  await press('提交订单')
  expect(sent('/api/trade/order/create')).toMatchObject([
    {body: {tradeOrderReqList: [{shopId: 301, remark: '请按两次门铃'}]}},
  ])
})
