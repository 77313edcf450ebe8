/*
 * Buys goods that need a proven name or a prescription, up to the paid order. The tests prepare
 * the account through the sandbox, go through the app's forms, and meet the doctor in a popup that
 * askDoctor opens and answers. buyPrescribed then takes whichever page shows the prescription,
 * lets time pass for the pharmacist and pays. The order matters: verification comes before the
 * consultation, and approval before the purchase.
 */
import type {Page} from '@playwright/test'
import type {Sandbox} from '../sandbox/control-client'
import {expect, test} from './support'
import {bar, buyNow, paid, pay, submit} from './support/buying'

test('a buyer of goods from abroad can prove their name during the checkout', async ({page, sandbox}) => {
  await sandbox.signIn()
  // The list is emptied before the item's page loads, so this buyer reaches the checkout with
  // nobody verified and submitting the order leads to the name form.
  await sandbox.setData({users: {90001: {certifiedPeople: []}}})
  await page.goto('/items/304/40503')
  await buyNow(page)
  await page.getByRole('button', {name: '提交订单'}).click()
  await page.getByRole('textbox', {name: /真实姓名/}).fill('林小满')
  await page.getByRole('textbox', {name: /身份证号码/}).fill('310101199205201224')
  await page.getByRole('button', {name: '确定'}).click()
  await expect(page.getByRole('heading', {name: '支付订单'})).toBeVisible()
  await pay(page)
  await paid(page)
})

test('a parent whose child was verified first can buy a medicine for adults', async ({page, sandbox}) => {
  await sandbox.signIn()
  // The child is both verified and the default person, so a check that merely asks whether
  // somebody is verified would let the purchase through. Digits 7 to 14 of such a number are the
  // birth date: 20190312 here, and 19920520 for the parent below.
  const child = {id: 1, name: '林知遥', certificateNumber: '310101201903121037', isDefault: true, realVerified: '1'}
  await sandbox.setData({users: {90001: {certifiedPeople: [child]}}})
  await page.goto('/items/301/10115')
  await bar(page).getByRole('button', {name: '立即购买'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '立即购买'}).click()
  await page.getByRole('button', {name: '去实名'}).click()
  await page.getByRole('textbox', {name: /真实姓名/}).fill('林小满')
  await page.getByRole('textbox', {name: /身份证号码/}).fill('310101199205201224')
  await page.getByRole('button', {name: '确定'}).click()
  // Proving the name doesn't place the order by itself; the purchase has to be pressed once more,
  // now with an adult on the account.
  await page.getByRole('dialog').getByRole('button', {name: '立即购买'}).click()
  await submit(page)
  await pay(page)
  await paid(page)
})

/** The doctor's page opens in a window of its own. */
async function askDoctor(page: Page, button: string, answer: string) {
  // The wait for the popup has to begin before the click, or a window that opens quickly would be
  // missed.
  const [doctor] = await Promise.all([page.waitForEvent('popup'), page.getByRole('button', {name: button}).click()])
  await doctor.getByRole('button', {name: answer}).click()
  await expect(doctor.getByRole('link', {name: /返回商城/})).toBeVisible()
  return doctor
}

/**
 * Takes any page that lists the prescription as under review: the doctor's window after it has
 * returned to the shop in one test, the buyer's own page in another.
 */
async function buyPrescribed(page: Page, sandbox: Sandbox) {
  await expect(page.getByText('药师审核中').first()).toBeVisible()
  // The review ends with the sandbox's time and not with a press. The page is loaded again
  // afterwards so that it shows the new state and offers the purchase.
  await sandbox.passTime(20)
  await page.reload()
  await page.getByRole('button', {name: '立即购买'}).first().click()
  await expect(page.getByRole('heading', {name: '确认订单'})).toBeVisible()
  await submit(page)
  await pay(page)
  await paid(page)
}

test('a medicine can be bought after a doctor has prescribed it and a pharmacist has approved, but only once', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  await page.goto('/requirement/create')
  await expect(page.getByRole('textbox', {name: '姓名'})).toHaveValue('林小满')
  await page.getByRole('button', {name: '下一步'}).click()
  await page.getByRole('button', {name: /病症/}).click()
  const sheet = page.getByRole('dialog', {name: '病症'})
  await sheet.getByRole('checkbox', {name: '原发性高血压'}).click()
  await sheet.getByRole('button', {name: '选择'}).click()

  const doctor = await askDoctor(page, '开始问诊', '一直在用，效果很好')
  // The doctor's window itself goes back to the shop, and the purchase continues there. The
  // buyer's first page isn't touched again until the list of prescriptions is opened in it.
  await doctor.getByRole('link', {name: /返回商城/}).click()
  await buyPrescribed(doctor, sandbox)

  await page.goto('/buyer/prescription-list')
  await expect(page.getByText('已使用').first()).toBeVisible()
  const [demand] = (await sandbox.getData()).users[90001]!.demands
  // The demand must carry the number of an order once it has been paid for; together with the
  // "used" label in the list, this shows that the prescription is spent.
  expect(demand).toMatchObject({status: 'WAITING_ORDER', orderId: expect.any(Number)})
})

test('a prescription medicine can be bought from its own page', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/items/301/10802')
  await bar(page).getByRole('button', {name: '立即购买'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '立即购买'}).click()
  await page.getByRole('button', {name: '我已知晓风险'}).click()
  await expect(page.getByRole('radio', {name: /^林小满/})).toBeChecked()
  await page.getByRole('checkbox', {name: '高脂血症'}).click()
  const doctor = await askDoctor(page, '提交问诊', '一直在用，效果很好')
  // This time the window is closed without its link back, so the original page has to notice by
  // itself that the consultation is over.
  await doctor.close()
  await buyPrescribed(page, sandbox)
})

test('a new buyer of a medicine proves their name, adds a patient and asks a doctor, who declines', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn('19900007777')
  await page.goto('/items/301/10802')
  // Needed twice: the first purchase is stopped to prove the name, and the second gets as far as
  // the notice about risks.
  const buy = async () => {
    await bar(page).getByRole('button', {name: '立即购买'}).click()
    await page.getByRole('dialog').getByRole('button', {name: '立即购买'}).click()
  }
  await buy()
  await page.getByRole('button', {name: '去实名'}).click()
  await page.getByRole('textbox', {name: /真实姓名/}).fill('林小满')
  await page.getByRole('textbox', {name: /身份证号码/}).fill('310101199205201224')
  await page.getByRole('button', {name: '确定'}).click()
  await buy()
  await page.getByRole('button', {name: '我已知晓风险'}).click()
  const self = page.getByRole('radio', {name: '本人'})
  await page.getByRole('switch').scrollIntoViewIfNeeded() // This is the end of the form.
  // Shows that the choice really has left the screen. Without this, the check after the next press
  // would pass even if the form hadn't scrolled.
  await expect(self).not.toBeInViewport()
  // Nothing says yet who the patient is to the buyer, so this press adds nobody and brings the
  // open choice back into view. The second press, after the choice, adds the patient.
  await page.getByRole('button', {name: '添加'}).click()
  await expect(self).toBeInViewport()
  await self.click()
  // The name was typed during the verification, and choosing "本人" carries it over to the patient's
  // form.
  await expect(page.getByRole('textbox', {name: '姓名'})).toHaveValue('林小满')
  await page.getByRole('button', {name: '添加'}).click()

  await expect(page.getByRole('radio', {name: /^林小满/})).toBeChecked()
  await page.getByRole('checkbox', {name: '高脂血症'}).click()
  const doctor = await askDoctor(page, '提交问诊', '没用过，也没去医院看过')
  await doctor.close()
  // Here no window ever covers another, so the browser doesn't tell the app that the buyer is back.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByText('已关闭')).toBeVisible()

  // The phone may not store anything about the patient.
  const stored = await page.evaluate(() => JSON.stringify({...localStorage, ...sessionStorage}))
  // Stored values may be percent-encoded, which would hide Chinese text from the pattern, so they
  // are decoded first. 19920520 is the birth date inside the identity number typed above.
  expect(decodeURIComponent(stored)).not.toMatch(/林小满|19920520|高脂血症/)
})
