/*
 * Tests how lists and cards answer to scrolling and to fingers, on pages of the gallery. Wheel
 * events come from Playwright's mouse, whereas touches are sent through the DevTools protocol,
 * which can hold a finger down between steps. Failures ordered from the sandbox make a request
 * visible as a retry button.
 */
import type {Page} from '@playwright/test'
import {expect, test} from './support'
import {show} from './support/gallery'

/** The page has two lists. Both have loaded when this ends, so the next request is that of the tested one. */
async function showLists(page: Page) {
  await show(page, 'common/paged-list')
  await page.waitForLoadState('networkidle')
}

test('a list can continue after one of its pages has failed', async ({page, sandbox}) => {
  await showLists(page)
  const list = page.getByRole('region', {name: '分页的商品'})
  await list.getByRole('button', {name: '营养'}).click()
  // Wheel events go to whatever is under the mouse, so the mouse has to rest on the list first.
  await list.getByText('维生素').first().hover()
  const scrollTo = (text: string) =>
    expect(async () => {
      // Each attempt scrolls by 200 pixels and looks for just 100 ms, so that `toPass` soon
      // scrolls again if the text isn't there yet.
      await page.mouse.wheel(0, 200)
      await expect(list.getByText(text)).toBeInViewport({timeout: 100})
    }).toPass()

  // One request fails and the next is answered, so the retry can succeed and the list can be
  // followed to its end.
  await sandbox.trouble('/api/item/search/front-item', {does: 'fail', times: 1})
  await scrollTo('加载失败')
  await list.getByRole('button', {name: '重试'}).click()
  await scrollTo('没有更多啦！')
})

test('pulling down a list reloads it, unless people enlarge the page', async ({page, sandbox}) => {
  await showLists(page)
  const list = page.getByRole('region', {name: '分页的商品'})
  await list.getByRole('button', {name: '雨伞'}).click()
  // The text of the empty list gives a point inside the list from which to pull.
  const {x, y} = (await list.getByText(/没有|暂无/).boundingBox())!
  let requests = 0
  // `Number` turns a match into 1 and anything else into 0. Counting starts after the category's
  // text has appeared, so its own request is left out.
  page.on('request', (request) => (requests += Number(request.url().includes('/front-item'))))

  const browser = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: {x: number; y: number}[]) =>
    browser.send('Input.dispatchTouchEvent', {type, touchPoints})
  const enlarge = (pageScaleFactor: number) => browser.send('Emulation.setPageScaleFactor', {pageScaleFactor})
  // Pulls down by 160 pixels in three steps and leaves the finger on the screen. The caller lifts
  // it, or adds a second finger first.
  const pull = async () => {
    await touch('touchStart', {x, y})
    for (const down of [40, 80, 160]) await touch('touchMove', {x, y: y + down})
  }
  await pull()
  // A second finger joins before the first is lifted, which makes this a pinch and not a pull.
  await touch('touchStart', {x, y: y + 160}, {x, y: 20})
  await touch('touchEnd')
  await enlarge(2)
  await pull()
  await touch('touchEnd')
  await enlarge(1)

  await sandbox.trouble('/api/item/search/front-item', {does: 'fail'})
  await pull()
  await touch('touchEnd')
  await expect(list.getByRole('button', {name: '重试'})).toBeVisible()
  // Three pulls have been made, but the one with two fingers and the one on the enlarged page must
  // not send a request.
  expect(requests).toBe(1)
})

test('a card no longer looks pressed when the finger moves on to scroll', async ({page}) => {
  await show(page, 'product/product-horizontal')
  const card = page.getByRole('region', {name: '长列表'}).getByTestId('product').first()
  await card.scrollIntoViewIfNeeded()
  const {x, y} = (await card.boundingBox())!
  const finger = await page.context().newCDPSession(page)
  await finger.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [{x: x + 20, y: y + 20}]})
  await expect(card).not.toHaveCSS('opacity', '1')
  // The finger moves down by 40 pixels, from `y + 20` to `y + 60`, and stays on the screen, so it
  // is the movement that ends the pressed look.
  await finger.send('Input.dispatchTouchEvent', {type: 'touchMove', touchPoints: [{x: x + 20, y: y + 60}]})
  await expect(card).toHaveCSS('opacity', '1')
  // The next test uses the same browser, in which nothing else scrolls until the finger is up.
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
})
