import {channelsOf, rowsOf} from './channels'

const offer = (...codes: string[]) => codes.map((payProductCode) => ({payProductCode, payAmount: 24.8}))
const usual = offer('ALIPAY_APP', 'WECHATPAY_APP')

test.each([
  {order: {}, adds: []},
  {order: {needDaLianHipp: true}, adds: ['DA_LIAN_MEDICAL_INSURANCE']},
  {order: {medicalType: 'XINJIANG_MEDICAL'}, adds: ['XIN_JIANG_MEDICAL_INSURANCE']},
  {order: {medicalType: 'SHENZHEN_ONLINE_MEDICAL'}, adds: ['SHENZHEN_ONLINE_MEDICAL']},
  {order: {medicalType: 'SHANGHAI_WANXU_MEDICAL'}, adds: ['SHANGHAI_MEDICAL_INSURANCE_ALIPAY']},
  {order: {medicalType: 'SHENZHEN_MEDICAL'}, adds: []},
])('$order adds $adds, for the same amount', ({order, adds}) => {
  expect(channelsOf(usual, order)).toEqual([...usual, ...offer(...adds)])
})

test('an insurance that is offered already is not added twice, and one that pays alone has no row', () => {
  const offered = offer('XIN_JIANG_MEDICAL_INSURANCE')
  expect(channelsOf(offered, {medicalType: 'XINJIANG_MEDICAL'})).toEqual(offered)
  const alone = channelsOf(usual, {medicalType: 'SHENZHEN_MEDICAL', outCode: 'a'})
  expect(alone).toEqual(offer('SHEN_ZHEN_EBAO'))
  expect(rowsOf(alone)).toEqual([])
})
