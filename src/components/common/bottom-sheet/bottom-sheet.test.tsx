/*
 * Checks the ways to close a sheet: the cross, the mask and the phone's back key all lead to
 * `onClose`, while the footer's button has a handler of its own.
 */
import type {ComponentProps} from 'react'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {BackHandler} from 'react-native'
import {Portal} from '@/kit/portal'
import {BottomSheet} from '.'

async function open(props: ComponentProps<typeof BottomSheet>) {
  render(
    <Portal.Host>
      <BottomSheet visible {...props} />
    </Portal.Host>,
  )
  await act(async () => {}) // The icons load here.
}

test('cross and mask call onClose, and the button calls its own onPress', async () => {
  const onClose = jest.fn()
  const onPress = jest.fn()
  await open({title: '选择原因', onClose, footerProps: {onPress}})
  // The pattern matches the cross and the mask, hence the two calls of `onClose`. The confirm
  // button doesn't add a third.
  for (const way of screen.getAllByRole('button', {name: /关闭|收起/})) fireEvent.press(way)
  fireEvent.press(screen.getByRole('button', {name: '确定'}))
  expect(onClose).toHaveBeenCalledTimes(2)
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.getByText('选择原因')).toBeTruthy()
})

test('a sheet that must be answered cannot be closed with the cross or the mask', async () => {
  // Without `footerProps` there is no footer either, so no button at all may be left.
  await open({closable: false, maskClosable: false, onClose: jest.fn()})
  expect(screen.queryAllByRole('button')).toEqual([])
})

test("the phone's back key closes the sheet, not the page below it", async () => {
  // The spy has to stand before the sheet opens, or it would miss the listener.
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  const onClose = jest.fn()
  await open({title: '选择优惠券', onClose})
  // Calls the last registered listener by hand. Returning true tells `BackHandler` that the press
  // is handled, so no earlier listener gets it.
  expect(listen.mock.lastCall?.[1]({} as never)).toBe(true)
  expect(onClose).toHaveBeenCalledTimes(1)
})
