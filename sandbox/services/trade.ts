import {fail, newId, type Call, type Service} from '../service'

type Payment = {id: number; begunAt: number}

/** A buyer takes a moment to pay, and the bank another to confirm it. */
function recordStatus(payment?: Payment) {
  const seconds = payment ? (Date.now() - payment.begunAt) / 1000 : 0
  return seconds < 3 ? 'PAY_UNPAID' : seconds < 9 ? 'PAY_PENDING' : 'PAY_SUCCESS'
}

export const trade: Service = {
  /** The first question about a trade begins its payment: whoever waits for the result has been at the cashier's. */
  'POST /api/trade/order/pay-result/query': ({user, query: {contractId}}) => {
    const payment = (user.payments[contractId] ??= {id: newId(), begunAt: Date.now()})
    return {
      paymentRecord: {id: payment.id, recordStatus: recordStatus(payment), updatedAt: Date.now()},
      tradeContract: {id: contractId, contractCode: `T${contractId}`, tradeOrderList: []},
    }
  },
  'POST /api/trade/order/pay/secondary-pay': ({user, body}: Call<{contractId: number}>) => {
    const payment = user.payments[body.contractId]
    return {paymentRecordId: payment?.id, paymentRecordStatus: recordStatus(payment)}
  },
  'POST /api/trade/order/pay/close-record': ({user, body}: Call<{tradeContractId: number}>) => {
    const payment = user.payments[body.tradeContractId]
    if (recordStatus(payment) === 'PAY_SUCCESS') fail('trade.pay.done', '订单已支付成功，请勿重复支付')
    delete user.payments[body.tradeContractId]
    return true
  },
}
