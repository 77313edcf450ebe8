/*
 * Drives the /activity page, which shows the web page named by its `path` parameter in an iframe,
 * and the floating card on the home page. What happens inside the frame is checked from outside,
 * by the app's heading and address. The card is dragged with raw mouse events, so that a drag and
 * a press can be told apart.
 */
import {expect, test} from './support'

test('a page of another site shows its title, can be left step by step, and opens pages of the app', async ({page}) => {
  await page.goto('/activity?path=/sandbox/web/health-guide')
  const site = page.frameLocator('iframe')
  await expect(page.getByRole('heading', {name: '家庭药箱指南'})).toBeVisible()

  await site.getByText('看懂包装上的贮藏条件').click()
  await expect(page.getByRole('heading', {name: '药品贮藏条件'})).toBeVisible()
  await page.getByRole('button', {name: '返回'}).click()
  await expect(page.getByRole('heading', {name: '家庭药箱指南'})).toBeVisible()

  await site.getByText('找一家附近的门店').click()
  await expect(page).toHaveURL(/path=%2Fstores/)
})

test('a web page in the app can’t replace the app in the browser', async ({page}) => {
  const body = `<button onclick="try { top.location = '/elsewhere' } catch { this.textContent = 'refused' }">go</button>`
  // The frame gets this body only because the route is set before the page opens. If the browser
  // refuses the assignment, it throws and the button's text changes; if it allowed it, the whole
  // app would be replaced.
  await page.route('/sandbox/web/health-guide', (route) => route.fulfill({contentType: 'text/html', body}))
  await page.goto('/activity?path=/sandbox/web/health-guide')
  const button = page.frameLocator('iframe').getByRole('button')
  await button.click()
  await expect(button).toHaveText('refused')
})

test('the floating card can be dragged into a corner, stops above the tabs, and opens its live room only on a press', async ({
  page,
  sandbox,
}) => {
  await sandbox.passTime(600) // The live room begins after ten minutes.
  await page.goto('/')
  const float = page.getByRole('button', {name: '进入直播间'})
  const room = page.getByRole('dialog', {name: /^微信/})
  await float.hover()
  await page.mouse.down()
  await page.mouse.move(40, page.viewportSize()!.height - 5, {steps: 4})
  await page.mouse.up()

  // Polling gives the card time to reach the left edge. The boxes below are read once, so they are
  // taken only after that.
  await expect.poll(async () => (await float.boundingBox())?.x).toBe(0)
  const [box, tab] = await Promise.all([float.boundingBox(), page.getByRole('tab').first().boundingBox()])
  expect(box!.y + box!.height).toBeLessThanOrEqual(tab!.y)
  await expect(room).toBeHidden()
  await float.click()
  await expect(room).toBeVisible()
})
