/*
 * Opens the result page with parameters that claim success, and checks that the heading follows
 * the order's data in the sandbox instead.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import {placeInsuredOrder} from '../shared/insurance/testing'

test.each([
  {paidAt: undefined, says: '支付失败 ¥20.00'},
  {paidAt: 1, says: '就医费用支付成功 ¥20.00'},
])(
  'the insurer decides on the result, not the link: an order paid at $paidAt shows "$says"',
  async ({paidAt, says}) => {
    // `as never` lets `told` be text, as a link would bring it, although its type wants an object.
    await openPage('EBaoResult', {orderId: '5', payResult: '1', told: '{"payResult":1}'} as never, {
      as: mobiles.shopper,
      async before(sandbox) {
        await placeInsuredOrder(sandbox)
        // The due of 2500 is the 20.00 in the heading plus 5.00 of freight. Without `paidAt` it is
        // unpaid.
        await sandbox.setData({contracts: {7: {dues: [{id: 1, payKey: 'P7', amount: 2500, paidAt}]}}})
      },
    })
    expect(screen.getByText(says)).toBeVisible()
    expect(textsOnScreen()).toContain('医保统筹基金支付金额 | ¥12.00 | 医保个人账户支付金额 | ¥6.00')
    expect(textsOnScreen()).toContain('自费支付金额 | ¥2.00 | 其他支付金额 | ¥5.00')
  },
)
