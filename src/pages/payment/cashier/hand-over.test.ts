/*
 * Pins down the exact text of the links that hand a payment to another app, with one order for
 * both kinds of link.
 */
import {insuranceLinkOf, miniProgramPageOf} from './hand-over'

const order = {
  tradeId: 'P1',
  contractId: 5,
  shopId: 301,
  orderCode: 'A7',
  tradeOrderIdList: '[7,8]',
  medicalType: 'SHANGHAI_WANXU_MEDICAL',
}

test.each([
  {channel: 'ALLIN_WECHATPAY', query: 'paymentOrderId=9&contractId=5&tradeId=P1'},
  {
    channel: 'DA_LIAN_MEDICAL_INSURANCE',
    query: 'paymentOrderId=&contractId=5&tradeId=P1&shopId=301&tradeOrderIdList=[7,8]&needDaLianHipp=true',
  },
  {
    channel: 'XIN_JIANG_MEDICAL_INSURANCE',
    query:
      'paymentOrderId=&contractId=5&tradeId=P1&shopId=301&tradeOrderIdList=[7,8]&medicalType=SHANGHAI_WANXU_MEDICAL',
  },
] as const)('$channel is paid in the mini program at $query', ({channel, query}) => {
  // All three calls get the payment's id 9 and `needDaLianHipp`, so the rows also prove what is
  // left out: insurances send an empty id, and only one channel sends the flag. The type '2' must
  // arrive as a number.
  const page = miniProgramPageOf(channel, {...order, needDaLianHipp: true}, 9, {miniprogramType: '2'})
  expect(page).toMatchObject({path: `package/pages/cashier/index?${query}`, miniprogramType: 2})
})

test.each([
  {phone: 'an iPhone', isIOS: true, start: 'pkzr://Balance?'},
  {phone: 'Android', isIOS: false, start: 'pkzr://open/Balance?'},
])('the insurance leads $phone back to the balance', ({isIOS, start}) => {
  // `searchParams` undoes the encoding of the whole query once, so the return link inside it is
  // compared as plain text.
  const {searchParams} = new URL(insuranceLinkOf('2021/1', order, isIOS))
  expect(searchParams.get('appId')).toBe('2021/1')
  const back = `${start}tradeId=P1&contractId=5&medicalType=SHANGHAI_WANXU_MEDICAL&tradeOrderIdList=7,8&statuscode=0`
  expect(searchParams.get('query')).toBe(`mtOrdId=A7&businessType=pay&returnUrl=${back}&platform=mall`)
})
