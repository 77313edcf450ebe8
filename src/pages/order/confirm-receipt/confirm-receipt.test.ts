/*
 * Plays a buyer's way through the confirmation page against a sandbox backend: cancelling, a
 * failed request, a success and a lost answer, in that order. Each step relies on the parcels left
 * by the one before.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

const as = mobiles.shopper

test('the buyer confirms each parcel, and can then evaluate the order', async () => {
  const {sandbox, sent, shown, stack} = await openPage(
    'OrderConfirm',
    {orderId: 701100},
    {
      as,
      also: ['OrderConfirmed'],
      // After this, the second parcel is on its way too.
      async before(sandbox) {
        await sandbox.setData({orders: {701100: {isResting: false}}})
        await sandbox.passTime(60)
      },
    },
  )
  expect(screen.getAllByText(/^包裹\d$/)).toHaveLength(2)
  // The last button with this label belongs to the last parcel, so this works with two parcels as
  // well as with one.
  const ask = () => press(screen.getAllByText('确认收货').at(-1)!)
  const confirm = async () => {
    await ask()
    await press('确认收货')
  }
  await ask()
  await press('取消')
  expect(sent('*/to-sign')).toEqual([])
  await sandbox.trouble('*/to-sign', {does: 'fail', message: '系统繁忙', times: 1})
  await confirm()
  expect(screen.getAllByText(/^包裹\d$/)).toHaveLength(2)

  // With two parcels left, the last button but one belongs to the first parcel.
  await press(screen.getAllByText('确认收货').at(-2)!)
  expect(screen.getByText('感冒灵颗粒 10g×9袋 等2件\n松果速运 SG7300701107')).toBeOnTheScreen()
  await press('确认收货')
  expect(screen.queryByText('包裹1')).toBeNull()
  // The remaining parcel is still number 2 although it is now alone in the list.
  expect(screen.getByText('包裹2')).toBeVisible()
  await sandbox.trouble('*/to-sign', {does: 'lose-answer', times: 1})
  await confirm()
  await pass(300) // The message about the lost answer fades.
  expect(screen.queryByText('请求响应异常')).toBeNull()
  // The three requests are the failed one, the one for the first parcel and the one whose answer
  // was lost. Cancelling sent none.
  expect(sent('*/to-sign')).toHaveLength(3)
  expect(shown()).toMatchObject({name: 'OrderConfirmed', params: {orderId: 701100}})
  expect(stack()).not.toContain('OrderConfirm')
  await press('立即评价')
  expect(shown()).toMatchObject({name: 'CreateComment', params: {orderId: 701100}})
})

// For the order 0 the page has an empty result without asking the backend.
test.each([700100, 0])('the page says that the order %d has no parcels to confirm', async (orderId) => {
  await openPage('OrderConfirm', {orderId}, {as})
  expect(screen.getByText('暂无包裹信息~')).toBeVisible()
})
