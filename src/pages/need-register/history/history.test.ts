/*
 * Opens the page of past requests on a test backend, first as a shopper with seven entries and
 * then as a guest.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press, scrollToEnd} from '@/testing/open-page'

const PAGE = '/api/trade/demand/pageByUser'

test('past requests come five at a time, and a reply can be read', async () => {
  const {sent, stack} = await openPage('PreNeedRegister', {}, {as: mobiles.shopper, over: ['NeedRegister']})
  expect(screen.getAllByText('药品名称')).toHaveLength(5)
  await scrollToEnd()
  expect(screen.getAllByText('药品名称')).toHaveLength(7)
  await scrollToEnd()
  // Pages of five cover the seven entries in two requests, 5 + 2, so the last scroll must not ask
  // for a third.
  expect(sent(PAGE).map(({body}) => body)).toMatchObject(
    [1, 2].map((pageNo) => ({registerId: 90001, pageSize: 5, pageNo})),
  )

  // A card that still waits has no press handler, so nothing may open.
  await press(screen.getAllByText('未回复')[0]!)
  expect(screen.queryByText('回复信息')).toBeNull()
  await press(screen.getAllByText('已回复')[0]!)
  expect(screen.getByText('已为您从其他门店调货，请到滨江路店购买。')).toBeOnTheScreen()
  await press('关闭')
  // The form already lies beneath this page, so the button must not stack a second copy.
  await press('需求登记')
  expect(stack()).toEqual(['Main', 'NeedRegister'])
})

test('a guest is led to the login page, and no request is sent', async () => {
  const {sent, shown} = await openPage('PreNeedRegister', {})
  expect(shown().name).toBe('Login')
  expect(sent(PAGE)).toHaveLength(0)
})
