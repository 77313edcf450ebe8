/*
 * Tests the viewer around a mocked gallery, and the single picture by itself. The mock keeps the
 * props it last got in `gallery`, and the tests call those callbacks where a finger would swipe or
 * tap. `open` has to finish before `gallery` is used.
 */
import {PixelRatio, StyleSheet} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {ComponentProps} from 'react'
import type {ReactTestInstance} from 'react-test-renderer'
import {Portal} from '@/kit/portal'
import {ImageViewer} from '.'
import {Picture} from './picture'

// The gallery's gestures run in native code, which a test doesn't have.
let gallery: {onChange: (index: number) => void; onTap?: () => void}
jest.mock('./gallery', () => ({
  __esModule: true,
  default(props: typeof gallery) {
    gallery = props
    return null
  },
}))

const data = [{url: '//host/1.png', description: '包装很严实'}, {url: '//host/2.png'}]

async function open(props: Partial<ComponentProps<typeof ImageViewer>>) {
  render(
    <Portal.Host>
      <ImageViewer data={data} {...props} />
    </Portal.Host>,
  )
  // The gallery is imported lazily. The async `act` lets that promise settle, so that the mock has
  // rendered and `gallery` is set.
  await act(async () => {})
}

test('number and description change with the picture', async () => {
  const onChange = jest.fn()
  await open({onChange})
  act(() => gallery.onChange(0)) // The gallery also reports the picture with which it starts.
  expect(onChange).not.toHaveBeenCalled()
  screen.getByText('包装很严实')
  act(() => gallery.onChange(1))
  screen.getByText('2/2')
  expect(screen.queryByText('包装很严实')).toBeNull()
  expect(onChange).toHaveBeenCalledWith(1)
})

test.each([true, false])('a tap on the picture closes the viewer only with closeOnPress: %s', async (closeOnPress) => {
  const onClose = jest.fn()
  await open({onClose, closeOnPress})
  // Without `closeOnPress` the viewer passes no `onTap`, so this calls nothing. The close button
  // below works in both cases, which gives 2 calls or 1.
  gallery.onTap?.()
  expect(onClose).toHaveBeenCalledTimes(closeOnPress ? 1 : 0)
  fireEvent.press(screen.getByLabelText('关闭'))
  expect(onClose).toHaveBeenCalledTimes(closeOnPress ? 2 : 1)
})

test('a phone loads a picture once, and with enough pixels to enlarge it', () => {
  // Finds a view's width in points. A percentage is taken from the parent's width, so 50% in a
  // parent of 750 gives 375, and a view without a width counts as 100%. The climb ends at the
  // first view whose width is a number.
  const widthOf = (view: ReactTestInstance): number => {
    if (typeof view.type !== 'string') return widthOf(view.parent!) // Only the phone's own views have a size.
    const {width = '100%'} = StyleSheet.flatten(view.props.style) ?? {}
    return typeof width === 'number' ? width : (parseFloat(width) / 100) * widthOf(view.parent!)
  }
  // A phone loads the picture again whenever this changes.
  const pixels = () => widthOf(screen.getByTestId('pureImage')) * PixelRatio.get()
  render(<Picture url="//host/prescription.png" />)
  expect(pixels()).toBeCloseTo(2048)
  // A picture of 300 by 900 is narrower in shape than the window, so the view around it shrinks
  // once the size is known. The image inside must keep its own width.
  fireEvent(screen.getByTestId('pureImage'), 'load', {nativeEvent: {source: {width: 300, height: 900}}})
  expect(screen.queryByRole('progressbar')).toBeNull()
  expect(pixels()).toBeCloseTo(2048)
})
