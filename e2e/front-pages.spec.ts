/*
 * The layout of the front pages is checked here by measuring what the browser has really drawn:
 * boxes that must not overlap, text that must fit its element, and a heading that must keep its
 * place while data loads.
 */
import {expect, test} from './support'

for (const width of [320, 375, 430]) {
  test(`at a width of ${width}, the button for customer service covers nothing that scrolls`, async ({page}) => {
    await page.setViewportSize({width, height: 700})
    await page.goto('/')
    const button = (await page.getByRole('button', {name: '联系客服'}).boundingBox())!
    const content = (await page.getByTestId('home-content').boundingBox())!
    expect(button.x + button.width).toBeLessThanOrEqual(width)
    // The button's lower edge may touch the content's upper edge but not pass it, so nothing can
    // scroll beneath the button.
    expect(button.y + button.height).toBeLessThanOrEqual(content.y)
  })
}

test('the flash sale doesn’t cut off product names', async ({page}) => {
  await page.goto('/')
  const name = page.getByText(/^75%酒精消毒湿巾/).first()
  // In Firefox the letters of a whole text can be one point taller than its lines.
  const isCut = await name.evaluate(
    (one) => one.scrollWidth > one.clientWidth || one.scrollHeight > one.clientHeight + 1,
  )
  expect(isCut).toBe(false)
})

test('the content below the Market’s shops doesn’t move when these load', async ({page}) => {
  let answer = () => {}
  // A promise runs its function at once, so `answer` already holds `resolve` when the route is set
  // up. Until it's called, the shops' request stays open.
  const held = new Promise<void>((resolve) => (answer = resolve))
  await page.route('**/search/shop', (route) => held.then(() => route.continue()))
  await page.setViewportSize({width: 375, height: 1800})
  await page.goto('/')
  await page.getByRole('tab', {name: '送药上门'}).click()
  const below = page.getByText('猜你喜欢')
  // Measured while the request is held, so this is the place before any shop is drawn.
  const before = await below.boundingBox()
  answer()
  await expect(page.getByText('544m', {exact: true})).toBeVisible()
  expect(await below.boundingBox()).toEqual(before)
})
