/*
 * Opens the partner's result page with honest, forged and linked parameters, and checks its text,
 * its hint and how often it asks for the result.
 */
import {screen} from '@testing-library/react-native'
import {openPage} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const RESULT = '*/queryPayResult'
/**
 * The request fails in each case, so a shown success can only come from `told`.
 */
const before = (sandbox: Sandbox) => sandbox.trouble(RESULT, {does: 'fail'})

const order = {orderId: 9, type: 'MT'}
/**
 * Both claims are plain strings, as in a link. The page must ignore them and ask once.
 */
const forged = {payStatus: '1', errMsg: '请致电退款', told: '{"payResult":1,"errMsg":"请致电退款"}'}

test.each([
  {given: {...order, told: {payResult: 1}}, says: '支付成功', asked: 0},
  {given: {...order, told: {payResult: 2, errMsg: '医保拒付'}}, says: '支付失败', hint: '医保拒付', asked: 0},
  {given: {...order, ...forged}, says: '支付中', asked: 1},
  {given: {schemeQuery: 'orderId%3D9%26type%3DMT'}, says: '支付失败', asked: 0},
  {given: {schemeQuery: 'orderId%3D9%26type%3DSZWJCF%26told%3D1'}, says: '支付中', asked: 1},
  {given: {}, says: '支付失败', asked: 0},
])('the result for $given is "$says"', async ({given, says, hint = '请返回查看订单！', asked}) => {
  const {sent} = await openPage('PlatformEBaoResult', given as never, {before})
  expect(screen.getByText(says)).toBeVisible()
  expect(screen.getByText(hint)).toBeVisible()
  expect(sent(RESULT)).toHaveLength(asked)
})
