import {screen} from '@testing-library/react-native'
import {openPage} from '@/testing/open-page'

const RESULT = '*/queryPayResult'

test.each([
  {given: {orderId: 9, type: 'MT', payStatus: '1'}, says: '支付成功', asked: 0},
  {given: {orderId: 9, type: 'MT', payStatus: '700', errMsg: '医保拒付'}, says: '支付失败', asked: 0},
  {given: {schemeQuery: 'orderId%3D9%26type%3DMT'}, says: '支付失败', asked: 0},
  {given: {schemeQuery: 'orderId%3D9%26type%3DSZWJCF'}, says: '支付中', asked: 1},
  {given: {}, says: '支付失败', asked: 0},
])('with $given it says $says', async ({given, says, asked}) => {
  const before = (sandbox: {trouble: (path: string, trouble: {does: 'fail'}) => unknown}) =>
    sandbox.trouble(RESULT, {does: 'fail'})
  const {sent} = await openPage('PlatformEBaoResult', given, {before})
  expect(screen.getByText(says)).toBeVisible()
  expect(screen.getByText(given.errMsg ?? '请返回查看订单！')).toBeVisible()
  expect(sent(RESULT)).toHaveLength(asked)
})
