/*
 * Opens both insurance pages outside a mini program, and checks that they show the hint, send no
 * medical request and lead back to the page beneath.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

test.each(['EBaoDetail', 'EBaoRefuse'] as const)(
  '%s on a phone tells that it needs WeChat, and leads back',
  async (page) => {
    const {shown, sent} = await openPage(page, {}, {as: mobiles.shopper, over: ['About']})
    expect(screen.getByText('请在微信小程序中使用医保支付')).toBeVisible()
    expect(sent('*/medical/*')).toEqual([])
    await press(screen.getAllByText('返回').at(-1)!)
    expect(shown().name).toBe('About')
  },
)
