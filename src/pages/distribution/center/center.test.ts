/*
 * Tests the distributor's centre from its opening to the pages it leads to. A distributor must be
 * able to stay despite failures, while a stranger is sent to the application. The invitation is
 * followed all the way from the copied link to the inviter's record. The distributor in these
 * tests is the sandbox's user 90002, whose data the tests overwrite.
 */
import {screen} from '@testing-library/react-native'
import * as clipboard from '@/platform/clipboard'
import {social} from '@/platform/social'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import type {Sandbox} from '../../../../sandbox/control-client'

const as = mobiles.employee
const offline = {does: 'offline'} as const

test.each<[string, (sandbox: Sandbox) => unknown]>([
  ['the income can’t be loaded', (sandbox) => sandbox.trouble('/api/distribute/income/detail', offline)],
  ['the network is gone', (sandbox) => sandbox.trouble('/api/*', offline)],
  ['the backend briefly has no data', (sandbox) => sandbox.setData({users: {90002: {distributor: null}}})],
])('a distributor may stay on the page if %s', async (_, spoil) => {
  const {sandbox, shown, stack} = await openPage('Guide', undefined, {
    as,
    also: ['DistributionProfile', 'DistributionApply'],
  })
  // Spoiled only once the guide is open, so the app itself starts with working requests and intact
  // data.
  await spoil(sandbox)
  await change(() => NavigationService.navigate('DistributionProfile'))
  expect(stack()).toEqual(['Main', 'Guide', 'DistributionProfile'])
  // The two dashes are the balance and the settled total, which are drawn without an income.
  expect(screen.getAllByText('-')).toHaveLength(2)

  await sandbox.endTrouble()
  const distributor = {id: 60001, status: 'ENABLED' as const, shop: {name: '青禾的健康小铺'}}
  const sale = {id: 1, at: 0, customerId: 83001, level: 1, shopSkuId: 105011, quantity: 1} as const
  // Amounts are in cents. The 100_00 has a `settledAt` and counts as settled, ¥100.00; the 20_00
  // has none and counts as expected, ¥20.00.
  const commissions = [
    {...sale, amount: 100_00, settledAt: 1},
    {...sale, amount: 20_00},
  ]
  // Ending the trouble isn't enough for the case that removed the distributor, so the data is put
  // back for all three cases.
  await sandbox.setData({users: {90002: {distributor, commissions}}})
  await press('重试')
  expect(screen.queryByText('-')).toBeNull()
  // The balance is the settled 100 less the 32 paid out, which is 68. The expected 20 isn't part
  // of it.
  expect(textsOnScreen()).toMatch(/佣金余额 \| ¥68.00 .+ 累计实时收益 \| ¥100.00 \| 累计预计收益 \| ¥20.00/) // ¥32 were paid out.
  expect(screen.getByText('青禾的健康小铺')).toBeVisible()
  for (const [total, status] of [
    ['累计实时收益', 'settled'],
    ['累计预计收益', 'unsettled'],
  ]) {
    await press(total!)
    expect(shown()).toMatchObject({name: 'DistributionIncome', params: {status}})
    // Back to the centre, where the next total can be pressed.
    await change(NavigationService.goBack)
  }
})

test('a user who isn’t a distributor gets to the application', async () => {
  const {stack} = await openPage('DistributionProfile', undefined, {as: mobiles.shopper})
  // The profile is gone from the stack because it was replaced. Otherwise going back would end in
  // the same redirect again.
  expect(stack()).toEqual(['Main', 'DistributionApply'])
})

test('without a page for the goods that earn a commission, their search opens', async () => {
  const {shown} = await openPage('DistributionProfile', undefined, {
    as,
    before: (sandbox) => sandbox.setData({distribution: {distributeIndexUrl: ''}}),
  })
  await press('推广卖货')
  expect(shown().name).toBe('DistributionSearch')
})

test('an invitation contains the distributor’s code and shop, even if the shop failed to load', async () => {
  jest.spyOn(social, 'getShareChannels').mockResolvedValue([])
  // Keeps the real clipboard out of the test and remembers the link for the steps below.
  const copy = jest.spyOn(clipboard, 'copyText').mockResolvedValue()
  const {sent} = await openPage('DistributionProfile', undefined, {
    as,
    // Fails just once, for the page's own load. The hook then still gets an undefined shop, so the
    // press asks again and finds the name.
    before: (sandbox) => sandbox.trouble('/api/distribute/shop/detail', {does: 'fail', times: 1}),
  })
  await press('邀请下级')
  const [{query}] = sent('/api/mirb/dis-shop-share/generate')
  // The flags are compared as strings because they travel in the query.
  expect(query).toMatchObject({shopName: '青禾的健康小铺', isSunCode: 'true', isPerson: 'true'})
  expect(query.qrUrl).toContain('/qr-code/')
  await press('复制链接')

  // Whoever follows the link and applies counts as invited by this distributor.
  const {pathname, search} = new URL(copy.mock.lastCall![0])
  const {sandbox} = await openPage('Guide', undefined, {
    as: mobiles.shopper,
    also: ['DistributionApply'],
    before: (it) => it.setData({distribution: {hasRecruitThreshold: false}}),
  })
  // Without the host, the link opens as a path inside the app.
  await change(() => NavigationService.openLink(pathname + search))
  await press('立即加入')
  await sandbox.passTime(20)
  const {users} = await sandbox.getData()
  // The applicant appears in the inviter's own record, which shows that `distributorId` made it
  // from the copied link into the application.
  expect(users[90002]!.invited[0]).toMatchObject({mobile: mobiles.shopper})
})

test('a distributor whose freeze was lifted since the app’s start gets to their page with the second press', async () => {
  const freeze = (status: 'DISABLED' | 'ENABLED') => ({users: {90002: {distributor: {status}}}})
  const {sandbox, shown} = await openPage('UserCenter', undefined, {
    as,
    also: ['DistributionProfile'],
    before: ({setData}) => setData(freeze('DISABLED')),
  })
  // Changes the backend only. The app still holds the status it started with.
  await sandbox.setData(freeze('ENABLED'))
  await press('分享赚钱')
  // The first press still answers from the old status, but it must leave the app with the new one
  // for the second press.
  expect(screen.getByText('您的分销员权限已冻结')).toBeOnTheScreen()
  await press('分享赚钱')
  expect(shown().name).toBe('DistributionProfile')
})
