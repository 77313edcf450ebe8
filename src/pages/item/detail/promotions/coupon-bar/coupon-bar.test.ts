import {fireEvent, screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const COUPONS = '*/queryCampaignCoupon'

const open = (before?: Options['before']) =>
  openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, {as: mobiles.shopper, before})

const isSheetOpen = () => !!screen.queryByText('选择规格')

test.each([1500, 9000])('an item doesn’t wait for coupons, which show when they come after %d ms', async (ms) => {
  await open(({trouble}) => trouble(COUPONS, {does: 'slow', ms}))
  await pass(400)
  expect(screen.getByText('已选')).toBeVisible()
  expect(screen.queryByText('领券')).toBeNull()
  await pass(ms - 400)
  expect(screen.getByText('领券')).toBeVisible()
  fireEvent.press(screen.getByText('已选')) // The coupons have just pushed it down, to where something else was.
  await settle()
  expect(isSheetOpen()).toBe(false)
  await press('已选')
  expect(isSheetOpen()).toBe(true)
})

test.each([COUPONS, '*/page-comment-with-children'])('no purchase waits for %s', async (request) => {
  const {shown} = await open(({trouble}) => trouble(request, {does: 'hang'}))
  await pass(400)
  await press('立即购买')
  await press(screen.getByRole('checkbox', {name: '语音款'}))
  await press(screen.getAllByRole('button', {name: '立即购买'}).at(-1)!)
  expect(shown().name).toBe('PreOrder')
})

const offer = (couponName: string) => [{promotionCampaignID: 1, coupons: [{coupon: {id: 1, couponName}}]}]

test('coupons belong to their pack, and an answer without data means that there are none', async () => {
  const {sandbox} = await open(({trouble}) => trouble(COUPONS, {does: 'answer', data: offer('标准款的券'), times: 1}))
  const choose = async (name: string, ...answers: (object | null)[]) => {
    for (const data of answers) await sandbox.trouble(COUPONS, {does: 'answer', data, times: 1})
    await press('已选')
    await press(screen.getByRole('checkbox', {name}))
    await press('关闭')
  }
  await sandbox.trouble('*/shopItem/dynamic', {does: 'fail', times: 1})
  await choose('语音款', offer('语音款的券'), offer('标准款的券')) // After the refusal, those of the shown pack are loaded again.
  expect(screen.queryByText('语音款的券')).toBeNull()
  expect(screen.getByText('标准款的券')).toBeVisible()

  await choose('语音款', offer('语音款的券'))
  expect(screen.queryByText('标准款的券')).toBeNull()
  expect(screen.getByText('语音款的券')).toBeVisible()
  await choose('标准款', null)
  expect(screen.queryByText('领券')).toBeNull()
})
