/*
 * Checks that presses count in awkward moments: right after a swipe, with a mouse that slips, on a
 * picture inside a frame, and at the very edges of a button. swipeAndTap sends raw touch events
 * with timestamps of its own, because ordinary clicks would wait and hide the problem. The mouse
 * tests use Playwright's pointer instead, and each test ends on a visible result or a request that
 * the press must cause.
 */
import type {Locator, Page} from '@playwright/test'
import {expect, test} from './support'
import {demo, show} from './support/gallery'

/** Swipes at a finger's speed, and taps the target at once. */
async function swipeAndTap(page: Page, [x, y]: number[], [right, down]: number[], target: Locator) {
  // The box is measured before the swipe, and the tap goes to its middle without looking again.
  // The target must therefore stay in place while the finger moves.
  const box = (await target.boundingBox())!
  // Such a session exists only in browsers based on Chromium.
  const finger = await page.context().newCDPSession(page)
  let timestamp = Date.now() / 1000 // The browser reads the speed from these times, so a busy machine doesn't change it.
  // Every event comes 12 milliseconds after the one before. A swipe reaches its last point after
  // four of these steps, 48 milliseconds, so 140 pixels make nearly 3 pixels per millisecond. An
  // end of touch carries no points.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: {x: number; y: number}[]) =>
    finger.send('Input.dispatchTouchEvent', {type, touchPoints, timestamp: (timestamp += 0.012)})
  await touch('touchStart', {x: x!, y: y!})
  // The steps grow: for 140 pixels they are 14, 28, 42 and 56. The finger is thus at its fastest
  // when it lifts, and whatever it moved may still be gliding when the tap comes.
  for (const part of [0.1, 0.3, 0.6, 1]) await touch('touchMove', {x: x! + right! * part, y: y! + down! * part})
  await touch('touchEnd')
  await touch('touchStart', {x: box.x + box.width / 2, y: box.y + box.height / 2})
  await touch('touchEnd')
}

test('a row’s button can be pressed at once after a quick swipe', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/history')
  const remove = page.getByRole('button', {name: /^删除/}).first()
  // Being in the document is enough here, since the swipe is what uncovers the button.
  await remove.waitFor({state: 'attached'})
  const {y} = (await remove.boundingBox())!
  await swipeAndTap(page, [300, y + 20], [-140, 0], remove)
  await expect(page.getByText('删除成功')).toBeVisible()
})

test('the picture viewer can be closed at once after a quick swipe', async ({page}) => {
  await show(page, 'image-viewer')
  await demo(page, '多张').getByRole('button').click()
  const viewer = page.getByRole('dialog')
  await viewer.locator('[style*="touch-action"]').first().waitFor() // Until the gallery has loaded, nothing can be swiped.
  const close = viewer.getByRole('button', {name: '关闭'})
  await close.click({trial: true}) // A dialog takes no press in its first moment.
  await swipeAndTap(page, [300, 420], [-140, 0], close)
  await expect(viewer).toBeHidden()
})

test('a letter can be pressed at once after a quick swipe along the letters', async ({page}) => {
  await show(page, 'index-list')
  const letter = (name: string) => demo(page, '字母索引').getByRole('button', {name, exact: true})
  const {x, y} = (await letter('F').boundingBox())!
  // The swipe runs 140 pixels down from F, while C lies above it. If the tap were lost, the
  // selection would stay with a letter further down.
  await swipeAndTap(page, [x + 8, y + 8], [0, 140], letter('C'))
  await expect(letter('C')).toHaveAttribute('aria-selected', 'true')
})

test('a press on a picture counts although the mouse slips, also in an article', async ({page, sandbox}) => {
  const press = async (picture: Locator) => {
    await picture.hover()
    const {x, y, width, height} = (await picture.boundingBox())!
    await page.mouse.down()
    // Hovering has put the pointer on the picture's middle, so this slips 5 pixels to the right
    // before the release. That must still be a press and not a drag.
    await page.mouse.move(x + width / 2 + 5, y + height / 2, {steps: 5})
    await page.mouse.up()
  }
  await page.goto('/search?keyword=血压计')
  await press(page.getByTestId('product').first().locator('img').first())
  await expect(page).toHaveURL(/\/items\//)

  // The link sits inside the article's frame, yet the press has to take the whole app to the
  // search.
  const content = '<a href="/search"><img src="/sandbox/pictures/product/box-101.svg"></a>'
  await sandbox.setData({articles: [{id: 900, title: '图集', createdAt: 1, content}]})
  await page.goto('/article/900')
  const article = page.locator('iframe')
  await expect(article.contentFrame().getByRole('img')).toBeVisible()
  await press(article) // The picture fills it.
  await expect(page).toHaveURL(/\/search/)
})

test('a mouse can swipe a row by its picture', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/history')
  const remove = page.getByRole('button', {name: /^删除/}).first()
  await remove.waitFor({state: 'attached'})
  const picture = page.getByTestId('product').locator('img').first()
  const {y} = (await picture.boundingBox())!
  await picture.hover()
  await page.mouse.down()
  // The drag starts on the picture, where a browser would by default begin dragging the image
  // itself, and goes on to the left edge of the screen.
  await page.mouse.move(0, y + 20, {steps: 20})
  await page.mouse.up()
  await remove.click()
  await expect(page.getByText('删除成功')).toBeVisible()
})

test('the whole of a card’s cart button takes the press, also beside the store’s name', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/search?keyword=感冒')
  const pressEdges = async () => {
    const button = page.getByRole('button', {name: /^加入购物车/}).first()
    const {width, height} = (await button.boundingBox())!
    // A trial checks that the button would receive the press one pixel below its top edge, but
    // doesn't click. So each round adds to the cart once, by the bottom edge, and the request
    // proves it.
    await button.click({position: {x: width / 2, y: 1}, trial: true})
    await Promise.all([
      page.waitForRequest('**/trade/cart/batch-add*'),
      button.click({position: {x: width / 2, y: height - 1}}),
    ])
  }
  await pressEdges()
  await page.getByRole('button', {name: '单列显示'}).click()
  await pressEdges()
})
