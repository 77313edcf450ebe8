/*
 * Logs in by text message and out again. `logIn` accepts the terms, then `proveNumber` fills in
 * the number, copies the picture's letters, asks for the code and enters it, and the login button
 * comes last.
 */
import {expect} from '@playwright/test'
import type {Page} from '@playwright/test'
import {mobiles, SMS_CODE} from '../../sandbox/sample/accounts'

export async function copyLetters(page: Page) {
  const picture = page.getByRole('button', {name: '换一张图片'}).locator('img[src*="/captcha/"]')
  // The sandbox's picture carries its solution in its address: `/captcha/ab3de` yields `ab3de`.
  const [, letters] = /\/captcha\/(\w{5})/.exec((await picture.getAttribute('src'))!)!
  await page.getByRole('textbox', {name: /^图[片形]验证码$/}).fill(letters)
}

export async function proveNumber(page: Page, mobile: string) {
  await page.getByRole('textbox', {name: '手机号', exact: true}).fill(mobile)
  await copyLetters(page)
  await page.getByRole('button', {name: '获取验证码'}).click()
  // The countdown shows that the code was sent. The name is matched in part, so the seconds before
  // it don't matter.
  await expect(page.getByRole('button', {name: 's后重新发送'})).toBeVisible()
  await page.getByRole('textbox', {name: '短信验证码', exact: true}).fill(SMS_CODE)
}

/**
 * Sandbox data that keeps the carrier's login sheet closed. Otherwise the sheet would open by itself above the login
 * page. Set it before the app starts.
 */
export const quietLogin = {appConfig: {appVersion: ''}}

export async function logIn(page: Page, mobile = mobiles.shopper) {
  await page.getByRole('checkbox', {name: '我已阅读并同意'}).click()
  await proveNumber(page, mobile)
  await page.getByRole('button', {name: '登录', exact: true}).click()
}

export async function logOut(page: Page) {
  await page.goto('/account/setting')
  await page.getByRole('button', {name: '退出登录'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '退出登录'}).click()
}
