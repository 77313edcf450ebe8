import type {FrameLocator, Page} from '@playwright/test'
import {expect, test} from './support'

const show = (page: Page, component: string) => page.goto(`/gallery/${component}?language=zh-CN`)

const press = (page: Page | FrameLocator, state: string) =>
  page.getByRole('region', {name: state, exact: true}).getByRole('button').click()

test('a component is found, and shown in both languages', async ({page}) => {
  await page.goto('/gallery')
  await page.getByLabel('搜索组件').fill('mod')
  await page.getByRole('link', {name: 'modal'}).click()
  const screen = page.frameLocator('iframe[title="modal, 375"]')
  await press(screen, '提示')
  await expect(screen.getByRole('dialog')).toContainText('删除地址')
  await page.getByText('English').click()
  await press(screen, '提示')
  await screen.getByRole('button', {name: 'Confirm'}).click()
  await expect(screen.getByRole('dialog')).toBeHidden()
})

test('a prompt hands over what was typed', async ({page}) => {
  await show(page, 'modal')
  await press(page, '输入')
  await page.getByPlaceholder('请输入备注').fill('放在门口')
  await page.getByRole('button', {name: '确定'}).click()
  await expect(page.getByRole('status')).toContainText('放在门口')
})

test('of two dialogs the first waits for the second', async ({page}) => {
  await show(page, 'modal')
  await press(page, '两个提示')
  for (const title of ['第二个', '第一个']) {
    await expect(page.getByRole('dialog')).toContainText(title)
    await page.getByRole('button', {name: '确定'}).click()
  }
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('behind a toast the page can still be pressed', async ({page}) => {
  await show(page, 'toast')
  await press(page, '文字')
  await expect(page.getByText('请选择收货地址')).toBeVisible()
  await press(page, '成功')
  await expect(page.getByText('加入购物车成功')).toBeVisible()
})

test('a toast shows over a loading layer', async ({page}) => {
  await show(page, 'loading')
  await press(page, '浮层上的提示')
  await expect(page.getByText('图片已压缩')).toBeVisible()
  await expect(page.getByText('上传中')).toBeVisible()
  await expect(page.getByText('上传中')).toBeHidden()
})
