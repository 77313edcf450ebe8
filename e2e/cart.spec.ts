/*
 * Checks the cart's counts, totals and limits, from the cards that add products to the cart's own
 * page. The first two tests use a gallery of cards, the others the cart of a user who is signed
 * in. Failures and lost answers come from the sandbox, and the numbers on the page must follow
 * what really happened.
 */
import type {Page} from '@playwright/test'
import {expect, refuseCard, test} from './support'
import {logIn, logOut, quietLogin} from './support/login'

const CARDS = '/gallery/product/product-horizontal?language=zh-CN'

test('the number of products in the cart grows only when adding one has worked', async ({page, sandbox}) => {
  await page.goto(CARDS)
  const list = page.getByRole('region', {name: '长列表'})
  const add = list.getByRole('button', {name: /^加入购物车：布洛芬缓释胶囊/})
  await expect(list).toContainText('购物车：2 种')

  // The failure happens once, so the same button works at the second press: the count stays at 2,
  // then becomes 3.
  await sandbox.trouble('/api/trade/cart/batch-add-v1', {does: 'fail', message: '库存不足', times: 1})
  await add.click()
  await expect(page.getByText('库存不足')).toBeVisible()
  await expect(list).toContainText('购物车：2 种')

  await add.click()
  await expect(page.getByText('加入购物车成功')).toBeVisible()
  await expect(list).toContainText('购物车：3 种')
  await expect(page).toHaveURL(CARDS) // The press on the button didn't open the card below it.
})

test('a store’s card keeps the chosen quantity, and refuses more than one person may buy', async ({page}) => {
  await page.goto(CARDS)
  const card = page.getByRole('region', {name: '门店里', exact: true})
  const quantity = card.getByRole('textbox')
  await card.getByRole('button', {name: '加入购物车'}).dblclick()
  await expect(quantity).toHaveValue('2')

  await quantity.click()
  // Six is more than the five a person may buy. Afterwards the field returns to 2, the last
  // quantity accepted, and not to the limit.
  await quantity.fill('6')
  await expect(page.getByRole('dialog')).toContainText('限购5件')
  await page.getByRole('button', {name: '确定'}).click()
  await expect(quantity).toHaveValue('2')

  // The reload shows that the quantity is kept outside the page's memory.
  await page.reload()
  await expect(quantity).toHaveValue('2')
})

const total = (page: Page) => page.getByRole('button', {name: /合计/})
const submit = (page: Page) => page.getByRole('button', {name: /去结算/})

test('a larger pack and a second piece change the total, and earn a gift', async ({page, sandbox}) => {
  await sandbox.signIn()
  // Amounts are in hundredths of a yuan, so 300_00 is the ¥300 of the notice below.
  await sandbox.setData({
    users: {90001: {cart: [{id: 1, shopSkuId: 107021, skuQty: 1}]}},
    campaigns: {813: {threshold: {fee: 300_00}}},
  })
  await page.goto('/buyer/tab-cart')
  await expect(total(page)).toContainText('¥159')
  await expect(page.getByText('满300元，享1件赠品')).toBeVisible()

  await page.getByText('含试纸50片').click()
  await page.getByRole('checkbox', {name: '含试纸100片'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '加入购物车'}).click()
  // The larger pack replaces the smaller one. If it were added to it, the total would be 159 + 215
  // = ¥374.
  await expect(total(page)).toContainText('¥215')

  // Two packs at ¥215 make ¥430, which passes the threshold of ¥300, so a gift can be chosen.
  await page.getByRole('button', {name: '增加'}).click()
  await expect(total(page)).toContainText('¥430')
  await expect(submit(page)).toHaveText('去结算(2)')

  await page.getByRole('button', {name: '选赠品'}).click()
  await page.getByRole('checkbox').first().click()
  await page.getByRole('button', {name: '确定'}).click()
  await expect(page.getByText('赠品', {exact: true})).toBeVisible()
  // The gift counts as a third piece but costs nothing, so the total stays at ¥430.
  await expect(submit(page)).toHaveText('去结算(3)')
  await expect(total(page)).toContainText('¥430')
})

test('the cart is still there after signing out and in', async ({page, sandbox}) => {
  await sandbox.setData(quietLogin)
  await sandbox.signIn()
  await page.goto('/buyer/cart')
  // The selection is changed before signing out, so the count of 2 shows that the ticks come back
  // too, and not just the products.
  await page.getByRole('checkbox', {name: /维生素C/}).click()
  await expect(submit(page)).toHaveText('去结算(2)')

  await logOut(page)
  await refuseCard(page)
  await page.getByRole('tab', {name: '购物车'}).click()
  await logIn(page)
  await expect(submit(page)).toHaveText('去结算(2)')
})

test('people read that the cart has changed if their deletion has worked without an answer', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  await page.goto('/buyer/tab-cart')
  await page.getByText('清除失效商品').click()
  // This is set just before the deletion is confirmed, because the first request that matches the
  // pattern uses up the single loss.
  await sandbox.trouble('*/cart/*', {does: 'lose-answer', times: 1})
  await page.getByRole('dialog').getByRole('button', {name: '删除'}).click()
  await expect(page.getByText('页面已更新，请核对后再操作')).toBeVisible()
})
