/*
 * Swipes a row open with raw touch events, then taps its delete button without a pause.
 */
import {expect, test} from './support'
import {show} from './support/gallery'

test('a press counts at once after a quick swipe', async ({page}) => {
  await show(page, 'swipe-row')
  const card = page.getByRole('region', {name: '圆角卡片'}).getByText('向左滑动')
  await card.scrollIntoViewIfNeeded()
  const {x, y} = (await card.boundingBox())!
  // Playwright's own touchscreen can only tap, so the moves go through the DevTools protocol.
  const finger = await page.context().newCDPSession(page)
  // `way` counts to the left: at 140 the finger is at x + 60.
  const touch = (type: 'touchStart' | 'touchMove', way: number) =>
    finger.send('Input.dispatchTouchEvent', {type, touchPoints: [{x: x + 200 - way, y}]})
  await touch('touchStart', 0)
  for (const way of [10, 30, 60, 90, 140]) await touch('touchMove', way)
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
  await page.getByRole('region', {name: '圆角卡片'}).getByRole('button', {name: '删除'}).tap()
  await expect(page.getByText('已删除')).toBeVisible()
})
