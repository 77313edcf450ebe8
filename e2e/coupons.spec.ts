import {expect, test} from './support'

test('a coupon appears in the wallet after it was received or exchanged for a code', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/coupons')
  await expect(page.getByRole('tab', {name: '已领取(2)'})).toBeVisible()

  await page.getByRole('button', {name: '去领券中心'}).click()
  await expect(page.getByText('满59元可用')).toBeVisible()
  await page.getByRole('button', {name: '立即领取'}).first().click()
  await expect(page.getByText('领取成功')).toBeVisible()
  await expect(page.getByRole('button', {name: '立即使用'})).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('tab', {name: '已领取(3)'})).toBeVisible()
  await expect(page.getByText('满59元可用')).toBeVisible()

  await page.getByRole('button', {name: '兑换优惠券'}).click()
  const code = page.getByPlaceholder('请输入优惠券兑换码')
  await code.fill('SONGGUO99')
  await page.getByRole('button', {name: '兑换', exact: true}).click()
  await expect(page.getByText(/兑换码不正确/)).toBeVisible()
  await code.fill('SONGGUO88')
  await page.getByRole('button', {name: '兑换', exact: true}).click()
  await page.getByRole('button', {name: '取消'}).click()
  await page.goBack()
  await expect(page.getByRole('tab', {name: '已领取(4)'})).toBeVisible()
  await expect(page.getByText('满79元可用')).toBeVisible()
})
