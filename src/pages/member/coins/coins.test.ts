/*
 * Tests the signs of coin changes directly, and the coins page through its screen and its
 * requests. The page tests open it as a shopper, press texts and then count or inspect what has
 * been sent.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'
import {signedAmount} from './signed-amount'

/**
 * Both page tests open the route with these params. The query for batches carries the merchantId
 * but not the cardNo.
 */
const card = {cardNo: '310000900011', merchantId: 31}

// A sign that is already in the amount wins over the type: '+5' stays as it is although type 7
// takes coins away.
test.each([
  [{amount: -5, changeType: 1}, '-5'],
  [{amount: '+5', changeType: 7}, '+5'],
  [{amount: 5, changeType: 7}, '-5'],
  [{amount: 5, changeType: 3}, '-5'],
  [{amount: 5, changeType: 2}, '+5'],
])('the change %j is written as %s', (change, text) => expect(signedAmount(change)).toBe(text))

test('a batch of coins lists its changes, five on a page', async () => {
  const {sent} = await openPage('ElectronicCurrency', card, {as: mobiles.shopper})
  await press(screen.getAllByText('记录')[0]!)
  for (const page of ['1/3', '2/3']) {
    expect(screen.getByText(page)).toBeVisible()
    // Rows are counted by their minus sign, so this checks the page size and the written sign
    // together.
    expect(screen.getAllByText(/^-/)).toHaveLength(5)
    await press('下一页')
  }
  expect(screen.getByText('+50')).toBeVisible()
  // Page 3 is the last one, so this press must change nothing.
  await press('下一页')
  expect(screen.getByText('3/3')).toBeVisible()

  // The first press hides the list and the second shows it again. Page 3 and a single request
  // prove that the list stayed mounted in between.
  for (const _ of ['closed', 'open again']) await press(screen.getAllByText('记录')[0]!)
  expect(screen.getByText('3/3')).toBeVisible()
  expect(sent('*/coin/change-log/query')).toHaveLength(1)
})

test('the total stays when a tab fails to load, and the tab can be retried', async () => {
  const {sandbox, sent} = await openPage('ElectronicCurrency', card, {as: mobiles.shopper})
  await sandbox.trouble('*/coin/details/query', {does: 'fail', times: 1})
  await press('已过期')
  expect(screen.getByText('11')).toBeVisible()
  expect(screen.queryByText('权益电子币')).toBeNull()
  await press('重试')
  expect(screen.getByText('会员日电子币')).toBeVisible()
  expect(screen.getByText('11')).toBeVisible()
  // The retry must ask for the tab that is open, status 3, and not for the usable coins that the
  // page began with.
  expect(sent('*/coin/details/query').at(-1)?.body).toEqual({merchantId: 31, status: 3})
})
