/*
 * Follows applicants through the `DistributionApply` page: filling in, sending, waiting, refusal
 * and correction, and the cases in which the page sends its visitor elsewhere. The sandbox plays
 * the backend. `setData` prepares or changes what it knows, `trouble` spoils its answers, and
 * `passTime` lets the mall decide on an application. Most checks compare the bodies sent to
 * `APPLY` or the stack of pages.
 */
import {screen} from '@testing-library/react-native'
import {openDistribution} from '@/services/distribution'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, press, settle} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const APPLY = '/api/distribute/apply/create'
/**
 * Tells the state of the user as a distributor. Tests spoil it to see how the page manages without
 * that answer.
 */
const STANDING = '/api/distribute/distributor/detail'
const CHECKBOX = '我已阅读并完全同意接受'
const as = mobiles.shopper
const also = ['DistributionAudit', 'DistributionProfile'] as const

const enter = () => change(() => openDistribution())

/**
 * Call this once for each opened page, because a second press on the checkbox would take the
 * consent back.
 */
async function applyAs(realName: string) {
  await fill('请输入姓名', realName)
  await press(CHECKBOX)
  await press('立即加入')
}

test('a shopper applies, and is a distributor once the mall has agreed', async () => {
  const {sandbox, sent, shown, stack} = await openPage('DistributionApply', {}, {as, also: [...also]})
  // Three presses fail in turn, at the missing name, at the digit in "林2" and at the missing
  // consent. None of them may send anything.
  await press('立即加入')
  screen.getByText('请输入姓名')
  await fill('请输入姓名', '林2')
  await press('立即加入')
  screen.getByText('姓名为2到25个字，不能有数字和特殊符号')
  await fill('请输入姓名', '林小满')
  await press('立即加入')
  screen.getByText('您尚未同意「分销员服务协议」')
  expect(sent(APPLY)).toHaveLength(0)

  await press(CHECKBOX)
  await press('立即加入')
  expect(sent(APPLY).map(({body}) => body)).toEqual([{merchantId: null, realName: '林小满', isRepeat: false}])
  // The form is no longer in the stack, because the next page has replaced it.
  expect(stack()).toEqual(['Main', 'DistributionAudit'])
  expect(screen.getByText('审核中')).toBeVisible()

  // The mall has decided after this. It accepts "林小满", whereas the next test uses the name "驳回" to
  // be refused.
  await sandbox.passTime(20)
  await press('返回')
  await enter()
  await press('进入分销首页')
  expect(shown()).toMatchObject({name: 'Activity', params: {path: '/distribution/zone'}})
  // The first visit after the approval still showed the result; this one leads straight to the
  // distributor's own page.
  await enter()
  expect(screen.getByText('佣金余额')).toBeVisible()
})

test('a refused applicant sees the reason, and can correct the application', async () => {
  const {sandbox, sent, stack} = await openPage(
    'DistributionApply',
    {distributorId: '60001'},
    {
      as,
      also: [...also],
      before: (it) => it.setData({distribution: {userInfoTypeThreshold: ['ID_NUMBER', 'GENDER', 'REAL_NAME']}}),
    },
  )
  await press('请选择性别')
  // Confirming without a choice takes the first option, which is why 'MALE' is expected below.
  await press('确定')
  await fill('请输入身份证号', '310101199205201224')
  await applyAs('驳回')
  await sandbox.passTime(20)
  await press('返回')
  await enter()
  expect(screen.getByText('姓名与实名信息不一致，请核对后重新申请')).toBeVisible()
  await press('重新申请')
  expect(stack()).toEqual(['Main', 'DistributionApply'])
  expect(screen.getByDisplayValue('驳回')).toBeVisible()
  await applyAs('林小满')
  // The inviter is text here, as the link gave it. The second application has the number 60001,
  // which the reopened page got as its parameter.
  const first = {realName: '驳回', gender: 'MALE', idNumber: '310101199205201224', isRepeat: false, parentId: '60001'}
  expect(sent(APPLY).map(({body}) => body)).toMatchObject([
    first,
    {...first, realName: '林小满', isRepeat: true, parentId: 60001},
  ])
})

// "dId88" is split at "dId" and leaves "88". "shopId7" doesn't contain it, so the inviter is empty
// and the link's 1 isn't used instead. Without a scanned code, the 1 is sent unchanged, as a
// number.
test.each([
  [{scene: 'dId88', distributorId: 1}, '88'],
  [{scene: 'shopId7', distributorId: 1}, ''],
  [{distributorId: 1}, 1],
])('the parameters %j name the inviter %j', async (params, parentId) => {
  const {sent} = await openPage('DistributionApply', params, {
    as,
    // Without the threshold, the form and the agreement are gone and one press is enough.
    before: (it) => it.setData({distribution: {hasRecruitThreshold: false}}),
  })
  expect(screen.queryByText(CHECKBOX)).toBeNull()
  await press('立即加入')
  expect(sent(APPLY)[0].body).toEqual({merchantId: null, isRepeat: false, parentId})
})

test('the operator’s conditions are numbered, without those that aren’t set', async () => {
  await openPage(
    'DistributionApply',
    {},
    {
      // An amount of 0 counts as not set, so the number of orders moves up to the first place. The
      // empty address leaves the page its default title.
      before: (it) => it.setData({distribution: {orderAmtThreshold: 0, orderQtyThreshold: 5, recruitUrl: ''}}),
    },
  )
  expect(screen.getByText('1. 您在本商城的消费累计满5单。')).toBeVisible()
  expect(screen.getByText('2. 购买头茬枸杞。')).toBeVisible()
  expect(screen.getByText('分销员申请')).toBeVisible()
})

test('the title is that of the operator’s page', async () => {
  await openPage(
    'DistributionApply',
    {},
    {before: (it) => it.setData({designPages: {recruiting: {title: '加入我们'}}})},
  )
  expect(screen.getByText('加入我们')).toBeVisible()
})

test('the form stays filled in after a guest’s login and after a refusal', async () => {
  const {sandbox, stack} = await openPage('DistributionApply', {})
  await applyAs('新人')
  expect(stack()).toEqual(['Main', 'DistributionApply', 'Auth'])
  await sandbox.signIn('13800001111')
  await change(finishLogin)
  // The application is refused after the login, and this notice says why. The form must have
  // survived both.
  screen.getByText('您还没有达到申请条件，先去逛逛吧')
  expect(screen.getByDisplayValue('新人')).toBeVisible()
})

test('the form stays filled in while the agreement is read, even if the applicant’s state can’t be loaded', async () => {
  // This trouble has no end, so the form has to appear although the user's state never arrives.
  const before = (it: Sandbox) => it.trouble(STANDING, {does: 'offline'})
  await openPage('DistributionApply', {}, {as, before})
  await fill('请输入姓名', '林小满')
  await press('《分销员服务协议》')
  await change(NavigationService.goBack)
  expect(screen.getByDisplayValue('林小满')).toBeVisible()
})

test.each([
  ['its answer is lost', (it: Sandbox) => it.trouble(APPLY, {does: 'lose-answer'})],
  ['its state can’t be loaded', (it: Sandbox) => it.trouble(STANDING, {does: 'offline'})],
])('an application counts as sent although %s', async (_, spoil) => {
  // The user starts out refused, so "审核中" at the end can only come from the new application.
  const distributor = {status: 'DISAPPROVE', reason: '姓名有误'} as const
  const before = (it: Sandbox) => it.setData({users: {90001: {distributor}}})
  const {sandbox, sent, shown} = await openPage('DistributionApply', {}, {as, also: [...also], before})
  // The trouble starts only now, after the page has loaded with the true state.
  await spoil(sandbox)
  await applyAs('林小满')
  // A lost answer must not lead to a second application.
  expect(sent(APPLY)).toHaveLength(1)
  expect(shown().name).toBe('DistributionAudit')
  expect(screen.getByText('审核中')).toBeVisible()
})

test('whoever applies again while another application is waiting sees that it is', async () => {
  const {sandbox, shown} = await openPage('DistributionApply', {}, {as, also: [...also]})
  // The page is already open and doesn't know of this application. It learns of it only when its
  // own is refused.
  await sandbox.setData({users: {90001: {distributor: {status: 'AUDITING', appliedAt: Date.now()}}}})
  await applyAs('林小满')
  expect(shown().name).toBe('DistributionAudit')
})

// The frozen distributor has an id as well, which alone would lead to the profile. The status has
// to take precedence.
test.each([
  {status: 'AUDITING', says: '审核中'},
  {status: 'DISABLED', id: 60001, says: '您的分销员权限已冻结'},
] as const)('whoever has the status $status reads so after an invitation’s link', async ({says, ...distributor}) => {
  const before = (it: Sandbox) => it.setData({users: {90001: {distributor}}})
  const {stack} = await openPage('DistributionApply', {distributorId: 88}, {as, also: [...also], before})
  expect(stack()).toEqual(['Main', 'DistributionAudit'])
  expect(screen.getByText(says)).toBeVisible()
})

test('an applicant who was refused since the app’s start applies with the inviter of the newest link', async () => {
  const applied = {parentId: 60001, applyRecord: {distributor: {realName: '驳回'}}}
  const {sandbox, sent} = await openPage('Guide', undefined, {
    as,
    also: ['DistributionApply', ...also],
    before: (it) => it.setData({users: {90001: {distributor: {...applied, status: 'AUDITING'}}}}),
  })
  // The app has started with 'AUDITING' and still remembers it. Only the backend knows of the
  // refusal.
  await sandbox.setData({users: {90001: {distributor: {status: 'DISAPPROVE'}}}})
  await change(() => NavigationService.openLink('/distribution/apply?distributorId=88'))
  expect(screen.getByDisplayValue('驳回')).toBeVisible()
  await applyAs('林小满')
  // The last application named 60001, but the inviter of the link just opened counts.
  expect(sent(APPLY).map(({body}) => body)).toMatchObject([{isRepeat: true, parentId: '88'}])
})

test('a distributor gets to their own page even if the app’s start hasn’t recognised them', async () => {
  // Only the first request fails, the one at the app's start, so the page's own request can
  // recognise the distributor.
  const before = (it: Sandbox) => it.trouble(STANDING, {does: 'fail', times: 1})
  const {stack} = await openPage('DistributionApply', {}, {as: mobiles.employee, before})
  expect(stack()).toEqual(['Main', 'DistributionProfile'])
})

test('a distributor gets to their own page, and nobody can apply while applications are closed', async () => {
  const {stack} = await openPage('DistributionApply', {}, {as: mobiles.employee})
  expect(stack()).toEqual(['Main', 'DistributionProfile'])
  await openPage(
    'DistributionApply',
    {},
    {
      as,
      // Both settings are needed: with an address, the operator's page would be shown instead of
      // the notice.
      before: (it) => it.setData({distribution: {recruitStatus: 'DISABLED', recruitUrl: ''}}),
    },
  )
  await settle()
  expect(screen.getByText('暂未开放分销员申请')).toBeVisible()
  expect(screen.queryByText('立即加入')).toBeNull()
})
