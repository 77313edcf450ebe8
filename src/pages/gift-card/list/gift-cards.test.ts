/*
 * Tests the gift cards' list, the binding of a new card by its code, and a card's record of
 * payments.
 */
import {screen} from '@testing-library/react-native'
import {fill, mobiles, openPage, press} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'

const as = mobiles.shopper

test('a card that is added on the second tab shows on the first one', async () => {
  const {sent} = await openPage('ShoppingCard', {}, {as})
  expect(textsOnScreen()).toContain('1002 | 面值 ¥100.00 | 余额 ¥35.30')
  await press('不可使用(2)')
  expect(screen.getByText('卡号 8860 2025 0001 0503')).toBeVisible()

  await fill('请输入卡密绑定礼品卡', 'SONGGUO2026CARD')
  await press('绑定')
  // Binding asks for a confirmation first, and cancelling it must send nothing but keep the code
  // for the next press.
  await press('取消')
  expect(sent('*/card/exchange')).toHaveLength(0)
  await press('绑定')
  await press('确定')
  // The new card is usable, so the page moves from the second tab to the first, where it is
  // counted.
  expect(screen.getByRole('tab', {name: '可使用(3)'})).toBeSelected()
  expect(screen.getByPlaceholderText('请输入卡密绑定礼品卡').props.value).toBe('')
  expect(screen.getByText('卡号 8860 2026 0001 2005')).toBeVisible()
})

test('a card’s first and last days are those of the stores, wherever the phone is', async () => {
  // Both times lie at the edge of a day. The start is 16:00 on 31 May in UTC, so a phone's own
  // time zone could show the wrong date.
  const [startAt, endAt] = ['2026-06-01T00:00+08:00', '2027-12-31T23:59+08:00'].map(Date.parse)
  await openPage('ShoppingCard', {}, {as, before: ({setData}) => setData({giftCards: {8601: {startAt, endAt}}})})
  expect(screen.getByText('有效期：2026-06-01 - 2027-12-31')).toBeVisible()
})

test('a new card shows although the answer was lost, and its code was pasted with a blank', async () => {
  const {sandbox, sent} = await openPage('ShoppingCard', {}, {as})
  await fill('请输入卡密绑定礼品卡', ' SONGGUO2026CARD ')
  await sandbox.trouble('*/card/exchange', {does: 'lose-answer', times: 1})
  await press('绑定')
  await press('确定')
  // The blanks around the code are gone, and the lost answer led to no second request.
  expect(sent('*/card/exchange')).toMatchObject([{body: {resourceCode: 'SONGGUO2026CARD'}}])
  expect(screen.getByText('卡号 8860 2026 0001 2005')).toBeVisible()
})

test('a card’s record shows payments, refunds and balances', async () => {
  await openPage('ShoppingCardRecord', {id: 8602}, {as})
  // The newest entry comes first, and each balance is the one after its payment or refund: 100.00
  // - 45.60 = 54.40, then + 12.80 = 67.20, then - 31.90 = 35.30.
  const texts = ['-¥31.90', '余额¥35.30', '+¥12.80(退还)', '余额¥67.20', '-¥45.60', '余额¥54.40']
  for (const text of texts) expect(screen.getByText(text)).toBeVisible()
})
