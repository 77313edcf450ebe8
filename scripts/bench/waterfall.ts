/*
 * Replaces Home's widgets with a single product list, scrolls until it is there, and works out
 * from the cards' positions how far `measureScrolling` must go.
 */
import {sandboxOf} from '../../sandbox/control-client'
import type {List} from './scroll'

const PRODUCTS = 200
const TITLE = '大家都在买'
const rows = '[data-testid="home-content"] [data-testid="product"]'

/** Home's long list of products at its end. It has two columns and loads page by page. */
export const waterfall: List = {
  async reach(page) {
    const sandbox = sandboxOf(page.request)
    const SHOP = Object.keys((await sandbox.getData()).shopItems).join(',')
    const widgets = [{key: 'water-flow', config: {titleText: TITLE, SHOP, itemSize: 20}}]
    await sandbox.setData({popUps: [], designPages: {picks: {widgets}}})

    await page.goto('/', {waitUntil: 'networkidle'})
    await page.mouse.move(200, 600)
    const title = page.getByText(TITLE)
    // `count` doesn't wait, so this wheels on until the title exists, at most 200 times 100
    // pixels.
    for (let turns = 0; turns < 200 && !(await title.count()); turns++) await page.mouse.wheel(0, 100)
    const cards = title.locator('xpath=following::*[@role="link"]')
    await cards.first().waitFor()
    await title.evaluate((element) => element.scrollIntoView())

    const [first, fourthRow] = await Promise.all([0, 6].map((index) => cards.nth(index).boundingBox()))
    // In two columns, cards 0 and 6 lie three rows apart. If that is 900 pixels, a row takes 300,
    // and the 100 rows of 200 products take 30,000.
    return ((PRODUCTS / 2) * (fourthRow!.y - first!.y)) / 3
  },
  rows,
}
