/*
 * Covers both states in which `laterSheet` has no sheet to show: the load has failed, or it is
 * still going on. The first test drives a real page with a sheet that can't be imported. The other
 * two use a promise that never settles, so the sheet stays on its way for the whole test.
 */
import {NavigationContext} from '@react-navigation/native'
import {act, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {release} from '@/platform/release'
import {fill, mobiles, openPage, press} from '@/testing/open-page'
import {laterSheet} from '.'

// Throwing here makes the import of the sheet fail, which leads to the `failed` view.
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
  // Declining leaves the page mounted, so the field still has its text.
  expect(update).not.toHaveBeenCalled()
  expect(screen.getByDisplayValue('瓶盖裂了')).toBeOnTheScreen()
  await press('售后原因')
  await press('立即升级')
  expect(update).toHaveBeenCalledTimes(1)
})

test.each([
  {who: 'has pressed', visible: true},
  {who: 'has gone on', visible: false},
])('whoever $who sees that the sheet is on its way: $visible', ({visible}) => {
  const Sheet = laterSheet<{visible: boolean}>(() => new Promise(() => {}))
  render(
    <Portal.Host>
      <Sheet visible={visible} />
    </Portal.Host>,
  )
  // The sheet is mounted in both cases, but the loading toast follows `visible`.
  expect(!!screen.queryByLabelText('加载中')).toBe(visible)
})

test('a sheet that is on its way closes once another page covers its own', () => {
  const Sheet = laterSheet<{onClose: () => void}>(() => new Promise(() => {}))
  const close = jest.fn()
  const listeners = new Set<() => void>()
  // A small navigation object whose focus the test can change.
  const navigation = {
    isFocused: jest.fn(() => true),
    getParent: () => undefined,
    // `add` returns the set, which is truthy, so the result is the function that removes the
    // listener.
    addListener: (_: string, listener: () => void) => listeners.add(listener) && (() => listeners.delete(listener)),
  }
  render(
    <Portal.Host>
      <NavigationContext value={navigation as never}>
        <Sheet onClose={close} />
      </NavigationContext>
    </Portal.Host>,
  )
  expect(close).not.toHaveBeenCalled()
  navigation.isFocused.mockReturnValue(false)
  // The new answer of `isFocused` reaches the sheet only once the listeners are called.
  act(() => listeners.forEach((tell) => tell()))
  expect(close).toHaveBeenCalledTimes(1)
})
