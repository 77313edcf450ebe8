/*
 * Checks that an empty `video` gives way to `sourceInput`, and that playing stops once another
 * screen covers this one.
 */
import {screen} from '@testing-library/react-native'
import {VideoView} from '@/platform/video'
import {NavigationService} from '@/services/navigation'
import {press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'
import {turn} from '@/testing/time'

// The player draws nothing here. The tests read the props that `VideoView` receives, so no real
// playback is needed.
jest.mock('@/platform/video/player', () => () => null)

const player = () => screen.UNSAFE_getByType(VideoView).props

test('a video plays without a poster, until its screen is covered', async () => {
  await openWidget('video', {video: '', sourceInput: '//example.com/a.mp4'})
  expect(player()).toMatchObject({source: '//example.com/a.mp4', paused: true})
  await press('播放')
  expect(player().paused).toBe(false)
  await turn(() => NavigationService.push('About'))
  expect(player().paused).toBe(true)
})
