/*
 * Opens the group page against a sandbox backend and checks what a shopper sees and where the
 * buttons lead. Many of the tests are about the last moments of a group, when the clock, a late
 * payment and a slow or failing backend can disagree. They set the end of the group a few seconds
 * from now and let time pass in steps. `trouble` makes the search slow, failing or fixed to one
 * answer, while `setData` changes what the sandbox knows.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import {setClock} from '@/utils/clock'

const as = mobiles.shopper
const group = {orderLineId: 700501, groupId: 700500}

test('a member invites friends with a poster, and sees when the group is complete', async () => {
  const {sandbox, sent} = await openPage('GroupDetail', group, {as})
  expect(screen.getByText('已有1人参团，还剩1个参团名额')).toBeVisible()
  await press('邀请参团')
  const [poster] = sent('*/item-share/generate')
  expect(poster?.query).toMatchObject({itemName: '头茬枸杞', price: '34.30', deletePrice: '49.00', isSunCode: 'true'})
  await press('取消')

  // The second buyer arrives while time passes in the sandbox. The trip to the order and back is
  // what brings the new state onto the page.
  await sandbox.passTime(20)
  await press('查看订单详情')
  await change(() => NavigationService.goBack())
  expect(screen.getByText('共2位好友参与拼团成功')).toBeVisible()
  expect(screen.getByText('去逛逛')).toBeVisible()
})

test.each([
  {groupStatus: 'EXPIRED', hasFailed: true},
  {groupStatus: 'CANCEL', hasFailed: true},
  {groupStatus: 'CONFIRMING', hasFailed: false}, // The app doesn't know this state.
])('a group in the state $groupStatus has failed: $hasFailed', async ({groupStatus, hasFailed}) => {
  // Both numbers are 2, so no buyer is lacking and the result can rest on nothing but
  // `groupStatus`.
  const data = {groupStatus, groupThreshold: 2, joinGroupNum: 2}
  await openPage('GroupDetail', group, {
    as,
    before: ({trouble}) => trouble('*/group-order/search', {does: 'answer', data}),
  })
  expect(screen.getByText('去逛逛')).toBeVisible()
  expect(!!screen.queryByText('很遗憾，此次拼团未成功')).toBe(hasFailed)
  expect(screen.queryByText(/参团名额/)).toBeNull()
})

test('a group that saves nothing shows one price', async () => {
  // Prices are in hundredths, so 34_30 is shown as ¥34.30. The usual price now equals the group's
  // price and isn't repeated as a former price.
  await openPage('GroupDetail', group, {as, before: ({setData}) => setData({shopSkus: {106011: {price: 34_30}}})})
  expect(screen.getAllByText('¥34.30')).toHaveLength(1)
})

test('the code on a poster leads to the item, where a friend can join the group', async () => {
  // The page gets nothing but `scene`, so `findGroup` has to turn the code into ids first. The
  // employee isn't a member and sees no link to an order.
  const {shown} = await openPage('GroupDetail', {scene: '700501-700500'}, {as: mobiles.employee})
  expect(screen.queryByText('查看订单详情')).toBeNull()
  await press('我要参团')
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopId: 301, shopItemId: 10601, groupId: 700500}})
})

/**
 * The question in the dialog that `askResult` opens once a group has failed.
 */
const isOver = '当前团已结束，是否需要新开团？'

test.each([
  {why: 'at once', trouble: null},
  {why: 'late', trouble: {does: 'slow', ms: 8000, times: 1}},
  {why: 'only after failures', trouble: {does: 'fail', times: 2}},
  {why: 'only after a late payment', trouble: {does: 'answer', data: {groupStatus: 'PROCESS'}, times: 1}},
] as const)(
  'a group that was filled in the last moment is never called over, if the backend tells $why',
  async (row) => {
    const groupExpiredAt = Date.now() + 2000
    const {sandbox} = await openPage('GroupDetail', group, {
      as,
      before: ({setData}) => setData({groups: {700500: {expiredAt: groupExpiredAt}}}),
    })
    // The second member is added after the page has loaded, so the page still believes that one
    // place is free.
    await sandbox.setData({groups: {700500: {members: [1, 2].map((id) => ({id, name: '晴川', avatar: ''}))}}})
    if (row.trouble) await sandbox.trouble('*/group-order/search', row.trouble)
    // Looks once a second, since a dialog that came too early must not go unnoticed. The 20
    // seconds reach past the group's end at 2 and past the 10 more that `findGroup` allows for
    // late payments.
    for (let second = 0; second < 20; second++) {
      await pass(1000)
      expect(screen.queryByText(isOver)).toBeNull()
    }
    expect(screen.getByText('共2位好友参与拼团成功')).toBeVisible()
  },
)

test.each([
  {why: 'ends', restTime: 2000},
  {why: 'has ended a moment before', restTime: -2000},
])('a group that $why has failed, also if the backend still calls it ongoing', async ({restTime}) => {
  // One buyer of two, in a state that stays PROCESS: here `statusOf` has to call the group
  // expired.
  const data = {groupStatus: 'PROCESS', groupExpiredAt: Date.now() + restTime, groupThreshold: 2, joinGroupNum: 1}
  await openPage('GroupDetail', group, {
    as,
    before: ({trouble}) => trouble('*/group-order/search', {does: 'answer', data}),
  })
  // After 3 seconds the group has been over for 1 or 5 seconds, which is within the 10 allowed.
  // After 15 more it is 16 or 20, and the dialog must be there.
  await pass(3000)
  expect(screen.queryByText(isOver)).toBeNull()
  await pass(15_000)
  expect(screen.getByText(isOver)).toBeOnTheScreen()
})

test('a group hasn’t failed only because the phone’s clock was put forward', async () => {
  await openPage('GroupDetail', group, {as})
  const twoDaysOn = new Date(Date.now() + 2 * 24 * 3600_000).toUTCString()
  // Puts the app's idea of the backend's time two days ahead. `findGroup` reads that time after
  // the answer has arrived, when it is right again.
  setClock(twoDaysOn, {sentAt: Date.now(), isFresh: true})
  await visitOtherApp()
  expect(screen.getByText('邀请参团')).toBeVisible()
})

test('when the group’s time is over, the user can open a new group', async () => {
  const {shown} = await openPage('GroupDetail', group, {
    as,
    before: (sandbox) => sandbox.setData({groups: {700500: {expiredAt: Date.now() + 2000}}}),
  })
  // The group has been over for just 1 second, too short for `statusOf` to step in, so the sandbox
  // itself must report the end.
  await pass(3000)
  expect(screen.getByText(isOver)).toBeOnTheScreen()
  await press('确定')
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopId: 301, shopItemId: 10601}})
})

test('a link to another group replaces everything on the open page', async () => {
  const {sandbox} = await openPage('GroupDetail', group, {as})
  // The search fails on purpose: if the page kept the former group while loading the next one, its
  // item would still be visible.
  await sandbox.trouble('*/group-order/search', {does: 'fail'})
  await change(() => NavigationService.navigate('GroupDetail', {scene: '700501-700500'}))
  expect(screen.queryByText('头茬枸杞')).toBeNull()
  await sandbox.endTrouble()
  await press('重试')
  expect(screen.getByText('头茬枸杞')).toBeVisible()
})
