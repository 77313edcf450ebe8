import type {Page} from '@playwright/test'
import {sandboxOf} from '../../sandbox/control-client'
import type {Press} from './press'

const LINES = 60

/** Opens a full cart in which one line is ticked. Returns the checkbox of this line. */
async function reach(page: Page) {
  const sandbox = sandboxOf(page.request)
  await sandbox.signIn()
  const onSale = Object.values((await sandbox.getData()).shopSkus).filter(({stock}) => stock > 9)
  const cart = onSale.slice(0, LINES).map(({id: shopSkuId}, index) => ({
    id: index + 1,
    shopSkuId,
    skuQty: 1,
    isSelected: index === LINES - 1, // The newest line stands first.
  }))
  await sandbox.setData({users: {90001: {cart}}})
  await page.goto('/buyer/cart')
  return page.getByRole('checkbox', {checked: true}).last()
}

const bar = (text: string) => ({css: '[data-testid="bottom-bar"]', text})

/** Two times after a press on the checkbox: until the cart shows the press, and until it shows the backend's answer. */
export const ticks: {end: string; press: Press; mostTimes: number}[] = [
  {end: 'shows', press: {reach, shows: bar('去结算(0)')}, mostTimes: 1.2},
  {end: 'is in the cart', press: {reach, shows: bar('¥0.00')}, mostTimes: 2.5},
]
