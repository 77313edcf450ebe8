import {expect, test} from './support'

test('an order’s number can be copied by its button, and selected', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/order/detail/701800')
  const copy = page.getByRole('button', {name: '复制 订单编号'})
  await expect(copy).toBeVisible()
  // Browsers allow copying only for a moment after the press. On a slow line, a script that loads then comes too late.
  await page.route('**/*.js*', () => {})
  await copy.click()
  await expect(page.getByText('内容已复制')).toBeVisible()

  const {code} = (await sandbox.getData()).orders[701800]!
  await page.getByText(code, {exact: true}).dblclick()
  expect(await page.evaluate(() => String(getSelection()))).toBe(code)
})
