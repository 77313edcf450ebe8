/*
 * Takes a merchant's application from its refusal to its acceptance. The application is put into
 * the sandbox directly, and its clock is moved on twice, once for each decision.
 */
import {expect, test} from './support'

/**
 * `address` is a string of JSON, not an object. Months in `Date.UTC` count from 0, so the company
 * was founded on 1 April 2015 and opened on 1 May. The test later drops the last two characters of
 * `name`.
 */
const application = {
  id: 61_001,
  status: 'DRAFT',
  name: '青山药业驳回',
  address: '[{"id":310000,"code":"CODE310000","level":1,"name":"上海市"}]',
  detailAddress: '滨江路 8 号',
  managerCategoryList: [8],
  authentication: {
    id: 61_002,
    auditStatus: 'WAITING',
    lego: '林小满',
    legoMobile: '19900001234',
    socialCreditCode: '91310000MA1K301X1X',
    branchBankName: '滨江支行',
    accountName: '青山药业',
    bankAccount: '6200000000000001',
    bizScope: '药品零售',
    companyDsp: '开在街角的药房',
    foundDate: Date.UTC(2015, 3, 1),
    openDate: Date.UTC(2015, 4, 1),
    companyAttachment: {files: [{url: '/sandbox/pictures/avatar/90001.svg'}]},
  },
}

test('a merchant whose application was refused sees the reason, corrects it and is accepted', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  await sandbox.setData({users: {90001: {merchantApplication: application, merchantAppliedAt: Date.now()}}})
  await sandbox.passTime(20)
  await page.goto('/buyer/index')
  await page.getByText('商家入驻').click()
  await expect(page.getByText(/企业名称与营业执照不一致/)).toBeVisible()
  await page.getByRole('button', {name: '重新提交'}).click()
  await page.getByRole('textbox', {name: '企业名称'}).fill('青山药业')
  await page.getByRole('textbox', {name: '纳税人识别号'}).fill('91310000MA1K301X1X')
  // `all()` doesn't wait for boxes to appear. The fields filled above have already shown that the
  // form is there.
  for (const agreement of await page.getByRole('checkbox', {name: /同意/}).all()) await agreement.click()
  await page.getByRole('button', {name: '提交'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '确认'}).click()
  await expect(page.getByRole('heading', {name: '审核中'})).toBeVisible()

  await sandbox.passTime(20)
  // The page is loaded again to fetch the decision made in the meantime.
  await page.reload()
  await expect(page.getByRole('heading', {name: '审核通过'})).toBeVisible()
})
