import {launchImageLibraryAsync} from 'expo-image-picker'
import {pictures} from '.'

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}))
jest.mock('./file', () => ({getSize: async () => 120_000, nameUri: (uri: string) => uri}))

const mockRender = jest.fn()
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {JPEG: 'jpeg'},
  ImageManipulator: {manipulate: () => ({resize() {}, renderAsync: mockRender, release() {}})},
}))
const drawn = {saveAsync: async () => ({uri: 'file:///b/2.jpg', width: 2048, height: 1536}), release() {}}

const photo = {
  uri: 'file:///a/1.png',
  fileName: '药盒.png',
  type: 'image',
  mimeType: 'image/png',
  width: 4000,
  height: 3000,
}

const pick = (assets: object[] | null, quality?: number) => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({assets} as never)
  return pictures.pick({quality, limit: 2})
}

test('a big photo is made smaller, a small file stays as it is, and no more come than were asked for', async () => {
  mockRender.mockResolvedValueOnce(drawn)
  const small = {...photo, fileSize: 90_000}
  expect(await pick([{...photo, fileSize: 3_000_000}, small, small], 0.5)).toEqual([
    {
      uri: 'file:///b/2.jpg',
      fileName: '药盒.jpg',
      type: 'image/jpeg',
      fileSize: 120_000,
      originalFileSize: 3_000_000,
      width: 2048,
      height: 1536,
    },
    {
      uri: 'file:///a/1.png',
      fileName: '药盒.png',
      type: 'image/png',
      fileSize: 90_000,
      originalFileSize: 90_000,
      width: 4000,
      height: 3000,
    },
  ])
})

test('a closed album and a file that is no picture are told apart', async () => {
  await expect(pick(null)).rejects.toMatchObject({reason: 'cancelled'})
  mockRender.mockRejectedValueOnce(new Error('Could not decode'))
  await expect(pick([{...photo, width: 0, height: 0}])).rejects.toMatchObject({reason: 'failed'})
})
