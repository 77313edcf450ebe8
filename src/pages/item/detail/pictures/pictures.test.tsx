/*
 * Checks the rules for pictures, video addresses and progress with the bare functions, then swipes
 * through the gallery on the opened page. The page tests count slides with the video included, but
 * expect counters without it.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {openPage, press, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {blurImage, watermarked} from '@/utils/picture-url'
import type {ItemStaticData} from '../data/records'
import {picturesOf, playedShare, videoOf} from './picture-list'

/**
 * One letter for each source, so the expected lists show the order as well.
 */
const item = {itemInfo: {mainImage: 'a'}, images: [{url: 'b'}], manual: ['c'], carousel: ['d']}

test('the main picture comes first, and certificates get a watermark unless all pictures are blurred', () => {
  const urls = (isHidden: boolean) => picturesOf(item as ItemStaticData, isHidden).map(({url}) => url)
  expect(urls(false)).toEqual(['a', 'b', 'c', watermarked.registration('d')])
  // Once everything is blurred, the certificate "d" is treated like the rest and gets no
  // watermark.
  expect(urls(true)).toEqual(['a', 'b', 'c', 'd'].map(blurImage))
})

// The ending must be in lower case and close the address, so a query after it rules the video out.
// A bare ".mp4" fails because a letter, digit or underscore must stand before the dot.
test.each([
  ['//a.example/b.mp4', true],
  ['//a.example/b.mp4?v=2', false],
  ['//a.example/b.MP4', false],
  ['.mp4', false],
  [null, false],
])('%s is a video: %s', (videoUrl, isVideo) =>
  expect(!!videoOf({videoUrl} as ItemStaticData['itemInfo'], false)).toBe(isVideo),
)

// Both numbers are rounded down first: 2.9 of 10.2 becomes 2 / 10. A length of 0.8 becomes 0,
// which gives 0 instead of a division by zero.
test.each([
  [0, 0, 0],
  [0.4, 0.8, 0],
  [2.9, 10.2, 0.2],
  [10.2, 10.2, 1],
])('after %d of %d seconds the bar shows %d', (seconds, length, share) =>
  expect(playedShare(seconds, length)).toBe(share),
)

const open = (shopItemId: number, options?: Options) => openPage('ItemDetail', {shopId: 301, shopItemId}, options)

/**
 * Slides are as wide as the window, so a slide's offset is its number times that width.
 */
async function swipeTo(slide: number) {
  const {width} = jest.requireActual('react-native').Dimensions.get('window')
  fireEvent.scroll(screen.getByTestId('carousel-wrapper').findByType('RCTScrollView' as never), {
    nativeEvent: {contentOffset: {x: slide * width, y: 0}},
  })
  await settle()
}

test('the counter leaves out the video, and closing the viewer leaves the page at the same picture', async () => {
  await open(10701)
  expect(screen.getByLabelText('播放')).toBeOnTheScreen()
  expect(screen.queryByText(/^\d\/\d$/)).toBeNull()
  // Slide 0 is the video, so slide 2 holds the second picture.
  await swipeTo(2)
  expect(screen.getByText('2/4')).toBeOnTheScreen()
  // The space before the number matches the picture's label, which begins with the item's name,
  // and not the counter, which is just "2/4".
  await press(/ 2\/4$/)
  expect(screen.getByTestId('image-view-content')).toHaveTextContent('2/4')
  await press('关闭')
  expect(screen.getByText('2/4')).toBeOnTheScreen()
})

test('a prescription medicine shows neither a video nor its package', async () => {
  // The item is given a video first. Otherwise the missing play button would prove nothing about
  // prescriptions.
  await open(10801, {before: (sandbox) => sandbox.setData({products: {801: {videoUrl: '/sandbox/videos/sample.mp4'}}})})
  expect(screen.queryByLabelText('播放')).toBeNull()
  await press(/ 1\/4$/)
  expect(screen.getByTestId('image-view-content')).toHaveTextContent(/处方药依法规不展示包装/)
})
