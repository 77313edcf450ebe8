/*
 * Drives the application form and the page about the application through whole user journeys
 * against a sandbox server. The helpers seed the server with an application, open a page and send
 * the form. The tests then compare what is on the screen, which page is on top and which requests
 * were sent. The sandbox can delay, fail or lose answers, and its clock is moved by hand.
 */
import {screen} from '@testing-library/react-native'
import type {MerchantApplication} from '@/api/item/merchant'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {refused} from '@/testing/merchant-application'
import {change, choosePictures, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Sandbox} from '../../../sandbox/control-client'

const APPLY = '/api/item/merchant/merchant/apply'
const CURRENT = '/api/item/merchant/merchant/query/current'
const as = mobiles.shopper

const holding = (merchantApplication: MerchantApplication | null) => ({users: {90001: {merchantApplication}}})

/**
 * The options are spread last, so they replace the defaults instead of adding to them: a test that
 * passes its own also has to repeat "MerchantAudit" if it needs that page, and one that passes its
 * own before has to store the application itself.
 */
const open = (merchantApplication: MerchantApplication | null, options: Options = {}) =>
  openPage('MerchantApply', undefined, {
    as,
    also: ['MerchantAudit'],
    before: (it) => it.setData(holding(merchantApplication)),
    ...options,
  })

/**
 * Only boxes that aren't ticked yet are pressed, so the helper also works for a second attempt,
 * when the agreements may already be accepted.
 */
async function agreeAndSend() {
  for (const box of screen.queryAllByRole('checkbox', {name: '同意', checked: false})) await press(box)
  await press('提交')
  await press('确认')
}

/**
 * Leaves the audit page and opens it again, so that it loads the application anew after the
 * sandbox's clock has moved.
 */
const comeBack = async () => {
  await press('返回')
  await change(() => NavigationService.navigate('MerchantAudit'))
  await settle()
}

test('a company applies, is refused with a reason, corrects the application, and is accepted', async () => {
  const {sandbox, sent, stack} = await open(null)
  await press('提交')
  screen.getByText('请输入企业全称，需与营业执照一致')
  // Some values are wrong or untidy on purpose. The capital has eleven digits, one more than
  // allowed, and both numbers contain blanks that must be gone before they are sent.
  const typed = {
    企业名称: '青山驳回药业',
    法定代表人: '周远',
    联系方式: '02155550000',
    统一社会信用代码: '91310000 MA1K00000X',
    详细地址: '桃林路1号',
    注册资本: '12345678901',
    纳税人识别号: '91310000 MA1K00000X ',
    开户银行: '长江银行',
    开户名称: '青山药业',
    银行账号: '6222',
    经营范围: '药品零售',
    公司介绍: '社区药房',
  }
  for (const [label, text] of Object.entries(typed)) await fill(label, text)

  await press('经营类目 请选择')
  await press('慢病用药')
  await fill('请输入经营类目名称', '肠')
  // A chosen category stays in the list even if it doesn't match the search.
  expect(screen.getByRole('checkbox', {name: '慢病用药'})).toBeChecked()
  await press('肠胃消化')
  await press('确定')
  // The second choice is named first, because the field follows the order of the category list.
  screen.getByText('肠胃消化，慢病用药')

  await press('请选择所在地区')
  await press('安徽省')
  await press('关闭')
  for (const label of [/^注册时间/, /^营业期限开始日期/]) {
    await press(label)
    await press('确定')
  }
  // The one failed upload leaves a picture that isn't stored. The next attempts to submit then
  // meet the obstacles in turn: the capital, the picture, and the agreements.
  await sandbox.trouble('*/files/upload', {does: 'fail', times: 1})
  await choosePictures('1.png')
  await press('提交')
  screen.getByText('注册资本不可超过99万亿，如不足一万，可输入小数。')
  await fill('注册资本', '100.5')
  await press('提交')
  screen.getByText('还有图片未上传，请稍候，或删除后再提交')
  await press('重新上传')
  await press('提交')
  screen.getByText('您尚未同意平台资质')
  await press('确定')
  // None of the attempts so far may have reached the server.
  expect(sent(APPLY)).toHaveLength(0)

  await agreeAndSend()
  expect(stack()).toEqual(['Main', 'MerchantAudit'])
  screen.getByText('审核中')
  screen.getByText('100.5万元')

  // In the sandbox the decision has been made once this time has passed: the first name is
  // refused, the corrected one below is accepted.
  await sandbox.passTime(20)
  await comeBack()
  screen.getByText(/审核不通过原因：企业名称与营业执照不一致/)
  await press('重新提交')
  expect(stack()).toEqual(['Main', 'MerchantApply'])
  await fill('企业名称', '青山药业')
  await agreeAndSend()
  await sandbox.passTime(20)
  await comeBack()
  screen.getByText('审核通过')
  screen.getByText('肠胃消化,慢病用药')
  const number = '91310000MA1K00000X'
  const authentication = {socialCreditCode: number, taxpayersNum: number}
  const merchant = {address: expect.stringContaining('安徽省'), managerCategoryList: [8, 2]}
  // Exactly two requests are expected. The second carries an id, so it corrects the stored
  // application instead of creating another.
  expect(sent(APPLY).map(({body}) => body)).toMatchObject([
    {merchant: {...merchant, name: '青山驳回药业'}, authentication},
    {merchant: {...merchant, name: '青山药业', id: expect.any(Number)}},
  ])
})

// The number is how many requests may reach the server: one if the answer to it gets lost, none if
// the application is already waiting there.
test.each([
  ['its answer is lost', (it: Sandbox) => it.trouble(APPLY, {does: 'lose-answer', times: 1}), 1],
  [
    'it was sent from another phone',
    (it: Sandbox) => it.setData(holding({authentication: {auditStatus: 'WAITING'}})),
    0,
  ],
])('an application is not sent twice when %s', async (_, happen, times) => {
  const {sandbox, sent, shown} = await open(refused)
  // This happens after the form has opened, so the form still believes that the application is
  // refused.
  await happen(sandbox)
  await agreeAndSend()
  expect(shown().name).toBe('MerchantAudit')
  expect(sent(APPLY)).toHaveLength(times)
  screen.getByText('审核中')
  // The notice that nothing was sent this time belongs only to the case without a request.
  expect(!!screen.queryByText('之前已提交成功，这次没有提交')).toBe(!times)
})

test('right after an application was sent, the link for merchants leads to it, and to no other form', async () => {
  // Without an id and a status this counts as not yet sent, so the link first leads to the form.
  const draft = {...refused, id: undefined, authentication: {...refused.authentication, auditStatus: null}}
  const before: Options['before'] = (it) => it.setData(holding(draft))
  const {sandbox, shown} = await openPage('UserCenter', {}, {as, also: ['MerchantApply', 'MerchantAudit'], before})
  await press('商家入驻')
  await agreeAndSend()
  expect(shown().name).toBe('MerchantAudit')
  // The slow answer leaves a gap in which an outdated form could appear; 1500 ms is enough for the
  // 500 ms to pass.
  await sandbox.trouble(CURRENT, {does: 'slow', ms: 500})
  await press('返回')
  await press('商家入驻')
  await pass(1500)
  expect(shown().name).toBe('MerchantAudit')
  screen.getByText('审核中')
})

test('whoever leaves the form before the application has arrived can’t correct it in another one', async () => {
  const {sandbox, shown} = await open(refused, {over: ['Guide']})
  // The delay keeps the sending unfinished while the user goes back and opens the form again. The
  // 8000 ms below leave room for four such delays in a row.
  await sandbox.trouble('/api/item/merchant/merchant/*', {does: 'slow', ms: 2000})
  await agreeAndSend()
  await press('返回')
  await change(() => NavigationService.navigate('MerchantApply'))
  await pass(8000)
  expect(shown().name).toBe('MerchantAudit')
})

test('typed values are kept after a failure and an expired login', async () => {
  const {sandbox, sent, shown} = await open(refused, {also: ['MerchantAudit', 'Login']})
  await fill('企业名称', '青山药业')
  await sandbox.trouble(APPLY, {does: 'fail', times: 1})
  await agreeAndSend()
  expect(screen.getByLabelText('企业名称')).toHaveProp('value', '青山药业')

  await sandbox.trouble(APPLY, {does: 'fail', status: 401, times: 1})
  await agreeAndSend()
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  expect(shown().name).toBe('MerchantAudit')
  // The first request failed and the second met the expired login. The third follows the login
  // without another press and must equal the second.
  expect(sent(APPLY)[2]).toEqual(sent(APPLY)[1])
})

test.each([
  {application: null, text: '您还没有提交入驻申请'},
  {application: {...refused, authentication: {auditStatus: 'LOST'}}, text: '您还没有提交入驻申请'},
  {application: {authentication: {auditStatus: 'AUDIT_PASS'}}, text: '您已入驻，可进入商家后台运营您的店铺'},
])('the page about the application says $text', async ({application, text}) => {
  const {sandbox} = await openPage('MerchantAudit', undefined, {
    as,
    // The page opens offline, so each case also checks that a retry recovers from a failed first
    // load.
    before: async (it) => {
      await it.setData(holding(application))
      await it.trouble(CURRENT, {does: 'offline'})
    },
  })
  await sandbox.endTrouble()
  await press('重试')
  expect(screen.getByText(text)).toBeVisible()
})
