/*
 * Opens the user's page on top of a sandbox backend and checks what it shows, which requests it
 * sends and where its buttons lead. The tests open it through `open`, except for one that needs
 * another page. Data and troubles that must exist from the start are set in `before`; those for a
 * later visit are set inside `leaveAndReturn`, because the page loads its numbers again on each
 * return. Steps inside a test build on each other: after a button has opened a page, the test must
 * go back before it presses the next one.
 */
import {screen} from '@testing-library/react-native'
import {postApiUserWebLoginLogout} from '@/api/user/login'
import {storage} from '@/platform/storage'
import {getCommonData, refresh} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {beginCustomerOrder, enterPointsMall} from '@/services/shopping-mode'
import {refreshStaffStatus} from '@/services/staff-status'
import {change, leaveAndReturn, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {androidPhone, phoneIn} from '@/testing/phone'
import {turn} from '@/testing/time'

/**
 * The test's own options come last and win, so `{as: undefined}` replaces the shopper and opens
 * the page as a guest.
 */
const open = (options?: Options) => openPage('UserCenter', {}, {as: mobiles.shopper, ...options})

afterEach(jest.restoreAllMocks)

/**
 * The label becomes a pattern, because the button's name also holds the number, before the label
 * or after it. `getByRole` throws if several buttons match, so the label must occur in one button
 * only.
 */
const counter = (label: string) => screen.getByRole('button', {name: new RegExp(label)})

test('the page shows the user’s numbers, and its buttons open the right pages', async () => {
  const {shown} = await open()
  expect(screen.getByText('小满')).toBeTruthy()
  expect(counter('收藏商品')).toHaveTextContent('13收藏商品')
  expect(counter('处方需求单')).toHaveTextContent('处方需求单7')
  expect(screen.getByText('积分 1280')).toBeTruthy()

  // Each key is a text to press, and each value the page that must show afterwards.
  // `toMatchObject` compares only what is listed here, so a page may get more parameters than
  // these.
  const ways = {
    小满: {name: 'UserInfo'},
    银卡会员: {name: 'MemberCenter', params: {selectedMerchant: 31}},
    收藏店铺: {name: 'MyCollection', params: {type: 'shops'}},
    更多权益: {
      name: 'MemberCardList',
      params: {merchantId: 31, enableMerchant: true, pointTypeId: 2, ownerId: 70001, retailFormatId: 1},
    },
    健康社区: {name: 'IntegrateThirdHome', params: {thirdId: 3, from: 'UserCenter'}},
    查看全部: {name: 'Orders', params: {tab: 'all'}},
    待收货: {name: 'Orders', params: {tab: 'unreceived'}},
    健康档案: {name: 'IntegrateThirdHome', params: {thirdId: 4}},
    联系药师: {name: 'NearbyStore', params: {shopLabel: 'PHARMACIST'}},
  }
  for (const [text, way] of Object.entries(ways)) {
    await press(text)
    expect(shown()).toMatchObject(way)
    // Without this step the next text would be looked up while the page just opened still covers
    // this one.
    await change(NavigationService.goBack)
  }
  await press(screen.getByText('积分 1280'))
  expect(shown().name).toBe('MemberCardList')
  await change(NavigationService.goBack)
  await press(screen.getAllByText('会员码')[0]!) // The second one is the tab.
  // `getAllByText` throws if it finds nothing, and unlike `getByText` it accepts that the number
  // shows more than once.
  expect(screen.getAllByText('310000900011')).toBeTruthy()
})

test('a user without a card is offered one, and can’t open the health record yet', async () => {
  const {shown} = await open({as: '19900007777'})
  await press('健康档案')
  expect(screen.getByText('请先领取会员卡!')).toBeTruthy()
  await press('立即领取')
  expect(shown().name).toBe('MemberChooseRegisterStore')
})

// A refused `hasCardInfo` isn't among these rows, because it has the opposite result: the user is
// then offered a card, as a test below shows. A refused `bind/cardInfo` belongs here, since by
// then the user is known to have a card.
test.each([
  ['*/hasCardInfo', 'lose-answer'],
  ['*/bind/cardInfo', 'lose-answer'],
  ['*/bind/cardInfo', 'fail'],
] as const)(
  'if %s has the trouble “%s”, a member is offered no new card, and can load their own again',
  async (path, does) => {
    const {sandbox, shown} = await open({before: ({trouble}) => trouble(path, {does})})
    // The `queryBy…` functions return null for a missing text, where `getBy…` would throw.
    expect(screen.queryByText('立即领取')).toBeNull()
    expect(screen.queryByText(/^积分 /)).toBeNull()
    await press('健康档案')
    expect(shown()).toMatchObject({name: 'IntegrateThirdHome', params: {thirdId: 4}})
    await change(NavigationService.goBack)
    // The trouble must end before the press on 重试, or the new request would meet it again.
    await sandbox.endTrouble()
    await press('重试')
    expect(screen.getByText('积分 1280')).toBeTruthy()
  },
)

// Only a user known to have no card is held back from the health record. An answer that is still
// on its way, or that was refused, doesn't count as “no card”.
test.each(['slow', 'fail'] as const)(
  'while nobody knows whether the user has a card (%s), the health record opens',
  async (does) => {
    const {shown} = await open({before: ({trouble}) => trouble('*/hasCardInfo', {does, ms: 3000})})
    await press('健康档案')
    expect(shown()).toMatchObject({name: 'IntegrateThirdHome', params: {thirdId: 4}})
  },
)

// A refusal is an answer, so a card is offered. If the answer is lost, as in the table above, the
// user may well have a card, and no new one is offered.
test('a user can open a card if the backend refuses to look for one', async () => {
  const {shown} = await open({before: ({trouble}) => trouble('*/hasCardInfo', {does: 'fail'})})
  await press('立即领取')
  expect(shown().name).toBe('MemberChooseRegisterStore')
})

test('a guest who follows a link signs in first, and then sees their own data', async () => {
  const {sandbox, shown, stack} = await open({as: undefined})
  expect(shown().name).toBe('Login')
  // The sign-in and its completion in the app are two steps. `finishLogin` is what takes the login
  // page off the stack, so that only Main remains.
  await sandbox.signIn()
  await change(finishLogin)
  expect([stack(), shown().name]).toEqual([['Main'], 'UserCenter'])
  expect(counter('收藏商品')).toHaveTextContent('13收藏商品')
})

test('after an expired login, going back from the login page shows nothing of the last user', async () => {
  const {shown, stack} = await open({also: ['Orders', 'Login']})
  await press('查看全部')
  // Calls the backend directly, so the app still takes the user for signed in. It learns of the
  // expired login only when the tab 待付款 is pressed, which leads to the login page.
  await postApiUserWebLoginLogout()
  await press(screen.getByRole('tab', {name: '待付款'}))
  expect([stack(), shown().name]).toEqual([['Main', 'Orders', 'Auth'], 'Login'])
  await press('关闭')
  // Closing the login page must remove Orders too, since that page belongs to the last user, and
  // must leave an empty user in the common data.
  expect([stack(), shown().name, getCommonData().user]).toEqual([['Main'], 'UserCenter', {}])
  expect(screen.queryByText('小满')).toBeNull()
})

test('on Android, a link to this tab asks for the location, and then finds the merchant and card', async () => {
  androidPhone()
  phoneIn('上海市')
  await open()
  // Shows that the merchant isn't there before the user agrees. Otherwise the check after the
  // press would prove nothing about the location.
  expect(screen.queryByText('松果湾药房（上海）')).toBeNull()
  await press('同意')
  expect(screen.getByText('松果湾药房（上海）')).toBeTruthy()
})

test('if one of the page’s numbers fails to load, it stays, and the others are new', async () => {
  const {sandbox} = await open()
  await leaveAndReturn(async () => {
    await sandbox.setData({users: {90001: {followedShopIds: [301, 302]}}})
    await sandbox.trouble('*/prescription/count', {does: 'lose-answer'})
  })
  expect(counter('处方需求单')).toHaveTextContent('处方需求单7')
  expect(counter('收藏店铺')).toHaveTextContent('2收藏店铺')
})

test('a number that has never loaded doesn’t show as 0, and the others show', async () => {
  await open({before: ({trouble}) => trouble('*/home-stats', {does: 'offline'})})
  expect(screen.queryByText('0')).toBeNull()
  expect(counter('收藏商品')).toHaveTextContent('-收藏商品')
  expect(counter('处方需求单')).toHaveTextContent('处方需求单7')
  // The unread count survives the failed statistics because the top bar asks for it in a request
  // of its own.
  expect(screen.getByLabelText('消息 6')).toBeOnTheScreen()
})

// Both modes begin while the page is away, so the requests of the second visit would carry their
// traces if the page sent them too early.
test('the points mall and a customer’s order end before the page sends its requests', async () => {
  const {sent} = await open()
  await leaveAndReturn(() => Promise.all([beginCustomerOrder(90001), enterPointsMall()]))
  const paths = ['home-stats', 'prescription/count', 'internal/current', 'integral/query', 'settled-config/is-show']
  for (const path of paths) {
    // An array in `toMatchObject` must have the same length, so each path must have been asked
    // exactly twice. The empty object accepts the request of the first visit whatever it holds;
    // the second must carry the client type `APP`.
    expect(sent(`*/${path}`)).toMatchObject([{}, {headers: {'client-type': 'APP'}}])
  }
})

test('the next user sees nothing of the last one, even if their own data fail to load', async () => {
  const {sandbox} = await open({as: mobiles.employee})
  expect(screen.getByText('内购商城')).toBeTruthy()
  await leaveAndReturn(async () => {
    // The sandbox changes its user first, and `refresh` then brings that user into the app. In the
    // other order the app would load the employee again.
    await sandbox.signIn(mobiles.shopper)
    await sandbox.trouble('*/internal/current', {does: 'fail'})
    await sandbox.trouble('*/home-stats', {does: 'fail'})
    await refresh('user')
  })
  expect(screen.getByText('小满')).toBeTruthy()
  expect(screen.queryByText('内购商城')).toBeNull()
  // Refused statistics end as 0 here, while the offline request in a test above leaves a dash.
  // Neither may show the employee's number.
  expect(counter('收藏商品')).toHaveTextContent('0收藏商品')
})

describe('the staff status', () => {
  // `times: 1` slows down only the first request. The answer for merchant 32 thus takes 1000 ms
  // and arrives after the one for 33, which was asked for later.
  const SLOW = {does: 'slow', ms: 1000, times: 1} as const
  const general = {users: {90002: {employee: {isGeneralEmployee: true}}}}

  test('belongs to the newest merchant, whichever answer comes last', async () => {
    const {sandbox} = await open({as: mobiles.employee, before: (one) => one.setData(general)})
    // Fixes the starting point: 31 is stored before the race, so the 33 at the end must come from
    // it.
    expect(await storage.get('userMerchantId')).toBe('31')
    await sandbox.trouble('*/internal/current', SLOW)
    // `void` leaves the request running. If the test waited for it, 32 would be answered before 33
    // is even asked for, and there would be no race.
    await turn(() => void refreshStaffStatus(32))
    await turn(() => void refreshStaffStatus(33))
    await pass(1000)
    // The late answer for 32 has arrived by now and must have changed neither the storage nor the
    // common data.
    expect(await storage.get('userMerchantId')).toBe('33')
    expect(getCommonData().employeeInfo.userMerchantId).toBe('33')
  })

  test('is ignored if it arrives after the user has signed out', async () => {
    // Opens About because the user's page asks for the staff status itself, and that request could
    // use up the single slow answer.
    const {sandbox} = await openPage('About', {}, {as: mobiles.employee})
    await sandbox.trouble('*/internal/current', SLOW)
    await turn(() => void refreshStaffStatus(31))
    // Empties the user while the answer is under way, as a sign-out does. After the wait, nothing
    // of the employee may be in memory or in the storage.
    await turn(() => refresh('user', {}))
    await pass(1000)
    expect(getCommonData().employeeInfo).toEqual({})
    expect(await storage.get('employeeInternal')).toBeNull()
  })
})

// Without an application the link starts one, with a waiting one it leads to the audit, and after
// approval there is no link, which `opens: undefined` stands for.
test.each([
  {application: null, opens: 'MerchantApply'},
  {application: {status: 'DRAFT', authentication: {auditStatus: 'WAITING'}}, opens: 'MerchantAudit'},
  {application: {status: 'ENABLED', authentication: {auditStatus: 'AUDIT_PASS'}}, opens: undefined},
])('with the application $application, the link for merchants opens $opens', async ({application, opens}) => {
  const data = {users: {90001: {merchantApplication: application}}}
  const {shown} = await open({before: (sandbox) => sandbox.setData(data)})
  if (!opens) return expect(screen.queryByText('商家入驻')).toBeNull()
  await press('商家入驻')
  expect(shown().name).toBe(opens)
})

// The press comes while the application's answer is still held back for 1000 ms, so the link has
// to choose a page without knowing the status. The 2000 ms afterwards let the answer arrive, and
// the reason must then show.
test('before the application is known, the link for merchants leads to the reason of a refusal', async () => {
  const refused = {status: 'DRAFT', authentication: {auditStatus: 'AUDIT_FAILED', rejectReason: '执照不清晰'}}
  await open({
    also: ['MerchantAudit'],
    async before(sandbox) {
      await sandbox.setData({users: {90001: {merchantApplication: refused}}})
      await sandbox.trouble('*/merchant/query/current', {does: 'slow', ms: 1000})
    },
  })
  await press('商家入驻')
  await pass(2000)
  expect(screen.getByText(/执照不清晰/)).toBeOnTheScreen()
})

test.each([
  {status: 'ENABLED', isPaid: true},
  {status: 'EXPIRED', isPaid: false},
])('a paid membership in the state $status shows the VIP design: $isPaid', async ({status, isPaid}) => {
  const data = {users: {90001: {member: {paidServiceRecord: {paidServiceRecordStatusDict: status}}}}}
  await open({before: (sandbox) => sandbox.setData(data)})
  // The query gives an element or null. `!!` turns it into a boolean that can be compared with
  // `isPaid`.
  expect(!!screen.queryByText('VIP')).toBe(isPaid)
})
