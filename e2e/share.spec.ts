/*
 * Shares an item and an operator's page, then opens each as the person who receives it. The
 * address must keep both the target and the mark of the share, and the opened page must show the
 * right content.
 */
import {expect, test} from './support'

test('the code on an item’s poster opens the item', async ({page}) => {
  await page.goto('/items/301/10701')
  await page.getByRole('button', {name: '分享'}).click()
  await expect(page.getByRole('img', {name: '海报分享'})).toBeVisible()
  await page.getByRole('button', {name: '微信好友'}).click()
  await page.getByRole('button', {name: '作为收到的人打开'}).click()

  await expect(page).toHaveURL(/\/items\/301\/10701\?.*shareSource=NORMAL_SHARE/)
  await expect(page.getByTestId('item-price')).toHaveText('¥229.00')
})

test('an operator’s page can be shared as a card, which opens the page', async ({page}) => {
  await page.goto('/activity?path=/season')
  await page.getByRole('button', {name: '分享'}).click()
  const poster = page.getByRole('img', {name: '海报分享'})
  await poster.hover()
  await page.mouse.down()
  // Drags from the poster's middle to the left edge, which brings up the next way of sharing, the
  // card.
  await page.mouse.move(0, page.viewportSize()!.height / 2, {steps: 4})
  await page.mouse.up()
  await expect(page.getByText('图文分享')).toBeVisible()
  await expect(page.getByRole('button', {name: '朋友圈'})).toBeHidden() // "朋友圈" takes only pictures, and this is a card.
  await page.getByRole('button', {name: '微信好友'}).click()
  await page.getByRole('button', {name: '作为收到的人打开'}).click()

  // The inner path has its slash encoded, and must come through the share as one value of the
  // query.
  await expect(page).toHaveURL(/\/activity\?path=%2Fseason&sc=scope/)
  await expect(page.getByRole('heading', {name: '换季安心购'})).toBeVisible()
})
