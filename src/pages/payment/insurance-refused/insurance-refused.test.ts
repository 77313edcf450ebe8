import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

test.each(['EBaoDetail', 'EBaoRefuse'] as const)(
  'a phone, which is no mini program, leads back from %s',
  async (page) => {
    const {shown, sent} = await openPage(page, {}, {as: mobiles.shopper, over: ['About']})
    expect(screen.getByText('请在微信小程序中使用医保支付')).toBeVisible()
    expect(sent('*/medical/*')).toEqual([])
    await press(screen.getAllByText('返回').at(-1)!)
    expect(shown().name).toBe('About')
  },
)
