/*
 * Checks the viewer together with the real `Video` component, mocking only the platform's player
 * beneath it. The mock keeps the latest props of each source in `views`. The test reads these to
 * learn which video plays, and calls their callbacks as a player would.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Portal} from '@/kit/portal'
import type {VideoHandle, VideoViewProps} from '@/platform/video'
import {VideoViewer} from '.'

/**
 * Keyed by source, so the videos need different urls to be told apart.
 */
const views: Record<string, VideoViewProps> = {}
const mockFullScreen = jest.fn()

jest.mock('@/platform/video', () => {
  const {useImperativeHandle} = jest.requireActual('react')
  return {
    VideoView(props: VideoViewProps) {
      views[props.source] = props
      // A request for full screen ends in this one method, so the handle needs no others here.
      useImperativeHandle(props.ref, (): Partial<VideoHandle> => ({
        enterFullScreen: () => mockFullScreen(props.source),
      }))
      return null
    },
  }
})

const metrics = {frame: {x: 0, y: 0, width: 375, height: 812}, insets: {top: 47, right: 0, bottom: 34, left: 0}}
const data = ['a', 'b', 'c'].map((url) => ({type: 'video', url, describeContent: `视频 ${url}`}) as const)

test('only the visible video plays, and it shows whole in all the room that is left', () => {
  const onClose = jest.fn()
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Portal.Host>
        <VideoViewer isFullScreen index={1} {...{data, onClose}} />
      </Portal.Host>
    </SafeAreaProvider>,
  )
  // Tests run no layout. Without this event the measured height stays 0 and the carousel isn't
  // drawn.
  fireEvent(screen.getByTestId('video-viewer-items'), 'layout', {nativeEvent: {layout: {height: 640}}})
  expect(views.b).toMatchObject({fit: 'contain', style: expect.arrayContaining([{width: '100%', height: 640}])})
  const playing = () => Object.keys(views).filter((url) => !views[url]!.paused)
  expect(playing()).toEqual(['b'])
  // All three report that they are ready, but only `b` is both the opening item and the current
  // one, hence the single call.
  act(() => Object.values(views).forEach(({onReady}) => onReady!()))
  expect(mockFullScreen.mock.calls).toEqual([['b']])

  // The event is fired on a video and handled by an ancestor that scrolls. Offset 0 is the first
  // page, so `a` takes over from `b`.
  fireEvent.scroll(screen.getAllByTestId('video')[0]!, {nativeEvent: {contentOffset: {x: 0, y: 0}}})
  expect(playing()).toEqual(['a'])
  expect(screen.getByTestId('video-viewer-page')).toHaveTextContent('1 / 3')
  expect(screen.getByText('视频 a')).toBeTruthy()

  fireEvent.press(screen.getByRole('button', {name: '关闭'}))
  expect(onClose).toHaveBeenCalledTimes(1)
})
