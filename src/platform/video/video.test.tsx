import {Image} from 'react-native'
import {render, screen, waitFor} from '@testing-library/react-native'
import {VideoView} from '.'

const mockLoad = jest.fn()
jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  useVideoPlayer(source: string) {
    mockLoad(source)
    return {play() {}, addListener: () => ({remove() {}})}
  },
}))

test('neither a video nor its poster can be an endpoint of the backend', async () => {
  const endpoint = 'https://mall.example.com/api/basic/patient/delete/1'
  render(<VideoView source={endpoint} poster={endpoint} />)
  const poster = await waitFor(() => screen.UNSAFE_getByType(Image))
  expect(poster.props.source).toEqual({uri: 'data:,'})
  expect(mockLoad).toHaveBeenCalledWith('data:,')
})
