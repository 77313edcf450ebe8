/*
 * Tests the page of member levels from the outside: what it shows, which requests it sends and
 * which visits it reports. The first tests and the table go through open, which switches tracking
 * on and can replace the member's levels first. The last test opens the page itself, because it
 * needs the profile request to fail.
 */
import {screen} from '@testing-library/react-native'
import type {OwnLevel} from '@/api/member/profile'
import {sendEvent} from '@/platform/event-sender'
import {getEnvAsync} from '@/services/environment'
import {mobiles, openPage, press} from '@/testing/open-page'

// The mock records the events instead of sending them. Jest moves this call above the imports, so
// the page gets the mock as well.
jest.mock('@/platform/event-sender', () => ({sendEvent: jest.fn()}))

// Calls would otherwise pile up from test to test, and the visit test expects exactly one under
// the route's name.
beforeEach(() => jest.mocked(sendEvent).mockClear())

const open = (levelList?: OwnLevel[]) =>
  openPage('MineRightsPage', undefined, {
    as: mobiles.shopper,
    async before(sandbox) {
      Object.assign(await getEnvAsync(), {enableTrack: true})
      // An empty list is truthy, so it does replace the member's levels. Only a call without the
      // argument keeps those of the sandbox.
      if (levelList) await sandbox.setData({users: {90001: {member: {levelList}}}})
    },
  })

test('a member sees their progress and the rights of their level', async () => {
  const {sent, shown} = await open()
  expect(screen.getByText('当前等级')).toBeVisible()
  expect(screen.getByText('银卡会员权益')).toBeVisible()
  // All cards show the same current value, but just one of them needs 1000.
  expect(screen.getAllByText(/^成长值：\d+ \/ 1000$/)).toHaveLength(1)
  // Arrays must match in length here, so this also proves that opening the page asks for the
  // difference of one level only.
  expect(sent('*/difference/query').map(({body}) => body)).toMatchObject([
    {ownerType: 'Member', ownerId: 70001, levelTemplateId: 1, levelId: 2},
  ])
  await press('生日礼遇')
  expect(shown()).toMatchObject({name: 'RightsDetailPage', params: {levelId: 2, index: 2}})
})

test('a visit is reported under the title, and under the route’s name', async () => {
  await open()
  const visits = jest.mocked(sendEvent).mock.calls.map(([{args}]) => args)
  // Taking the first match apart from the rest lets the test check its contents and also that
  // there is no second one.
  const [visit, ...others] = visits.filter(({Um_Key_PageName: name}) => name === 'MineRightsPage')
  expect(visit).toMatchObject({Um_Key_PageCategory: '其他', Um_Key_GoodsID: '', Um_Key_UserID: '90001'})
  expect(visit).not.toHaveProperty('UM_Key_ShopID')
  expect(others).toEqual([])
  expect(visits).toContainEqual(expect.objectContaining({Um_Key_PageName: '会员等级'}))
})

/**
 * No level on offer has the id 77, so Levels finds no own card and begins with the first level.
 */
const level = {id: 77, levelStatusDict: 'ENABLED', levelTemplate: {id: 1}}

test.each([
  {why: 'without a level', levelList: [], shows: '暂无可享权益'},
  {why: 'whose level is no longer offered', levelList: [level], shows: '普通会员权益'},
])('a member $why sees $shows', async ({levelList, shows}) => {
  await open(levelList)
  expect(screen.getByText(shows)).toBeVisible()
  // In both cases no card is the member's own, so the tag must not appear.
  expect(screen.queryByText('当前等级')).toBeNull()
})

test('if the member fails to load, the page gives the reason instead of saying that there are no rights', async () => {
  const {sandbox} = await openPage('MineRightsPage', undefined, {
    as: mobiles.shopper,
    // Set before the page opens and without a number of times, so the request keeps failing until
    // endTrouble.
    before: (one) => one.trouble('*/profile/get', {does: 'fail'}),
  })
  expect(screen.getByText('服务开小差了，请稍后再试')).toBeVisible()
  expect(screen.queryByText('暂无可享权益')).toBeNull()
  await sandbox.endTrouble()
  await press('重试')
  expect(screen.getByText('银卡会员权益')).toBeVisible()
})
