import {expect} from '@playwright/test'
import type {Page} from '@playwright/test'
import {mobiles, SMS_CODE} from '../../sandbox/sample/accounts'

/** Copies the letters of the picture into the field beside it. */
export async function copyLetters(page: Page) {
  const picture = page.getByRole('button', {name: '换一张图片'}).locator('img[src*="/captcha/"]')
  const [, letters] = /\/captcha\/(\w{5})/.exec((await picture.getAttribute('src'))!)!
  await page.getByRole('textbox', {name: /^图[片形]验证码$/}).fill(letters)
}

/** Fills in a mobile number and both codes that prove it. */
export async function proveNumber(page: Page, mobile: string) {
  await page.getByRole('textbox', {name: '手机号', exact: true}).fill(mobile)
  await copyLetters(page)
  await page.getByRole('button', {name: '获取验证码'}).click()
  await expect(page.getByRole('button', {name: 's后重新发送'})).toBeVisible()
  await page.getByRole('textbox', {name: '短信验证码', exact: true}).fill(SMS_CODE)
}

/** For `sandbox.setData`, before the app starts: the carrier's sheet would open by itself above the login page. */
export const quietLogin = {appConfig: {appVersion: ''}}

/** On the login page, with a code by SMS. */
export async function logIn(page: Page, mobile = mobiles.shopper) {
  await page.getByRole('checkbox', {name: '我已阅读并同意'}).click()
  await proveNumber(page, mobile)
  await page.getByRole('button', {name: '登录', exact: true}).click()
}
