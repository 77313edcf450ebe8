/*
 * Follows a shopper through the search: filtering and sorting, coming back from a product, odd
 * search words, and turning the phone. cards and prices read what the page shows, and the tests
 * repeat such readings until the list has settled, since results arrive and reorder after a press.
 * The scrolling test runs for two lists with the same steps.
 */
import type {Page} from '@playwright/test'
import {expect, test} from './support'

/**
 * Cards that are in the document but hidden would otherwise be counted as results.
 */
const cards = (page: Page) => page.getByTestId('product').filter({visible: true})

/** Cards further below may be recommendations and not results. */
const prices = async (page: Page) =>
  (await cards(page).allTextContents())
    .slice(0, 4)
    .map((text) => Number(/¥(\d+\.\d\d)/.exec(text.replaceAll(/[\s,]/g, ''))?.[1]))

test('search results can be filtered, sorted and added to the cart', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/')
  await page.getByRole('button', {name: /^搜索/}).click()
  await page.getByRole('textbox').fill('维生')
  await page.getByRole('button', {name: '维生素', exact: true}).click()
  await expect(cards(page).filter({hasText: '维生素C'}).first()).toBeVisible()

  await page.getByRole('button', {name: '筛选'}).click()
  await page.getByPlaceholder('最低价').fill('40')
  await page.getByRole('button', {name: '确定'}).click()
  // Waits until the filter has taken effect, so that the sorting below isn't judged on the old
  // results.
  await expect(cards(page).filter({hasText: '复合维生素B'})).toHaveCount(0)
  await page.getByRole('button', {name: '价格'}).click()
  await expect(async () => {
    // Spaces and commas are removed before a price is read, so "¥ 1,234.50" gives 1234.5. A card
    // without a price gives NaN, which fails the lower bound if it comes first.
    const shown = await prices(page)
    expect(shown).toEqual(shown.toSorted((one, other) => one - other))
    expect(shown[0]).toBeGreaterThanOrEqual(40)
  }).toPass()

  await cards(page).first().getByRole('button', {name: '加入购物车'}).click()
  await expect(page.getByText('加入购物车成功')).toBeVisible()
  await expect(page.getByRole('button', {name: '购物车 3'})).toBeVisible()
})

for (const [where, address, name] of [
  ['the results', '/search', '碘伏'],
  ['a store’s goods', '/shops/301/index?selectKey=item', '洗耳液'],
]) {
  test(`after a look at a product, ${where} haven’t moved`, async ({page}) => {
    await page.goto(address)
    const far = cards(page).filter({hasText: name}).first()
    await expect(cards(page).first()).toBeVisible()
    await expect(async () => {
      await page.mouse.move(180, 500)
      // The wheel turns 400 pixels per attempt, and the short timeout below moves on quickly to
      // the next one, until the product comes into view.
      await page.mouse.wheel(0, 400)
      await expect(far).toBeInViewport({timeout: 100})
    }).toPass()
    const before = await far.boundingBox()
    await far.click()
    await expect(page).toHaveURL(/\/items\//)
    await page.goBack()
    await expect(far).toBeInViewport()
    // Boxes are measured from the viewport, so equal ones mean that the list is back at the same
    // scroll position and the card kept its size.
    expect(await far.boundingBox()).toEqual(before)
  })
}

// One word is full of characters with a meaning of their own in a URL, the other is 500 characters
// long. The title shows just the first twelve.
for (const word of ['100% & #1?', '很'.repeat(500)]) {
  test(`a search for "${word.slice(0, 12)}" works, and is remembered after a reload`, async ({page}) => {
    await page.goto('/search/pop')
    await page.getByRole('textbox').fill(word)
    await page.getByRole('textbox').press('Enter')
    await expect(page.getByText('暂无商品信息')).toBeVisible()
    await page.reload()
    await expect(page.getByRole('button', {name: `搜索 ${word}`})).toBeVisible()
    await page.getByRole('button', {name: `搜索 ${word}`}).click()
    await expect(page.getByRole('textbox')).toHaveValue(word)
    await expect(page.getByRole('button', {name: word, exact: true})).toBeVisible() // These are the last searches.
  })
}

test.describe('on a phone held sideways', () => {
  test.use({viewport: {width: 844, height: 390}, isMobile: true})

  test('the results that have loaded can all be seen once it is turned upright', async ({page}) => {
    await page.goto('/search')
    await expect(cards(page).first()).toBeVisible()
    await page.setViewportSize({width: 390, height: 844})
    // A ratio of 1 asks for the whole card. Both must fit although the width fell from 844 to 390
    // after they were laid out.
    for (const card of [cards(page).nth(0), cards(page).nth(1)]) await expect(card).toBeInViewport({ratio: 1})
  })
})
