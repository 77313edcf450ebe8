import {act, fireEvent, render, screen} from '@testing-library/react-native'
import * as api from '@/api/trade/payment'
import {Portal} from '@/kit/portal'
import {NavigationService} from '@/services/navigation'
import {awaitPaymentResult, payUnpaidOrder, stopAwaitingPayment} from '.'

jest.mock('@/api/trade/payment')
const backend = jest.mocked(api)

const later = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.resetAllMocks()
})

describe('the result of a payment', () => {
  const ask = backend.postApiTradeOrderPayResultQuery
  const payment = {contractId: 7, payUniqueKey: 'k'}
  const record = (recordStatus: string) => ({paymentRecord: {recordStatus}}) as api.PaymentResult
  const wait = (options = {}) => {
    const tell = jest.fn()
    void awaitPaymentResult({...payment, ...options}).then(tell)
    return tell
  }

  test.each([
    {says: ['PAY_SUCCESS'], result: 'success'},
    {says: ['PAY_PENDING', 'PAY_PENDING', 'PAY_SUCCESS'], result: 'success'},
    {says: ['PAY_PENDING', 'PAY_CLOSED'], result: 'failed'},
    {says: ['PAY_UNPAID'], result: 'failed'},
    {says: ['PAY_UNPAID', 'PAY_PENDING', 'PAY_SUCCESS'], isAppWeChat: true, result: 'success'},
    {says: ['offline', 'offline', 'offline', 'PAY_SUCCESS'], result: 'success'},
    {says: ['nothing'], result: 'failed'},
  ])('is $result after the answers $says', async ({says, result, ...options}) => {
    const start = Date.now()
    const askedAfter: number[] = []
    ask.mockImplementation(async () => {
      const one = says[askedAfter.length]!
      askedAfter.push(Date.now() - start)
      if (one === 'offline') throw new Error(one)
      return one === 'nothing' ? null : record(one)
    })
    const tell = wait(options)
    await later(60_000)
    expect(askedAfter).toEqual(says.map((_, index) => index * 3000))
    expect(ask).toHaveBeenCalledWith(payment)
    expect(tell).toHaveBeenCalledWith({result, data: says.includes('nothing') ? {} : record(says.at(-1)!)})
  })

  test('is not told after the buyer has left, neither between two requests nor during one', async () => {
    ask.mockResolvedValue(record('PAY_PENDING'))
    const tell = wait()
    await later(0)
    stopAwaitingPayment()
    await later(9000)
    expect(ask).toHaveBeenCalledTimes(1)

    ask.mockResolvedValue(record('PAY_SUCCESS'))
    const tellToo = wait()
    stopAwaitingPayment()
    await later(9000)
    expect([tell, tellToo].flatMap(({mock}) => mock.calls)).toEqual([])
  })

  test('is not mixed up with that of an earlier payment', async () => {
    ask.mockResolvedValueOnce(record('PAY_PENDING'))
    const first = wait()
    await later(1000)
    ask.mockResolvedValueOnce(record('PAY_PENDING')).mockResolvedValueOnce(record('PAY_PENDING'))
    const second = wait()
    await later(5000)
    ask.mockResolvedValueOnce(record('PAY_SUCCESS'))
    await later(1000)
    expect(first).not.toHaveBeenCalled()
    expect(second.mock.calls).toEqual([[{result: 'success', data: record('PAY_SUCCESS')}]])
  })
})

describe('an unpaid order', () => {
  const order = {tradeId: 'k', contractId: 7, shopId: 3, medicalType: 'DALIAN_MEDICAL', needDaLianHipp: true}
  const navigate = jest.spyOn(NavigationService, 'navigate')
  const pay = (options = {}) => payUnpaidOrder({...order, ...options})
  const last = (paymentRecordStatus?: string) =>
    backend.postApiTradeOrderPaySecondaryPay.mockResolvedValue({paymentRecordStatus, paymentRecordId: 5} as never)

  test.each([
    ['PAY_SUCCESS', {}, 'Checkout', {tradeId: 'k', contractId: 7}],
    ['PAY_SUCCESS', {isBlance: true}, 'Cashier', {...order, medicalType: undefined, needDaLianHipp: false}],
    ['PAY_UNPAID', {}, 'Cashier', order],
    ['PAY_FAILED', {needDaLianHipp: undefined}, 'Cashier', {...order, needDaLianHipp: false}],
  ])('after %s and with %j leads to %s', async (status, options, page, params) => {
    last(status)
    await pay(options)
    expect(navigate.mock.calls).toEqual([[page, params]])
  })

  test('can be paid again only after its pending payment is closed', async () => {
    const close = backend.postApiTradeOrderPayCloseRecord
    const confirm = () => act(async () => fireEvent.press(screen.getByText('继续支付')))
    render(<Portal.Host />)
    last('PAY_PENDING')
    const ask = () => void pay().catch(() => {})
    await act(async () => void [ask(), ask()])
    expect(screen.getAllByText(/重复支付风险/)).toHaveLength(1)

    close.mockRejectedValueOnce(new Error('paid meanwhile'))
    await confirm()
    expect(navigate).not.toHaveBeenCalled()

    await later(1000)
    close.mockResolvedValueOnce(true)
    await act(async () => ask())
    await confirm()
    expect(close).toHaveBeenLastCalledWith({paymentRecordId: 5, tradeContractId: 7})
    expect(navigate.mock.calls).toEqual([['Cashier', order]])
  })
})
