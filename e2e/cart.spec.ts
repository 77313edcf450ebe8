import {expect, test} from './support'

const CARDS = '/gallery/product/product-horizontal?language=zh-CN'

test('a product that is added counts in the cart, and one that fails does not', async ({page, sandbox}) => {
  await page.goto(CARDS)
  const list = page.getByRole('region', {name: '长列表'})
  const add = list.getByRole('link', {name: /布洛芬缓释胶囊/}).getByRole('button', {name: '加入购物车'})
  await expect(list).toContainText('购物车：2 种')

  await sandbox.trouble('/api/trade/cart/batch-add-v1', {does: 'fail', message: '库存不足', times: 1})
  await add.click()
  await expect(page.getByText('库存不足')).toBeVisible()
  await expect(list).toContainText('购物车：2 种')

  await add.click()
  await expect(page.getByText('加入购物车成功')).toBeVisible()
  await expect(list).toContainText('购物车：3 种')
  await expect(page).toHaveURL(CARDS) // the press did not reach the card
})

test('a store keeps the quantity that was chosen, within what one person may buy', async ({page}) => {
  await page.goto(CARDS)
  await expect(page.getByText('购物车：2 种')).toBeVisible() // signed in
  const card = page.getByRole('region', {name: '门店里', exact: true})
  const quantity = card.getByRole('textbox')
  await card.getByRole('button', {name: '加入购物车'}).dblclick()
  await expect(quantity).toHaveValue('2')

  await quantity.click()
  await quantity.fill('6')
  await expect(page.getByRole('dialog')).toContainText('限购5件')
  await page.getByRole('button', {name: '确定'}).click()
  await expect(quantity).toHaveValue('2')

  await page.reload()
  await expect(quantity).toHaveValue('2')
})
