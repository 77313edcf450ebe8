/*
 * Replaces the page's texts while an order is placed, paid by gift card and cancelled. React may
 * hold on to text nodes that have left the document, so a changed amount could stay stale. The
 * test therefore changes amounts at several steps and reads them again.
 */
import {expect, test} from './support'
import {paid} from './support/buying'

/** This function runs in the browser. Like a browser's translation, it replaces each text, also those that come later. */
function translate() {
  const replaceTexts = (element: Element) => {
    for (const node of element.childNodes) {
      if (node instanceof Text) {
        // The text goes into a `font`, which the walk below skips. Otherwise each replacement
        // would wake the observer, which would wrap the same text again without end.
        node.replaceWith(Object.assign(document.createElement('font'), {textContent: node.data}))
      } else if (node instanceof Element && !node.matches('font, script, style')) {
        replaceTexts(node)
      }
    }
  }
  const translatePage = () => replaceTexts(document.body)
  // An init script runs before the document is parsed, when there is no `body` yet.
  addEventListener('DOMContentLoaded', () => {
    translatePage()
    new MutationObserver(translatePage).observe(document.body, {childList: true, characterData: true, subtree: true})
  })
}

test('whoever lets the browser translate the page reads the right amounts, and can cancel the order', async ({
  page,
  sandbox,
}) => {
  await page.addInitScript(translate)
  await sandbox.signIn()
  await sandbox.setData({users: {90001: {cart: [{id: 1, shopSkuId: 101011, skuQty: 1}], coupons: []}}})
  await page.goto('/buyer/tab-cart')
  const total = page.getByRole('button', {name: /合计/})
  await expect(total).toContainText('¥22.80')
  await page.getByRole('button', {name: '增加'}).click()
  await expect(total).toContainText('¥45.60')

  await page.getByRole('button', {name: '去结算(2)'}).click()
  const due = page.getByTestId('amount-due')
  // The order adds ¥2.00 to the goods: 45.60 + 2.00 = 47.60.
  await expect(due).toContainText('¥47.60')
  await page.getByRole('button', {name: /^礼品卡/}).click()
  await page.getByRole('checkbox', {name: /余额 ¥500.00/}).click()
  await page.getByRole('button', {name: '确定'}).click()
  // The card's ¥500.00 covers the ¥47.60, so submitting leads straight to the success page.
  await expect(due).toContainText('¥0.00')
  await page.getByRole('button', {name: '提交订单'}).click()
  await paid(page)

  await page.getByRole('button', {name: '查看订单'}).click()
  await page.getByRole('button', {name: '取消订单'}).nth(1).click() // The first order is paid.
  await page.getByRole('dialog').getByRole('button', {name: '取消订单'}).click()
  await expect(page.getByText('已关闭', {exact: true})).toBeVisible()
})
