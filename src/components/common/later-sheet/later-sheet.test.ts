/*
 * Follows a claim page whose sheet of reasons can't be loaded while the release counts as
 * outdated. Declining the update must keep the typed text, and accepting it must call
 * `release.update` once.
 */
import {screen} from '@testing-library/react-native'
import {release} from '@/platform/release'
import {fill, mobiles, openPage, press} from '@/testing/open-page'

// The factory throws, so importing the sheet fails as if its file were gone.
jest.mock('@/components/common/picker-row/sheet', () => {
  throw new Error('The new release has replaced this file')
})

test('after a new release, people decide whether the page loads anew, which would empty its fields', async () => {
  jest.spyOn(release, 'isOutdated').mockReturnValue(true)
  const update = jest.spyOn(release, 'update')
  const claim = {tradeOrderId: 701700, tradeOrderLineId: '701701', asType: 'SALE_REFUND'}
  await openPage('AsApply', claim, {as: mobiles.shopper})
  await fill('请输入问题描述', '瓶盖裂了')
  await press('售后原因')
  await press('暂不升级')
  expect(update).not.toHaveBeenCalled()
  expect(screen.getByDisplayValue('瓶盖裂了')).toBeOnTheScreen()
  // A failed load isn't final: this press tries again and brings the question back.
  await press('售后原因')
  await press('立即升级')
  expect(update).toHaveBeenCalledTimes(1)
})
