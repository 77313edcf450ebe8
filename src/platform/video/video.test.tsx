/*
 * Renders the phone's video view with a fake expo-video, and checks which addresses reach it and
 * how the picture fits.
 */
import {Image} from 'react-native'
import {act, render, screen, waitFor} from '@testing-library/react-native'
import {VideoView} from '.'

/**
 * Jest moves the mock above the imports and lets its factory use only outer variables whose names
 * begin with "mock".
 */
const mockLoad = jest.fn()
jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  useVideoPlayer(source: string) {
    mockLoad(source)
    // Just what the player calls here; it never reports that it plays, so the poster stays.
    return {play() {}, addListener: () => ({remove() {}})}
  },
}))

test('neither a video nor its poster can be an endpoint of the backend', async () => {
  const endpoint = 'https://mall.example.com/api/basic/patient/delete/1'
  render(<VideoView source={endpoint} poster={endpoint} />)
  // The player is imported dynamically and so isn't there at once.
  const poster = await waitFor(() => screen.UNSAFE_getByType(Image))
  expect(poster.props.source).toEqual({uri: 'data:,'})
  expect(mockLoad).toHaveBeenCalledWith('data:,')
})

test('on an iPhone, a video that fills its place shows whole in full screen', async () => {
  render(<VideoView source="https://mall.example.com/upright.mp4" />)
  const player = await waitFor(() => screen.UNSAFE_getByType('VideoView' as never))
  expect(player.props.contentFit).toBe('cover')
  act(() => player.props.onFullscreenEnter())
  expect(player.props.contentFit).toBe('contain')
  act(() => player.props.onFullscreenExit())
  expect(player.props.contentFit).toBe('cover')
})
