/*
 * Checks the page of the paid membership in its different states, and the purchase that starts
 * there. The main concern is that nobody pays twice: the tests change the membership in the
 * sandbox behind the app's back, and then watch whether the page notices it on a return or at the
 * press of the button. Others cover an expired login, a missing retail format and a membership
 * that no shop sells.
 */
import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {getPathOf} from '@/services/links'
import {NavigationService} from '@/services/navigation'
import {change, leaveAndReturn, mobiles, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const open = (paidServiceRecord: object | null, {data = {}, also = []}: {data?: object; also?: RouteName[]} = {}) =>
  openPage('PayingMemberCenterPage', undefined, {
    as: mobiles.shopper,
    also: ['RightsDetailPage', ...also],
    // Extra data is spread last, so a "users" key in it would replace the membership record set
    // here.
    before: (sandbox) => sandbox.setData({users: {90001: {member: {paidServiceRecord}}}, ...data}),
  })

test.each([
  {status: 'DISABLED', card: '暂未开通付费会员', title: '精选权益', way: '立即开通'},
  {status: 'EXPIRED', card: '暂未开通付费会员', title: '精选权益', way: '立即开通'},
  {status: 'ENABLED', card: '有效期至：2030-01-31', title: '权益介绍', way: '我要续费'},
])(
  'a membership in the state $status shows "$card", its own rights and the button "$way"',
  async ({status, card, title, way}) => {
    // Midnight in China is still 30 January, 16:00, in UTC. The card must show the 31st, so the
    // date has to be worked out in China's time zone.
    const {shown} = await open({
      paidServiceRecordStatusDict: status,
      expiredAt: Date.parse('2030-01-31T00:00+08:00'),
    })
    for (const text of [card, title]) expect(screen.getByText(text)).toBeVisible()
    await press('专家讲座')
    expect(screen.getByText(/^每周一场线上健康讲座/)).toBeVisible()
    await change(NavigationService.goBack)
    await press(way)
    expect(shown().params).toEqual({itemId: 91504, shopId: 303})
  },
)

const bought = {paidServiceRecordStatusDict: 'ENABLED', expiredAt: Date.parse('2030-01-31T12:00+08:00')}
const buyElsewhere = ({setData}: Sandbox) => setData({users: {90001: {member: {paidServiceRecord: bought}}}})

test.each([
  {where: 'to the page', comeBack: leaveAndReturn},
  {where: 'to the app', comeBack: visitOtherApp},
])('whoever has paid meanwhile sees it on each return $where, and a failure changes nothing', async ({comeBack}) => {
  const {sandbox} = await open(null)
  // The page is already open without a membership, so only asking again can reveal the purchase.
  await buyElsewhere(sandbox)
  await comeBack()
  expect(screen.getByText('有效期至：2030-01-31')).toBeVisible()
  // The next request fails, but the membership known so far stays on show, and the error message
  // doesn't appear.
  await sandbox.trouble('*/profile/get', {does: 'fail', message: '系统繁忙'})
  await comeBack()
  expect(screen.getByText('有效期至：2030-01-31')).toBeVisible()
  expect(screen.queryByText('系统繁忙')).toBeNull()
})

test('a membership that was just bought on another phone isn’t offered again, even if an answer gets lost', async () => {
  const {sandbox, stack} = await open(null)
  await buyElsewhere(sandbox)
  // One answer gets lost, so the membership is found only because askForMembership asks a second
  // time.
  await sandbox.trouble('*/profile/get', {does: 'lose-answer', times: 1})
  await press('立即开通')
  await pass(500)
  expect(screen.getByText('页面已更新，请核对后再操作')).toBeOnTheScreen()
  expect(stack()).toEqual(['Main', 'PayingMemberCenterPage'])
  // The page now knows of the membership, so this press is a renewal and may go on to the item.
  await press('我要续费')
  expect(stack().at(-1)).toBe('ItemDetailWithoutId')
})

test('whoever’s login has expired still gets to the membership’s item by one press', async () => {
  const {sandbox, stack} = await open(null)
  // The page has been loaded with a valid login, so the press is the first to meet the expired
  // one. No login page may get in between.
  await sandbox.endLogin()
  await press('立即开通')
  expect(stack()).toEqual(['Main', 'PayingMemberCenterPage', 'ItemDetailWithoutId'])
})

test('after a reload, the page of the membership’s item still finds it', async () => {
  const {shown} = await open(null, {also: ['ItemDetail', 'ItemDetailWithoutId']})
  await press('立即开通')
  const {name, params} = shown()
  await change(NavigationService.goBack)
  // Opening the item by its path shows that the parameters survive being written into a link and
  // read back.
  await change(() => NavigationService.openLink(getPathOf(name, params)))
  expect(screen.getByText('松果湾尊享会员 月卡')).toBeOnTheScreen()
})

test('a member without a retail format gets the offer of the usual one, also if the member loads only here', async () => {
  const {sandbox, sent} = await openPage('PayingMemberCenterPage', undefined, {
    as: mobiles.shopper,
    async before({setData, trouble}) {
      // The profile can't be loaded at first, so the page starts without a member and gets one
      // only after the retry.
      await setData({users: {90001: {member: {retailFormatId: null as never}}}})
      await trouble('*/profile/get', {does: 'offline'})
    },
  })
  await sandbox.endTrouble()
  await press('重试')
  await press('立即开通')
  // Each query goes out once, and not an extra time before the member is known.
  for (const path of ['*/benefit/query', '*/paid/query'])
    expect(sent(path).map(({body}) => body)).toEqual([expect.objectContaining({retailFormatId: 1})])
})

test('if no shop sells the membership, a message says so and the page stays', async () => {
  // Shop item 31504 gets another product, so no item is found for the membership and the purchase
  // ends with the message.
  const {stack} = await open(null, {data: {shopItems: {31504: {productId: 101}}}})
  await press('立即开通')
  expect(screen.getByText('未查询到付费会员商品信息')).toBeOnTheScreen()
  expect(stack()).toEqual(['Main', 'PayingMemberCenterPage'])
})
