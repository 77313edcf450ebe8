/*
 * Runs the withdrawal pages against a sandbox backend, from adding a payout method to requesting a
 * payout and reading the list and details. The tests prepare accounts with `setData` and use
 * `trouble` to make chosen requests slow, fail or lose their answers. They then check the screen,
 * the stack of pages and the requests in `sent`. A recurring rule is that a payout whose answer
 * was lost is looked up in the list of payouts before another one is sent.
 */
import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {finishLogin, forgetUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import type {Sandbox} from '../../../../sandbox/control-client'

const as = mobiles.employee
/**
 * Pages that the tests reach from the one they open.
 */
const also: RouteName[] = [
  'DistributionWithdrawTypeList',
  'DistributionWithdrawSetting',
  'DistributionWithdrawDetail',
  'DistributionWithdrawInfo',
]

/**
 * A settled sale without its commission. The commission is added below in fen, so 100_00 is ¥100.
 * After the ¥32 of the sample payouts, ¥68 is left, the balance that several tests expect.
 */
const sale = {id: 1, at: 0, settledAt: 1, customerId: 83001, level: 1, shopSkuId: 105011, quantity: 1} as const
/** Of these ¥100, the samples have paid out ¥32. */
const commissions = [{...sale, amount: 100_00}]

test('a distributor adds a payout method, and has the balance paid out once', async () => {
  const {sandbox, sent, shown, stack} = await openPage(
    'DistributionWithdraw',
    {},
    {as, also, before: (sandbox) => sandbox.setData({users: {90002: {payoutWays: [], commissions}}})},
  )
  // The question appears without a press, because there is a balance to pay out and the list of
  // methods is empty.
  expect(screen.getByText('您未设置发放方式')).toBeOnTheScreen()
  await press('立即设置')
  expect(screen.getByText('暂无发放信息')).toBeVisible()
  await press('新增发放方式')
  await press('好')

  await fill('姓名', '周青禾')
  // This number has 16 characters instead of 18, so the form refuses it.
  await fill('身份证号码', '3101011988091210')
  await fill('联系方式', '19900005678')
  await press('保存')
  expect(screen.getByText('请输入正确的身份证号码')).toBeOnTheScreen()
  await fill('身份证号码', '31010119880912101x')
  await sandbox.trouble('*/withdraw-address/create', {does: 'fail', times: 1})
  await press('保存')
  // After the failed request the form is still open and filled in, so the distributor can simply
  // save again.
  expect(screen.getByDisplayValue('周青禾')).toBeVisible()
  await sandbox.trouble('*/withdraw-address/create', {does: 'slow', ms: 500})
  await press('保存')
  await press('保存')
  await pass(500)
  await press('保存') // The second tap of a double tap must not press anything on the next page.
  await pass(500)
  // One request failed and one was slow. The refused identity number and the additional taps sent
  // nothing.
  expect(sent('*/withdraw-address/create')).toHaveLength(2)
  expect(stack()).toEqual(['Main', 'DistributionWithdraw', 'DistributionWithdrawTypeList'])

  await press('工资发放')
  // Choosing a method goes back to the open withdrawal page and doesn't put a second one on the
  // stack.
  expect(stack()).toEqual(['Main', 'DistributionWithdraw'])
  expect(screen.getByText('工资发放')).toBeVisible()
  expect(screen.getByText('周青禾')).toBeVisible()

  // The backend answers here, but with `false`, which must count as a failure and not as a payout.
  await sandbox.trouble('*/withdraw/apply', {does: 'answer', data: false, times: 1})
  await press('申请发放')
  expect(screen.getByText('操作失败请重试！')).toBeOnTheScreen()
  await sandbox.trouble('*/withdraw/apply', {does: 'slow', ms: 500})
  await press('申请发放')
  await press('申请发放')
  await pass(500)
  expect(screen.getByText('申请成功')).toBeOnTheScreen()
  await press('确定')
  // The first request was refused and the second was slow. The second tap of the double tap sent
  // none.
  expect(sent('*/withdraw/apply')).toHaveLength(2)
  expect(shown().name).toBe('DistributionWithdrawDetail')
  // The withdrawal page has been replaced, so going back doesn't lead to a page with the old
  // balance.
  expect(stack()).toEqual(['Main', 'DistributionWithdrawDetail'])
  expect(screen.getAllByText('申请中')).toHaveLength(2) // The tab and the new payout both have this text.
  await press('¥68.00')
  expect(textsOnScreen()).toContain('¥68.00 | 申请中')
})

test('paid and refused payouts can be told apart in the list, by its tabs, and in their details', async () => {
  await openPage('DistributionWithdrawDetail', undefined, {as, also})
  // Each `[^|]+` stands for one text between the amount and the status, whatever it says.
  expect(textsOnScreen()).toMatch(/¥20.00 \| [^|]+ \| 打款成功 \| ¥15.00 \| [^|]+ \| 发放失败/)
  await press(screen.getByRole('tab', {name: '已提现'}))
  expect(screen.getByText('¥20.00')).toBeVisible()
  expect(screen.queryByText('¥15.00')).toBeNull()
  await press(screen.getByRole('tab', {name: '发放失败'}))
  await press('¥15.00')
  expect(textsOnScreen()).toMatch(/¥15.00 \| 发放失败 .+ 银行卡号与户名不一致/)
})

test('a payout that the bank has sent back is called failed on its own page', async () => {
  // The answer for this one payout is set directly, so the page has to name the status by itself,
  // without the list.
  const before = (sandbox: Sandbox) =>
    sandbox.trouble('*/withdraw/detail/*', {does: 'answer', data: {id: 1, status: 'FAIL', withdrawAmt: 15}})
  await openPage('DistributionWithdrawInfo', {id: 1}, {as, before})
  expect(screen.getByText('打款失败')).toBeVisible()
})

test('methods that differ only in their holder can be told apart, also before one is removed', async () => {
  // Both methods share the identity number and the mobile number, and their holders' names differ
  // in the last character only.
  const salary = {idNumber: '310101198809121016', mobile: '19900005678'}
  const payoutWays = [
    {...salary, id: 1, holderName: '周青和'},
    {...salary, id: 2, holderName: '周青禾'},
  ]
  const before = ({setData}: Sandbox) => setData({users: {90002: {payoutWays}}})
  await openPage('DistributionWithdrawTypeList', {}, {as, before})
  expect(textsOnScreen()).toMatch(/工资发放 \| 周青和 .*工资发放 \| 周青禾/)
  await pass(1000)
  await press(screen.getAllByText('移除')[0]!)
  // The question before the removal has to name the holder too, since the type of the method is
  // the same for both.
  expect(screen.getByText('工资发放 周青和')).toBeOnTheScreen()
})

test('a distributor whose payout method is still being saved isn’t asked for one', async () => {
  const {sandbox} = await openPage('DistributionWithdrawSetting', undefined, {
    as,
    also: ['DistributionWithdraw'],
    before: (sandbox) => sandbox.setData({users: {90002: {payoutWays: [], commissions}}}),
  })
  await fill('姓名', '周青禾')
  await fill('身份证号码', '31010119880912101X')
  await fill('联系方式', '19900005678')
  // The pattern covers saving a method as well as loading the list of methods, so both are slow.
  await sandbox.trouble('*/withdraw-address/*', {does: 'slow', ms: 1500})
  await press('保存')
  await change(() => NavigationService.navigate('DistributionWithdraw'))
  // The steps let the slow answers arrive one after the other. The question must not flash up
  // after any of them, not even when a list from before the save arrives empty.
  for (let answers = 0; answers < 3; answers++) {
    await pass(1500)
    expect(screen.queryByText('您未设置发放方式')).toBeNull()
  }
})

test('a method that was removed since is no longer chosen', async () => {
  const payMethod = {id: 2, receiverInfo: {bankName: '松果银行'}}
  const {sent} = await openPage('DistributionWithdraw', {payMethod}, {as, also})
  expect(screen.getByText('银行卡转账(松果银行)')).toBeVisible()
  await press('发放方式')
  await pass(1000)
  // The second button belongs to the method with the id 2, which is the chosen one.
  await press(screen.getAllByText('移除')[1]!)
  expect(screen.getByText('松果银行 周青禾 **** 6688')).toBeOnTheScreen()
  await press('移除')
  expect(screen.queryByText('松果银行')).toBeNull()
  await change(NavigationService.goBack)
  await settle()
  // The page still holds the method in its parameters, but the list that was loaded again no
  // longer has it. Only a fresh list may overrule the choice, since an old one could lack a method
  // that was just added.
  expect(screen.getByText('请选择')).toBeVisible()
  await press('申请发放')
  expect(screen.getByText('您未设置发放方式')).toBeOnTheScreen()
  expect(sent('*/withdraw/apply')).toEqual([])
})

// Both a missing account and an account without an amount have to end as 0.
test.each([{availableAmt: null}, null])('the account %j of a new distributor has a balance of 0', async (data) => {
  const before = (sandbox: Sandbox) => sandbox.trouble('*/assets-account/detail', {does: 'answer', data})
  await openPage('DistributionWithdraw', {}, {as, before})
  expect(textsOnScreen()).toContain('当前可提余额：¥0.00')
})

test('a balance above the maximum is paid out in part, with the text for a bank card', async () => {
  // Only the id is given, so the bank's name for the final text has to come from the list of
  // methods.
  const payMethod = {id: 2}
  const {sandbox, sent} = await openPage(
    'DistributionWithdraw',
    {payMethod},
    {
      as,
      async before(sandbox) {
        await sandbox.setData({distribution: {withdrawLimit: 20}, users: {90002: {commissions}}})
        // The account fails once, so the page opens without its terms and offers to try again.
        await sandbox.trouble('*/assets-account/detail', {does: 'offline', times: 1})
      },
    },
  )
  // The button is disabled without the terms, so this press sends nothing.
  await press('申请发放')
  await press('重试')
  // One is the amount of the payout and the other the maximum in its own row. Of the balance of
  // ¥68, ¥48 stays.
  expect(screen.getAllByText('¥20.00')).toHaveLength(2)
  expect(screen.getByText('当前可提余额：¥68.00')).toBeVisible()
  expect(screen.getByText('其余留在余额中，可下次申请')).toBeVisible()

  // The answer is lost, and so is the list that would tell that the payout was made.
  await sandbox.trouble('*/withdraw/apply', {does: 'lose-answer', times: 1})
  await sandbox.trouble('*/withdraw/page', {does: 'offline', times: 1})
  await press('申请发放')
  // Now the list can be loaded, and it has a new payout of ¥20. The press confirms that one
  // instead of requesting another.
  await press('申请发放')
  expect(screen.getByText('感谢您的努力付出，款项将汇入您的银行卡，请注意查收')).toBeOnTheScreen()
  expect(sent('*/withdraw/apply')).toMatchObject([{body: {withdrawAmt: 20, withdrawAddressId: 2}}])
})

test('a balance below the minimum is explained, and no payout method is asked for', async () => {
  const before = (sandbox: Sandbox) =>
    sandbox.setData({distribution: {withdrawThreshold: 9000}, users: {90002: {payoutWays: []}}})
  await openPage('DistributionWithdraw', {}, {as, before})
  expect(screen.getByText('¥9,000.00')).toBeVisible()
  expect(screen.queryByText('您未设置发放方式')).toBeNull()
  await press('申请发放')
  expect(screen.getByText('单次发放不可低于9,000元')).toBeOnTheScreen()
})

test('a link can’t name a payout method, even while the list is loading', async () => {
  // A link carries only text, so the object arrives as a string. The page expects an object and
  // ignores it.
  const payMethod = JSON.stringify({id: 666, receiverInfo: {bankName: '松果银行'}})
  // The list doesn't arrive during the test, so it can't be what rules out the unknown id.
  const before = (sandbox: Sandbox) => sandbox.trouble('*/withdraw-address/list', {does: 'slow', ms: 9000})
  const {sent} = await openPage('DistributionWithdraw', {payMethod} as never, {as, also, before})
  expect(screen.queryByText(/松果银行/)).toBeNull()
  await press('申请发放')
  expect(sent('*/withdraw/apply')).toEqual([])
})

test('a payout is requested only once although the answer was lost', async () => {
  const payMethod = {id: 1}
  const {sandbox, sent, shown} = await openPage('DistributionWithdraw', {payMethod}, {as, also})
  // The backend carries out the request, but its answer never arrives. The page finds the new
  // payout in the list and treats the press as successful.
  await sandbox.trouble('*/withdraw/apply', {does: 'lose-answer', times: 1})
  await press('申请发放')
  await press('确定')
  expect(shown().name).toBe('DistributionWithdrawDetail')
  expect(sent('*/withdraw/apply')).toHaveLength(1)
})

test('whoever chooses another method while the payout is being requested reads that it is done', async () => {
  const {sandbox, shown} = await openPage('DistributionWithdraw', {payMethod: {id: 1}}, {as, also})
  await sandbox.trouble('*/withdraw/apply', {does: 'slow', ms: 500})
  await press('申请发放')
  await press('发放方式')
  // The request finishes while another page is on top. The success is then told by a toast, and
  // the distributor isn't taken to the list of payouts.
  await pass(500)
  expect(screen.getByText('申请成功')).toBeOnTheScreen()
  expect(shown().name).toBe('DistributionWithdrawTypeList')
})

test('a smaller balance doesn’t prove a payout, nor does an older payout of the same amount', async () => {
  // The limit makes the request ¥20, the same amount as a payout that the samples already have.
  const before = ({setData}: Sandbox) => setData({distribution: {withdrawLimit: 20}})
  const {sandbox, sent} = await openPage('DistributionWithdraw', {payMethod: {id: 1}}, {as, also, before})
  // The balance changes behind the open page, which must not be taken as a sign that the payout
  // was made.
  await sandbox.setData({users: {90002: {commissions}}})
  // This request never reaches the backend, unlike one that loses its answer.
  await sandbox.trouble('*/withdraw/apply', {does: 'offline', times: 1})
  await press('申请发放')
  expect(screen.queryByText('申请成功')).toBeNull()
  await press('申请发放')
  expect(screen.getByText('申请成功')).toBeOnTheScreen()
  // The older payout of ¥20 was known before the request, so it proves nothing, and the second
  // press really sends.
  expect(sent('*/withdraw/apply')).toHaveLength(2)
})

test('a payout that has emptied the balance is confirmed by the next press, if its answers were lost', async () => {
  const {sandbox, sent} = await openPage('DistributionWithdraw', {payMethod: {id: 1}}, {as, also})
  await sandbox.trouble('*/withdraw/apply', {does: 'lose-answer', times: 1})
  await sandbox.trouble('*/withdraw/page', {does: 'offline', times: 1})
  await press('申请发放')
  expect(screen.getByText('当前可提余额：¥0.00')).toBeVisible()
  // The balance is now too low for a payout. The earlier request therefore has to be looked up
  // before the balance is checked, or this press would only report the minimum.
  await press('申请发放')
  expect(screen.getByText('申请成功')).toBeOnTheScreen()
  expect(sent('*/withdraw/apply')).toHaveLength(1)
})

test('whoever comes back after a lost answer reads that the payout was made, and can request the next one', async () => {
  // With a limit of ¥20, the first payout leaves ¥48 of the ¥68, enough for the second.
  const before = ({setData}: Sandbox) => setData({distribution: {withdrawLimit: 20}, users: {90002: {commissions}}})
  const {sandbox, sent} = await openPage('DistributionWithdraw', {payMethod: {id: 1}}, {as, also, before})
  await sandbox.trouble('*/withdraw/apply', {does: 'lose-answer', times: 1})
  await sandbox.trouble('*/withdraw/page', {does: 'offline', times: 1})
  await press('申请发放')
  await change(NavigationService.goBack)
  await change(() => NavigationService.navigate('DistributionWithdraw', {payMethod: {id: 1}}))
  // The page was opened anew, yet the unanswered request is remembered. This press only settles it
  // and says that nothing was sent this time.
  await press('申请发放')
  expect(screen.queryByText('申请成功')).toBeNull()
  expect(screen.getByText('之前已提交成功，这次没有提交')).toBeOnTheScreen()
  await press('申请发放')
  expect(screen.getByText('申请成功')).toBeOnTheScreen()
  // One request lost its answer and one came from the last press. The press between them sent
  // none.
  expect(sent('*/withdraw/apply')).toHaveLength(2)
})

test('a payout of somebody who has signed out holds up nobody else', async () => {
  async function before(sandbox: Sandbox) {
    // The second user gets the same distributor and payout methods, so the method with the id 1
    // works for both.
    const {distributor, payoutWays} = (await sandbox.getData()).users[90002]!
    await sandbox.setData({users: {90003: {distributor, payoutWays, commissions}}})
  }
  const {sandbox} = await openPage('DistributionWithdraw', {payMethod: {id: 1}}, {as, also, before})
  await sandbox.trouble('*/withdraw/apply', {does: 'slow', ms: 5000, times: 1})
  // Both troubles hit the same request, which is under way for 5000 ms and then fails.
  await sandbox.trouble('*/withdraw/apply', {does: 'offline', times: 1})
  await press('申请发放')
  await change(forgetUser)
  await sandbox.signIn(mobiles.buyer)
  await change(finishLogin)
  await change(() => NavigationService.navigate('DistributionWithdraw', {payMethod: {id: 1}}))
  // The first user's request fails only now, while the second user's page is open. It must neither
  // block nor replace the next request.
  await pass(5000)
  await press('申请发放')
  expect(screen.getByText('申请成功')).toBeOnTheScreen()
})

test('a payout whose answer was lost keeps its method, even if another one is chosen afterwards', async () => {
  const before = (sandbox: Sandbox) => sandbox.setData({distribution: {withdrawLimit: 20}})
  const payMethod = {id: 1}
  const {sandbox, sent} = await openPage('DistributionWithdraw', {payMethod}, {as, also, before})
  await sandbox.trouble('*/withdraw/apply', {does: 'slow', ms: 500, times: 1})
  await sandbox.trouble('*/withdraw/apply', {does: 'lose-answer', times: 1})
  await press('申请发放')
  // Set while the request is still under way. Its answer gets lost and the list fails as well, so
  // the first press ends without knowing the result.
  await sandbox.trouble('*/withdraw/page', {does: 'offline', times: 2})
  await pass(500)
  await press('发放方式')
  await press('松果银行')
  expect(screen.getByText('银行卡转账(松果银行)')).toBeVisible()
  await press('申请发放')
  // This is the text for a payout with the salary. The payout was requested with the first method,
  // so the bank chosen since must not appear in the promise.
  expect(screen.getByText('感谢您的努力付出，后续随工资发出，请注意查收')).toBeOnTheScreen()
  expect(sent('*/withdraw/apply')).toHaveLength(1)
})

// Offline, the method isn't added, so the form stays open and is saved again. With a lost answer
// it was added, so the page moves on to the list by itself.
test.each([
  {does: 'offline', leadsTo: 'DistributionWithdrawSetting'},
  {does: 'lose-answer', leadsTo: 'DistributionWithdrawTypeList'},
] as const)('beside older ones of the same person, a payout method is added once ($does)', async ({does, leadsTo}) => {
  const {sandbox, shown} = await openPage('DistributionWithdrawSetting', {}, {as, also})
  await fill('姓名', '周青禾')
  await fill('身份证号码', '31010119880912101x')
  // The older methods have another mobile number, which tells the new one apart from them.
  await fill('联系方式', '13800000000')
  await sandbox.trouble('*/withdraw-address/create', {does, times: 1})
  await press('保存')
  await pass(500)
  expect(shown().name).toBe(leadsTo)
  if (does === 'offline') await press('保存')
  const {payoutWays} = (await sandbox.getData()).users[90002]!
  // The new number has to appear exactly once after the two older methods. A repeated request
  // would add it twice.
  expect(payoutWays.map(({mobile}) => mobile)).toEqual(['19900005678', '19900005678', '13800000000'])
})
