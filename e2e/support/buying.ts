import {expect} from '@playwright/test'
import type {Page} from '@playwright/test'

export const bar = (page: Page) => page.getByTestId('bottom-bar').filter({visible: true})

/** Presales and flash sales have rules that a buyer must accept. */
export const acceptRules = (page: Page) => bar(page).getByRole('checkbox').click()

export async function buyNow(page: Page) {
  await bar(page).getByRole('button', {name: /立即/}).click()
  await page
    .getByRole('dialog')
    .getByRole('button', {name: /^(立即|支付定金)/})
    .click()
  await expect(page.getByRole('heading', {name: '确认订单'})).toBeVisible()
}

export async function submit(page: Page) {
  const [total = ''] = /¥[\d,]+\.\d\d/.exec((await bar(page).textContent()) ?? '') ?? []
  await page.getByRole('button', {name: '提交订单'}).click()
  await expect(page.getByRole('heading', {name: '支付订单'})).toBeVisible()
  return total
}

export async function pay(page: Page, channel = '模拟支付') {
  await page.getByRole('radio', {name: channel}).click()
  await page.getByRole('button', {name: /^确定支付/}).click()
}

export const paid = (page: Page) => expect(page.getByRole('heading', {name: '支付成功'})).toBeVisible()

/** The first tab may appear late and move the others, so the test waits for it. */
export async function openStoreGoods(page: Page) {
  await page.goto('/shops/301/index')
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
  await page.getByRole('tab', {name: '商品'}).click()
}
