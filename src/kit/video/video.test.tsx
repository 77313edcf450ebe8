/*
 * Checks the state that the video component keeps, using a mocked platform player. The mock stores
 * the props of its latest render in `view` and draws just the children. Tests thus read what the
 * player was told, and call its callbacks to act as the player.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {PlatformError} from '@/platform/error'
import type {VideoViewProps} from '@/platform/video'
import {Video} from '.'
import type {VideoProps} from '.'

let view: VideoViewProps

jest.mock('@/platform/video', () => ({
  VideoView: (props: VideoViewProps) => {
    view = props
    return props.children
  },
}))

const show = (props: VideoProps = {}) => render(<Video src="a.mp4" {...props} />, {wrapper: Portal.Host})
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

test('the play button starts the video, and shows again after a pause', () => {
  show()
  expect(view.paused).toBe(true)
  press('播放')
  expect(view.paused).toBe(false)
  expect(screen.queryByRole('button', {name: '播放'})).toBeNull()
  // Acts as a pause that the player reports by itself.
  act(() => view.onPlayingChange!(false))
  press('播放')
  expect(view.paused).toBe(false)
})

test('the video follows `paused` only when this changes', () => {
  const {rerender} = show({paused: true})
  press('播放')
  // Only `loop` changes here, so the start by the press has to survive.
  rerender(<Video src="a.mp4" paused loop />)
  expect(view).toMatchObject({paused: false, repeat: true})
  // The prop goes to false and back, since a second true in a row would be no change.
  rerender(<Video src="a.mp4" paused={false} />)
  rerender(<Video src="a.mp4" paused />)
  expect(view.paused).toBe(true)
})

test('a video that failed to load can be retried', () => {
  show({speed: true})
  act(() => view.onError!(new PlatformError('failed')))
  // `getByRole` throws on several matches, so this also proves that the play and speed buttons are
  // gone.
  expect(screen.getByRole('button')).toHaveTextContent('重试')
  expect(screen.getByRole('alert')).toHaveTextContent('视频加载失败')
  press('重试')
  expect(screen.queryByRole('alert')).toBeNull()
  // The retry starts the video as well, although `paused` is true by default.
  expect(view.paused).toBe(false)
})

test('the speed of a video with a poster can be chosen once it plays', () => {
  show({speed: true, poster: 'a.png'})
  expect(screen.queryByText('【倍速】')).toBeNull()
  press('播放')
  press('【倍速】')
  fireEvent.press(screen.getByRole('radio', {name: '1.5X'}))
  expect(view.rate).toBe(1.5)
  expect(screen.getByText('【1.5X】')).toBeVisible()
})

// React Native's Jest setup has a window 750 wide, and 750 × 233 / 414 rounds to 422. In the
// second case the prop's height of 200 beats the style's 300, while the width falls back to the
// style.
test.each([
  {props: {}, size: {width: 750, height: 422}, why: 'the screen, at 16:9, without a size'},
  {
    props: {height: 200, style: {width: 300, height: 300}},
    size: {width: 300, height: 200},
    why: 'its `height` and the width in its style',
  },
])('a video is as large as $why', ({props, size}) => {
  show(props)
  expect(view.style).toContainEqual(size)
})
