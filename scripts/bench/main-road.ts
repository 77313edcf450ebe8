/*
 * Describes presses as data: how to reach each target, and which element proves that its result
 * shows. The benchmark times them through `measurePress`, the entries of `mainRoad` at full speed
 * and the other two slowed.
 */
import {pressAt} from './press'
import type {Press} from './press'
import {sandboxOf} from '../../sandbox/control-client'

const header = (text: string) => ({css: '[role="heading"]', text})

/** The press that opens each page. The time is measured until the page shows. */
export const mainRoad: Record<string, Press> = {
  Login: {reach: pressAt('/', 'tab', '购物车'), shows: {css: '[role="tab"]', text: '快捷登录'}},
  Market: {reach: pressAt('/', 'tab', '送药上门'), shows: {css: '[data-testid="market-header"]'}},
  ScanPage: {
    async reach(page) {
      // This must be registered before `pressAt` navigates, because an init script only reaches
      // documents that load after it.
      await page.addInitScript(() => localStorage.setItem('standIn.permission.camera', '1'))
      return pressAt('/upgrade', 'button', '扫一扫')(page)
    },
    shows: header('扫一扫'),
  },
}

export const itemPrice: Press = {
  reach: pressAt('/', 'link', '碘伏消毒棉棒'),
  shows: {css: '[data-testid="item-price"]', text: '¥'},
}

export const checkoutTotal: Press = {
  async reach(page) {
    // The sign-in comes first, so that the cart already loads with a session.
    await sandboxOf(page.request).signIn()
    return pressAt('/buyer/cart', 'button', '去结算')(page)
  },
  shows: {css: '[data-testid="amount-due"]', text: '¥'},
}
