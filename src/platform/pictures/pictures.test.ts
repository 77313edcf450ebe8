/*
 * Tests how picked files are prepared for sending, with fakes for the picker, the file sizes and
 * the image library. The fakes share the `mock…` variables: drawing and shrinking change
 * `mockSize`, and a file's size follows from the pixels that remain, so the loop in `drawAnew`
 * runs without real pictures. `pick` sets the dimensions anew each time, while `mockBytes` and
 * `mockWebp` keep their values until a test changes them.
 */
import {launchCameraAsync, launchImageLibraryAsync} from 'expo-image-picker'
import {permissions} from '../permissions'
import {pictures} from '.'
import type {PickOptions, Picture} from './types'

jest.mock('expo-image-picker', () => ({launchCameraAsync: jest.fn(), launchImageLibraryAsync: jest.fn()}))
/** The size of a file that has all of the picture's pixels. */
let mockBytes = 0
/**
 * Jest moves the `jest.mock` calls to the top, and lets their factories use this file's variables
 * only if the names begin with "mock".
 */
let mockSize = {width: 300, height: 400}
/**
 * The pixels of the picture as it was picked. `getSize` compares the present ones with them.
 */
let mockPixels = 0
jest.mock('./file', () => ({
  getSize: async () => (mockBytes * mockSize.width * mockSize.height) / mockPixels,
  nameUri: (uri: string) => uri,
}))

let mockWebp = ''
/**
 * A mock function, so that a test can make a single rendering fail.
 */
const mockRender = jest.fn(async () => ({
  ...mockSize,
  saveAsync: async ({format, compress}: {format: string; compress: number}) => ({
    uri: `drawn.${format}?${compress}`,
    base64: btoa(mockWebp),
    ...mockSize,
  }),
  release() {},
}))
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {JPEG: 'jpeg', PNG: 'png', WEBP: 'webp'},
  ImageManipulator: {
    manipulate(_: string, {maxWidth, maxHeight}: {maxWidth: number; maxHeight: number}) {
      const {width, height} = mockSize
      // The 1 keeps small pictures from being enlarged. For 1170 by 2532 the factor is 2048 /
      // 2532, about 0.809, which gives 946 by 2048.
      const factor = Math.min(1, maxWidth / width, maxHeight / height)
      mockSize = {width: Math.round(width * factor), height: Math.round(height * factor)}
      return {resize: (size: object) => Object.assign(mockSize, size), renderAsync: mockRender, release() {}}
    },
  },
}))

const photo = {
  uri: 'IMG_20260614.jpg',
  type: 'image',
  mimeType: 'image/jpeg',
  fileSize: 90_000,
}

/**
 * Without a `type` the asset still counts as a photo, since only videos and GIFs are passed on
 * undrawn.
 */
const heic = {type: undefined, mimeType: 'image/heic'}
const png = {mimeType: 'image/png'}
/**
 * The address has no slash, so `lastIndexOf` gives -1, and the slice from 0 makes the whole
 * address the file's name.
 */
const gif = {uri: '1.gif', mimeType: 'image/gif'}

const pick = (
  assets: object[] | null,
  {width = 300, height = 400, ...options}: PickOptions & Partial<Pick<Picture, 'width' | 'height'>> = {},
) => {
  mockSize = {width, height}
  mockPixels = width * height
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({assets} as never)
  return pictures.pick({limit: 2, ...options})
}

// The files that a browser draws are checked in e2e/uploads.spec.ts.
test.each([
  {what: 'a small photo', sent: 'drawn.jpeg?0.9', fileName: 'picture.jpg'},
  {what: 'a photo in the lowest quality', quality: 0, sent: 'drawn.jpeg?0.5', fileName: 'picture.jpg'},
  {what: 'a HEIC photo', asset: heic, quality: 0.7, sent: 'drawn.jpeg?0.7', fileName: 'picture.jpg'},
  {what: 'a small PNG', asset: png, sent: 'drawn.png?0.9', fileName: 'picture.png'},
  {what: 'a large PNG', asset: png, bytes: 4e6, sent: 'drawn.jpeg?0.9', fileName: 'picture.jpg'},
  {
    what: 'a large PNG with transparent parts',
    asset: png,
    bytes: 4e6,
    webp: 'VP8X ALPH',
    sent: 'drawn.png?0.9',
    fileName: 'picture.png',
  },
  {what: 'a GIF', asset: gif, sent: '1.gif', fileName: '1.gif'},
])('$what is sent as $sent', async ({asset, quality, bytes = 120_000, webp = 'VP8', sent, fileName}) => {
  mockBytes = bytes
  mockWebp = webp
  // Where a row has no `quality`, undefined is passed, which becomes the default of 1 and is then
  // limited to 0.9.
  expect(await pick([{...photo, ...asset}], {quality})).toMatchObject([{uri: sent, fileName}])
})

test('a large photo is made smaller, and no more come than were asked for', async () => {
  const [first, ...others] = await pick([photo, photo, photo], {width: 1170, height: 2532})
  expect(first).toMatchObject({width: 946, height: 2048})
  // The fake picker returns three photos despite the limit of 2, so `choose` has to cut the list.
  expect(others).toHaveLength(1)
})

test.each([
  {what: 'a photo', webp: 'VP8', type: 'image/jpeg'},
  {what: 'a PNG', asset: png, webp: 'VP8', type: 'image/jpeg'},
  {what: 'a PNG with transparent parts', asset: png, webp: 'VP8X ALPH', type: 'image/png'},
])('$what that is still too large is made smaller until it fits', async ({asset, webp, type}) => {
  mockBytes = 1_900_000
  mockWebp = webp
  const [sent] = await pick([{...photo, ...asset}], {maxBytes: 1_000_000})
  expect(sent!.type).toBe(type)
  expect(sent!.fileSize).toBeLessThanOrEqual(1_000_000)
  // The factor is 0.9 * √(1,000,000 / 1,900,000), about 0.653. So 300 by 400 becomes 196 by 261,
  // with about 810,000 bytes. The lower limit makes sure that the picture isn't shrunk more than
  // it needs.
  expect(sent!.fileSize).toBeGreaterThan(700_000)
})

test('a closed album, a file that is no picture, and a camera that can’t be asked for are told apart', async () => {
  await expect(pick(null)).rejects.toMatchObject({reason: 'cancelled'})
  mockRender.mockRejectedValueOnce(new Error('Could not decode'))
  await expect(pick([photo])).rejects.toMatchObject({reason: 'failed'})
  // This fails before the picker is loaded, so no camera has to be faked.
  jest.spyOn(permissions, 'request').mockRejectedValueOnce(new Error('offline'))
  await expect(pictures.take()).rejects.toMatchObject({reason: 'unavailable'})
})

test('a person who allows the camera but refuses the storage is told about the permission', async () => {
  jest.spyOn(permissions, 'request').mockResolvedValueOnce(true)
  const message = 'Call to function ‘launchCameraAsync’ has been rejected.\n→ Caused by: User rejected permissions'
  jest.mocked(launchCameraAsync).mockRejectedValueOnce(new Error(message))
  await expect(pictures.take()).rejects.toMatchObject({reason: 'denied'})
})

test('in a browser that doesn’t tell that the album was closed, a double tap opens one, and a later press another', async () => {
  jest.useFakeTimers()
  // A promise that never settles acts like an album that was closed without a word.
  const launchImageLibraryAsync = jest.fn(() => new Promise(() => {}))
  // `doMock` isn't moved to the top, so it affects only the copy loaded below. That copy also
  // starts with its own `openedAt`.
  jest.doMock('./picker', () => ({tellsClosing: false, loadPicker: async () => ({launchImageLibraryAsync})}))
  let browser: typeof pictures
  jest.isolateModules(() => (browser = require('.').pictures))
  const albumsAfter = async (ms: number) => {
    await jest.advanceTimersByTimeAsync(ms)
    // Awaiting this would hang the test, because `open` waits for the album.
    void browser.open('album', {})
    await jest.advanceTimersByTimeAsync(0)
    return launchImageLibraryAsync.mock.calls.length
  }
  // The presses come at 0, 300 and 600 ms. The second is within 500 ms of the first and opens
  // nothing. It doesn't restart the wait either, so the third, 600 ms after the first, opens an
  // album.
  expect([await albumsAfter(0), await albumsAfter(300), await albumsAfter(300)]).toEqual([1, 1, 2])
  jest.useRealTimers()
})
