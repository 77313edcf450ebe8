import type {Page} from '@playwright/test'
import {sandboxOf} from '../../sandbox/control-client'
import type {Press} from './press'

const LINES = 60

/** Opens a full cart in which everything is ticked. Returns the checkbox of a line. */
async function reach(page: Page) {
  const sandbox = sandboxOf(page.request)
  await sandbox.signIn()
  const onSale = Object.values((await sandbox.getData()).shopSkus).filter(({stock}) => stock > 9)
  const cart = onSale.slice(0, LINES).map(({id: shopSkuId}, index) => ({id: index + 1, shopSkuId, skuQty: 1}))
  await sandbox.setData({users: {90001: {cart}}})
  await page.goto('/buyer/cart')
  return page.getByRole('checkbox').nth(3)
}

const box = (state: string) => ({css: `[role="checkbox"][${state}]`})

/**
 * Two times after a press on a line's checkbox: until it shows that it was pressed, and until the cart shows the
 * backend's answer.
 */
export const ticks: {end: string; press: Press; mostTimes: number}[] = [
  {end: 'shows', press: {reach, shows: box('aria-busy="true"')}, mostTimes: 1.2},
  {end: 'is in the cart', press: {reach, shows: box('aria-checked="false"')}, mostTimes: 2.5},
]
