/*
 * Takes an order through payment by medical insurance. One way asks for permission, exchanges the
 * code for a number and settles in advance with it; the other, prepare, settles at once. Both
 * leave their channel in contract.insurance, which chooseAccount and pay require. The handlers
 * that change something go through unpaidIn, while those that only report use contractIn and so
 * also work after payment. Amounts become yuan only in the replies.
 */
import {sumBy} from 'es-toolkit'
import type {getWXUserId} from '@/api/distribute/child-care'
import type {
  InsurancePayment,
  InsuranceShares,
  PaidShares,
  postApiAgainFeeUploadIn,
  postApiBeforePayOrder,
  postApiEBaoResult,
  postApiWxMiPay,
  postMedicalInsuranceQueryPayResult,
  postQueryMedicalPresettle,
  postQueryPayAmount,
  postWechatMedicalAuthUrl,
  postWechatQueryAuthResult,
} from '@/api/trade/medical-insurance'
import {PAY_CHANNEL_ENUM, PAYMENT_STATUS} from '@/constants/payment'
import {AUTH_CODE, INSURANCE_PAGES, PAYMENT_APP} from '../apps/medical-insurance'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Contract} from '../records/trade'
import {byId, fail, type CallOf, type Service} from '../service'
import {contractOf, insuranceSharesOf} from '../trade/medical-insurance'
import {checkUnpaid, dueOf, isPaid, openPayment} from '../trade/payments'

type OrderCall = Pick<CallOf<typeof postWechatMedicalAuthUrl>, 'data' | 'user' | 'body'>

/**
 * Looks up the contract by one of its orders together with the user's id, so the payment covers
 * the whole contract even if the request names a single order.
 */
const contractIn = ({data, user, body}: OrderCall) => contractOf(data, user.profile.id, body.orderId)

const unpaidIn = (call: OrderCall) => {
  const contract = contractIn(call)
  // Each step checks this again, since the contract may have been paid or closed between two
  // requests.
  checkUnpaid(contract, dueOf(contract))
  return contract
}

function sharesView(data: Data, contract: Contract): InsuranceShares {
  const {goods, fund, account, cash, freight} = insuranceSharesOf(data, contract)
  // The buyer's own payment is the cash share plus freight: with 30 in cash and 8 for freight,
  // needPayAmt is 38 while ownPayAmt stays 30. The shop's name is that of the contract's first
  // order.
  return {
    storeName: data.shops[data.orders[contract.orderIds[0]].shopId].name,
    feeSumamt: toYuan(goods),
    fundPay: toYuan(fund),
    psnAcctPay: toYuan(account),
    ownPayAmt: toYuan(cash),
    shipFeeAmt: toYuan(freight),
    needPayAmt: toYuan(cash + freight),
  }
}

const getAuthPage = (call: CallOf<typeof postWechatMedicalAuthUrl>) =>
  `${INSURANCE_PAGES.authorise}?contract=${unpaidIn(call).id}`

/**
 * The number is derived from the contract's code and stored nowhere, so preSettle can work it out
 * again to compare. It fits no other contract unless the codes are equal.
 */
const authNoOf = ({code}: Contract) => `YB${code}`

function authorise(call: CallOf<typeof postWechatQueryAuthResult>) {
  // A wrong code gives null and not an error, and the contract isn't even looked up then.
  return call.body.authCode === AUTH_CODE ? authNoOf(unpaidIn(call)) : null
}

function preSettle(call: CallOf<typeof postQueryMedicalPresettle>) {
  const contract = unpaidIn(call)
  if (call.body.payAuthNo !== authNoOf(contract)) fail('medical.unauthorised', '医保授权已失效，请重新授权')
  // Settling again replaces the whole object, so an earlier choice about the personal account is
  // dropped.
  contract.insurance = {channel: PAY_CHANNEL_ENUM.SHENZHEN_ONLINE_MEDICAL}
  return {output: sharesView(call.data, contract)}
}

/** This insurance needs no permission from the buyer. */
function prepare({data, user, body}: CallOf<typeof postApiBeforePayOrder>) {
  // This request names the contract, not an order. Its first order leads back to the same contract
  // by way of unpaidIn, which adds the user's id and the check for payment.
  const [orderId] = byId(data.contracts, body.id ?? 0).orderIds
  const contract = unpaidIn({data, user, body: {orderId}})
  contract.insurance = {channel: PAY_CHANNEL_ENUM.SHEN_ZHEN_EBAO}
  return {output: sharesView(data, contract)}
}

/**
 * Stops a step that comes before the settlement in advance, when no channel is known yet.
 */
const settlementOf = ({insurance}: Contract) => insurance ?? fail('medical.unsettled', '请先进行医保预结算')

function chooseAccount(call: CallOf<typeof postApiAgainFeeUploadIn>) {
  const contract = unpaidIn(call)
  // The flag says that the account is used, the field that it is kept, hence the negation. A
  // missing flag therefore keeps the account. The channel stays as it was settled, and the shares
  // are worked out anew with this choice.
  contract.insurance = {...settlementOf(contract), keepsAccount: !call.body.acctUsedFlag}
  return {output: sharesView(call.data, contract)}
}

function pay(call: CallOf<typeof postApiWxMiPay>) {
  const contract = unpaidIn(call)
  const {channel} = settlementOf(contract)
  // The ! relies on unpaidIn, which has just checked the same due. The payment is only opened
  // here, and the page at pay_url gets its id to go on with.
  const {id} = openPayment(call.data, {contract, due: dueOf(contract)!, channel}, call.now)
  return {err_code: '0', pay_appid: PAYMENT_APP, pay_url: `${INSURANCE_PAGES.pay}?payment=${id}`}
}

function findResult(call: CallOf<typeof postMedicalInsuranceQueryPayResult>) {
  const contract = contractIn(call)
  const last = contract.payments.at(-1)
  const isUnderWay = last?.status === PAYMENT_STATUS.PENDING
  // 1 means paid and 0 that the last payment is still pending. Everything else is 2, including a
  // contract with no payment yet. Earlier attempts don't count, only the last.
  return {payStatus: isPaid(contract) ? 1 : isUnderWay ? 0 : 2, payMethod: last?.channel}
}

function findShares(call: CallOf<typeof postQueryPayAmount>): PaidShares {
  // Read from the contract as it stands, so the shares can be shown before and after payment
  // alike.
  const {goods, fund, account, cash, freight} = insuranceSharesOf(call.data, contractIn(call))
  return {
    totalAmt: toYuan(goods),
    fundPay: toYuan(fund),
    psnAcctPay: toYuan(account),
    cashFee: toYuan(cash),
    shippingAmt: toYuan(freight),
  }
}

/** The state of a payment by the insurance that pays in Alipay. */
function findInsurancePayment(call: CallOf<typeof postApiEBaoResult>): InsurancePayment {
  const contract = contractIn(call)
  const {address, code} = byId(call.data.orders, call.body.orderId)
  // The insurance takes back its share if the order closes unpaid.
  const paid = contract.closedAt ? [] : contract.payments.filter(({status}) => status === PAYMENT_STATUS.SUCCESS)
  const isInsurance = ({channel}: {channel: string}) => channel === PAY_CHANNEL_ENUM.SHANGHAI_MEDICAL_INSURANCE_ALIPAY
  // Splits the successful payments by channel and adds up each part. An empty part gives 0, which
  // the status below treats as nothing paid.
  const [byInsurance, byBuyer] = [paid.filter(isInsurance), paid.filter((one) => !isInsurance(one))].map((payments) =>
    sumBy(payments, ({amount}) => amount),
  )
  // The total comes from all dues, not from the payments. With dues of 100 and 70 paid by
  // insurance, orderFee is 100 - 70 - 0 = 30 and payStatus is 0, as the buyer's part is still
  // open.
  const total = sumBy(contract.dues, ({amount}) => amount)
  // Only the latest insurance payment counts, so a new attempt clears an earlier failure. A closed
  // contract counts as failed, and with no attempt at all the status is null.
  const hasFailed = contract.closedAt || contract.payments.findLast(isInsurance)?.status === PAYMENT_STATUS.FAILED
  return {
    payStatus: isPaid(contract) ? 1 : byInsurance ? 0 : hasFailed ? 2 : null,
    orderId: call.body.orderId,
    orderSn: code,
    totalFee: toYuan(total),
    ebaoAmount: toYuan(byInsurance),
    thirdAmount: toYuan(byBuyer),
    orderFee: toYuan(total - byInsurance - byBuyer),
    receiveName: address?.personName,
    receivePhone: address?.personPhone,
    receiveAddress: address?.fullAddress,
  }
}

/**
 * Both insurances share chooseAccount, since it keeps whichever channel was settled before.
 */
export const medicalInsurance: Service = {
  // The owner of the phone has a single WeChat account.
  'GET /api/basic/childrenProtect/getOpenId': (_: CallOf<typeof getWXUserId>) => ({openId: 'wechat-person'}),
  'POST /api/trade/medical/getAuthUrl': getAuthPage,
  'POST /api/trade/medical/queryAuthResult': authorise,
  'POST /api/trade/medical/presettle': preSettle,
  'POST /api/trade/medical/againFeeUploadIn': chooseAccount,
  'POST /api/trade/order/yyb/beforePayOrder': prepare,
  'POST /api/trade/order/yyb/againFeeUploadIn': chooseAccount,
  'POST /api/trade/medicalInsurance/wxMiPay': pay,
  'POST /api/trade/medicalInsurance/queryPayResult': findResult,
  'POST /api/trade/medical/queryPayAmount': findShares,
  'POST /api/trade/medicalInsurance/queryPay': findInsurancePayment,
}
