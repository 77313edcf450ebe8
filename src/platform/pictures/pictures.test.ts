import {launchImageLibraryAsync} from 'expo-image-picker'
import {system} from '../system'
import {pictures} from '.'

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}))
let mockBytes = 0
jest.mock('./file', () => ({getSize: async () => mockBytes, nameUri: (uri: string) => uri}))

const mockResize = jest.fn()
let mockWebp = ''
const mockRender = jest.fn(async () => ({
  saveAsync: async ({format, compress}: {format: string; compress: number}) => ({
    uri: `drawn.${format}?${compress}`,
    base64: btoa(mockWebp),
  }),
  release() {},
}))
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {JPEG: 'jpeg', PNG: 'png', WEBP: 'webp'},
  ImageManipulator: {manipulate: () => ({resize: mockResize, renderAsync: mockRender, release() {}})},
}))

const photo = {
  uri: 'IMG_20260614.jpg',
  type: 'image',
  mimeType: 'image/jpeg',
  fileSize: 90_000,
  width: 300,
  height: 400,
}

const heic = {type: undefined, mimeType: 'image/heic'}
const png = {mimeType: 'image/png'}
const gif = {uri: '1.gif', mimeType: 'image/gif'}

const pick = (assets: object[] | null, quality?: number) => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({assets} as never)
  return pictures.pick({quality, limit: 2})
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
  expect(await pick([{...photo, ...asset}], quality)).toMatchObject([{uri: sent, fileName, originalFileSize: 90_000}])
})

test.each([
  [false, {height: 2048}],
  [true, {width: 946, height: 2048}],
])('a large photo is made smaller, and no more come than were asked for; on an iPhone: %s', async (isIOS, size) => {
  jest.replaceProperty(system, 'isIOS', isIOS)
  mockResize.mockClear()
  expect(await pick([{...photo, width: 1170, height: 2532}, photo, photo])).toHaveLength(2)
  expect(mockResize.mock.calls).toEqual([[size]])
})

test('a closed album and a file that is no picture are told apart', async () => {
  await expect(pick(null)).rejects.toMatchObject({reason: 'cancelled'})
  mockRender.mockRejectedValueOnce(new Error('Could not decode'))
  await expect(pick([photo])).rejects.toMatchObject({reason: 'failed'})
})
