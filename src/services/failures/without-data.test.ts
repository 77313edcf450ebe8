/*
 * Brings each form to the point where one press sends it, then answers that press with null in
 * place of data. The app must report a failure and leave the button usable, so that a second press
 * sends the request again.
 */
import {screen} from '@testing-library/react-native'
import {proveNumber} from '@/testing/captcha'
import {fill, mobiles, openPage, press} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'

const as = mobiles.shopper
/**
 * Bound to the start only, so more text may follow in the toast.
 */
const RETRY = /^操作失败请重试！/

test.each([
  {
    what: 'a payout',
    path: '*/withdraw/apply',
    open: () => openPage('DistributionWithdraw', {payMethod: {id: 1}}, {as: mobiles.employee}),
    button: '申请发放',
    failed: RETRY,
  },
  {
    what: 'an exchange of points',
    path: '*/point/exchange',
    open: () => openPage('HealthyBeansExchange', {cardNo: '310000900011', merchantId: 31, pointTypeId: 1}, {as}),
    button: '立即兑换',
    failed: /^兑换失败！/,
  },
  {
    what: 'a member card',
    path: '*/receive/card',
    async open() {
      phoneIn('上海市')
      const page = await openPage(
        'MemberChooseRegisterStore',
        {},
        {
          as,
          // Takes away the shopper's cards before the page opens, so that none is there already.
          before: (sandbox) => sandbox.setData({users: {90001: {cards: [], oldCards: []}}}),
        },
      )
      await press(screen.getByRole('radio', {name: /梧桐里店/}))
      return page
    },
    button: '确认开通',
    failed: RETRY,
  },
  {
    what: 'a claim',
    path: '*/buyer/apply',
    async open() {
      const params = {tradeOrderId: 701700, tradeOrderLineId: '701701', asType: 'SALE_REFUND'}
      const page = await openPage('AsApply', params, {as})
      await press('售后原因')
      await press('确定')
      return page
    },
    button: '提交',
    failed: RETRY,
  },
  {
    what: 'a new phone number',
    path: '*/mobile/reset',
    // The captcha is passed twice, once before the next step and once after the new number is
    // filled in. The tested press comes only then.
    async open() {
      const page = await openPage('UpdatePhone', {}, {as})
      await proveNumber()
      await press('下一步')
      await fill('新手机号', '19900007777')
      await proveNumber()
      return page
    },
    button: '完成',
    failed: RETRY,
  },
])('an answer without data doesn’t prove $what, and the next press sends it', async ({open, path, button, failed}) => {
  const {sandbox, sent} = await open()
  // Only the first press gets the empty answer; the second is answered as usual.
  await sandbox.trouble(path, {does: 'answer', data: null, times: 1})
  await press(button)
  expect(screen.getAllByTestId('toast-message').at(-1)).toHaveTextContent(failed)
  await press(button)
  // Counts from the opening of the page, so it also proves that the steps in `open` sent nothing
  // to this path.
  expect(sent(path)).toHaveLength(2)
})
