import {launchImageLibraryAsync} from 'expo-image-picker'
import {system} from '../system'
import {pictures} from '.'

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}))
const mockSizes: Record<string, number> = {}
jest.mock('./file', () => ({getSize: async (uri: string) => mockSizes[uri] ?? 120_000, nameUri: (uri: string) => uri}))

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

const pick = (assets: object[] | null, quality?: number) => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({assets} as never)
  return pictures.pick({quality, limit: 2})
}

// The journey of uploads looks into the files that a browser draws.
test.each([
  ['a small photo', {}, undefined, 'drawn.jpeg?0.9', 'picture.jpg'],
  ['a photo of which little is wanted', {}, 0, 'drawn.jpeg?0.5', 'picture.jpg'],
  ['a photo of unknown kind', {type: undefined, mimeType: 'image/heic'}, 0.7, 'drawn.jpeg?0.7', 'picture.jpg'],
  ['a stamp without a background', {mimeType: 'image/png'}, 0.7, 'drawn.png?0.7', 'picture.png'],
  ['a screenshot of a photo', {mimeType: 'image/png'}, 0.6, 'drawn.jpeg?0.6', 'picture.jpg'],
  ['a large picture without a background', {mimeType: 'image/webp'}, 0.8, 'drawn.png?0.8', 'picture.png'],
  ['what moves', {uri: '1.gif', mimeType: 'image/gif'}, 0, '1.gif', '1.gif'],
])('%s is sent as %5$s', async (_, asset, quality, uri, fileName) => {
  mockSizes['drawn.png?0.6'] = mockSizes['drawn.png?0.8'] = 4_000_000
  mockWebp = quality === 0.8 ? 'RIFF VP8X ALPH VP8' : 'RIFF VP8'
  expect(await pick([{...photo, ...asset}], quality)).toMatchObject([{uri, fileName, originalFileSize: 90_000}])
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
