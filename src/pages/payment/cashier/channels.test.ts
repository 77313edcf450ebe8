/*
 * Checks which channels remain for an order, for buyers and for staff, by comparing whole lists,
 * so order and amounts count too.
 */
import {channelsOf} from './channels'

// The flags are read on import. If they were false, channels that need a wallet or a link would be
// missing from the table.
jest.mock('@/platform/pay-bridge', () => ({payBridge: {hasWallets: true, hasAlipayLinks: true}}))

/**
 * Equal amounts throughout, so an added insurance, which copies the first channel's amount, equals
 * an offered one.
 */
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
  expect(channelsOf(usual, order, false)).toEqual([...usual, ...offer(...adds)])
})

// Where `remain` is left out, it defaults to `offered`: nothing is added or removed.
test.each([
  {why: 'an insurance is not added twice', offered: ['XIN_JIANG_MEDICAL_INSURANCE'], medicalType: 'XINJIANG_MEDICAL'},
  {why: 'the app can’t pay with UnionPay', offered: ['UNIONPAY_APP', 'MOCKPAY'], remain: ['MOCKPAY']},
  {why: 'an insurance that replaces all others is paid elsewhere', medicalType: 'SHENZHEN_MEDICAL', remain: []},
  {why: 'buyers have no customer to show a code to', offered: ['ALLIN_SCAN_CODE'], remain: []},
  {why: 'staff have one', offered: ['ALLIN_SCAN_CODE'], isForCustomer: true},
  {
    why: 'staff don’t use a customer’s insurance, whoever offers it',
    offered: ['MOCKPAY', 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY'],
    medicalType: 'XINJIANG_MEDICAL',
    remain: ['MOCKPAY'],
    isForCustomer: true,
  },
  {
    why: 'an insurance that would replace all others isn’t in the way of staff',
    medicalType: 'SHENZHEN_MEDICAL',
    isForCustomer: true,
  },
])('$why', ({offered = ['ALIPAY_APP'], remain = offered, isForCustomer = false, medicalType = ''}) => {
  // `SHENZHEN_MEDICAL` takes effect only with an `outCode`. Here it replaces the offer with a
  // channel that has no row, which leaves an empty list, while the table above passes none and
  // keeps the usual two.
  expect(channelsOf(offer(...offered), {medicalType, outCode: 'a'}, isForCustomer)).toEqual(offer(...remain))
})
