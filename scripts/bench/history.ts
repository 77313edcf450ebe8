import {sandboxOf} from '../../sandbox/control-client'
import type {List} from './scroll'

const ITEMS = 200

/** The list of viewed items. Its rows can be swiped, and it loads page by page. */
export const history: List = {
  async reach(page) {
    const sandbox = sandboxOf(page.request)
    await sandbox.signIn()
    const {shopItems} = await sandbox.getData()
    const viewedItems = Object.values(shopItems)
      .slice(0, ITEMS)
      .map(({id}, index) => ({id, shopItemId: id, at: Date.now() - index * 3_600_000}))
    await sandbox.setData({popUps: [], users: {90001: {viewedItems}}})
    await page.goto('/buyer/history', {waitUntil: 'networkidle'})
    return 10_000
  },
  rows: '[data-testid="product"]',
}
