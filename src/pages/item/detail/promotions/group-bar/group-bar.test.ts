/*
 * Goes from a group in the item page's bar through the SKU sheet to a submitted order, and checks
 * that the order carries the id of the chosen group.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

test('whoever chooses a stranger’s group joins that one', async () => {
  const {sandbox} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10601},
    {as: mobiles.shopper, also: ['PreOrder']},
  )
  await press(screen.getAllByRole('button', {name: /^去拼单/})[0]!)
  await press('参与拼团')
  await press('拼团购买')
  await press('我已阅读并完全同意接受')
  await pass(500)
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{groupId: 851}])
})
