/*
 * Opens the scan page with the browser's scanner while the camera's file fails to load, and
 * expects a text that offers the album instead.
 */
import {screen} from '@testing-library/react-native'
import {openPage} from '@/testing/open-page'

jest.mock('@/platform/scanner', () => jest.requireActual('@/platform/scanner/index.web'))
jest.mock('./decoder', () => ({loadDecoder: async () => {}}))
jest.mock('./camera', () => {
  throw new Error('The file did not come')
})

test('in a browser that can’t load the camera, the scanner stays open', async () => {
  await openPage('ScanPage')
  expect(screen.getByText('相机不可用，可从相册选择图片')).toBeOnTheScreen()
})
