/*
 * Runs the invoice title form against a sandbox backend and checks what the backend holds
 * afterwards as well as what the screen shows. A test opens `InvoiceCreate` as the shopper, fills
 * it in, presses save, and then reads the stored titles, the sent requests or the current page.
 * Slow, lost or refused answers are set up with `sandbox.trouble` before the press that sends the
 * save, because they act on requests made after that.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {finishLogin} from '@/services/login'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const as = mobiles.shopper
/**
 * Has the tax number of the stored title 602. The login test relies on this: with a different
 * number, its check of the phone's storage would prove nothing.
 */
const company = {
  id: 602,
  titleType: 'COMPANY',
  company: '望潮',
  taxpayerCode: '91310115MA1K4X7Q2T',
  invoiceType: 'COMPANY',
}

/**
 * Reads the backend at the time of the call, so a test has to call it again after a save.
 */
const titlesOf = async (sandbox: Sandbox) => (await sandbox.getData()).users[90001]!.invoiceTitles

test('a company is saved once, without the details that were left out', async () => {
  const {sandbox, stack} = await openPage('InvoiceCreate', {}, {as, over: ['InvoiceList']})
  // Typed while the form is still for a person. After the switch to a company, this text must not
  // reach the backend.
  await fill('请填写个人抬头', '不要发送')
  await press('公司')
  await fill('请输入公司名称', '上海松果')
  // The first code has 18 characters, an accepted length, so its lowercase letters are what gets
  // it refused. An empty code has its own message.
  for (const [code, message] of [
    ['91310115ma1k4x7q2t', '请输入15或者18或者20位大写字母、数字组成的纳税人识别码'],
    ['', '请输入纳税人识别码'],
  ] as const) {
    await fill('请输入纳税人识别号', code)
    await press('保存发票抬头')
    expect(screen.getByText(message)).toBeOnTheScreen()
  }
  // The spaces inside the number and at both ends, the last one being full-width, have to be gone
  // from the saved title.
  await fill('请输入纳税人识别号', ' 9131 0115 MA1K 4X7Q　')
  // Keeps the first save under way for 500 ms, so that the second press comes while it is still
  // running.
  await sandbox.trouble('*/invoice/save', {does: 'slow', ms: 500})
  await press('保存发票抬头')
  await press('保存发票抬头')
  await pass(500)
  expect(stack()).toEqual(['Main', 'InvoiceList'])
  // The shopper starts with two titles, so `slice(2)` leaves what this test added. A second save
  // would show up as a second entry.
  expect((await titlesOf(sandbox)).slice(2)).toEqual([
    {
      id: expect.any(Number),
      invoiceType: 'GENERAL',
      titleType: 'COMPANY',
      company: '上海松果',
      taxpayerCode: '91310115MA1K4X7Q',
      isDefault: false,
    },
  ])
})

test('a title is saved only once although the answer was lost', async () => {
  const {sandbox, stack} = await openPage('InvoiceCreate', {}, {as, over: ['InvoiceList']})
  await press('公司')
  await fill('请输入公司名称', '上海松果')
  await fill('请输入纳税人识别号', '91310115MA1K4X7Q')
  // The save arrives but its answer doesn't. One press must still lead to the list, with one title
  // stored.
  await sandbox.trouble('*/invoice/save', {does: 'lose-answer', times: 1})
  await press('保存发票抬头')
  expect(stack()).toEqual(['Main', 'InvoiceList'])
  expect((await titlesOf(sandbox)).filter((title) => title.company === '上海松果')).toHaveLength(1)
})

test('a change that never reached the backend isn’t reported as saved', async () => {
  const {sandbox, shown} = await openPage('InvoiceCreate', {id: 602}, {as, over: ['InvoiceList']})
  const [, saved] = await titlesOf(sandbox)
  await change(() => fireEvent.changeText(screen.getByDisplayValue(saved!.regPhone!), ''))
  // Fails one save, so the second press gets through. The emptied phone number must then be absent
  // from the title, not stored as an empty text.
  await sandbox.trouble('*/invoice/save', {does: 'offline', times: 1})
  await press('保存发票抬头')
  expect(shown().name).toBe('InvoiceCreate')
  await press('保存发票抬头')
  expect(shown().name).toBe('InvoiceList')
  expect((await titlesOf(sandbox))[1]).not.toHaveProperty('regPhone')
})

test('a bank account that was added on another phone meanwhile stays', async () => {
  const {sandbox} = await openPage('InvoiceCreate', {id: 602}, {as})
  const [person, saved] = await titlesOf(sandbox)
  // The form is already open with title 602, so the new account number exists in the backend
  // alone. The array replaces the stored one, which is why the first title is passed along.
  await sandbox.setData({users: {90001: {invoiceTitles: [person!, {...saved!, regBankAccount: '6222'}]}}})
  await fill('请输入公司名称', '上海松果')
  await press('保存发票抬头')
  expect((await titlesOf(sandbox))[1]).toMatchObject({company: '上海松果', regBankAccount: '6222'})
})

test('a company that becomes a person loses its tax number, and stays the default title', async () => {
  const invoiceTitles = [{...company, isDefault: true}]
  const before = ({setData}: Sandbox) => setData({users: {90001: {invoiceTitles}}})
  const {sandbox} = await openPage('InvoiceCreate', {id: 602}, {as, before})
  await press('个人/非企业单位')
  await fill('请填写个人抬头', '沈素云')
  await press('保存发票抬头')
  // `toEqual` also rejects leftovers: `company` and `taxpayerCode` must be gone, while the id and
  // `isDefault` survive the change of type.
  expect(await titlesOf(sandbox)).toEqual([
    {id: 602, titleType: 'PERSONAL', title: '沈素云', invoiceType: 'GENERAL', isDefault: true},
  ])
})

test('a title is saved after the login has expired, and isn’t stored on the phone', async () => {
  const params = {id: 602}
  const {sandbox, sent, shown} = await openPage('InvoiceCreate', params, {as, also: ['Login']})
  await fill('请输入公司名称', '望潮文化')
  await sandbox.trouble('*/invoice/save', {does: 'fail', status: 401, times: 1})
  await press('保存发票抬头')
  expect(shown().name).toBe('Login')
  expect(await storage.get('authorized_from')).not.toContain(company.taxpayerCode)
  await sandbox.signIn()
  await change(finishLogin)
  // Index 0 is the request that got the 401. Index 1 is sent after the login and must carry the
  // name that was typed before it.
  expect(sent('*/invoice/save')[1]).toMatchObject({body: {id: 602, company: '望潮文化'}})
})

test('a link can’t put another company into a saved title', async () => {
  const invoiceBO = JSON.stringify({id: 602, titleType: 'COMPANY', company: '别的公司'})
  // A link gives its parameters as text, which the route's types don't allow, hence the cast. The
  // form must show the stored title 602 and ignore the name in `invoiceBO`.
  await openPage('InvoiceCreate', {id: '602', invoiceBO} as never, {as})
  expect(screen.queryByDisplayValue('别的公司')).toBeNull()
  expect(screen.getByDisplayValue(/望潮/)).toBeOnTheScreen()
})
