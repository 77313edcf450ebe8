/*
 * Pays an unpaid order again with the backend's module mocked, and checks where the shopper is
 * led. Each case sets the last payment's state with `last`, starts `payUnpaidOrder` through `pay`
 * and reads the recorded calls.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import * as api from '@/api/trade/payment'
import {Portal} from '@/kit/portal'
import {NavigationService} from '@/services/navigation'
import {payUnpaidOrder} from '.'

jest.mock('@/api/trade/payment')
const backend = jest.mocked(api)

const later = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  // The calls of `navigate` are compared in full, so those of one case must not stay for the next.
  jest.resetAllMocks()
})

describe('an unpaid order', () => {
  const order = {tradeId: 'k', contractId: 7, shopId: 3, medicalType: 'DALIAN_MEDICAL', needDaLianHipp: true}
  const navigate = jest.spyOn(NavigationService, 'navigate')
  const pay = (options = {}) => payUnpaidOrder({...order, ...options, signal: new AbortController().signal})
  const last = (paymentRecordStatus?: string) =>
    backend.postApiTradeOrderPaySecondaryPay.mockResolvedValue({paymentRecordStatus, paymentRecordId: 5} as never)

  // In the second row the insurance has paid its part, so even PAY_SUCCESS leads to the cashier,
  // and `needDaLianHipp` turns from true to false. In the last row it is undefined and becomes
  // false.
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

  test.each(['PAY_PENDING', 'PAY_IN_REVIEW'])('can be paid again only after %s is closed', async (status) => {
    const close = backend.postApiTradeOrderPayCloseRecord
    const press = (answer: string) => act(async () => fireEvent.press(screen.getByText(answer)))
    render(<Portal.Host />)
    last(status)
    // A close that fails rejects `payUnpaidOrder` too, and nothing else here would catch that.
    const ask = () => void pay().catch(() => {})
    // Two calls at once, as after a double tap, must put one question on the screen.
    await act(async () => void [ask(), ask()])
    expect(screen.getAllByText(/重复支付风险/)).toHaveLength(1)

    await press('再想想')
    expect(close).not.toHaveBeenCalled()
    await later(1000)
    await act(async () => ask())
    // The rejection leaves `payUnpaidOrder` before it navigates, so the cashier stays shut.
    close.mockRejectedValueOnce(new Error('paid meanwhile'))
    await press('继续支付')
    expect(navigate).not.toHaveBeenCalled()

    await later(1000)
    close.mockResolvedValueOnce(true)
    await act(async () => ask())
    await press('继续支付')
    expect(close).toHaveBeenLastCalledWith({paymentRecordId: 5, tradeContractId: 7})
    expect(navigate.mock.calls).toEqual([['Cashier', order]])
  })
})
