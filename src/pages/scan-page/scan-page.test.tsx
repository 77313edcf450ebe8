/*
 * Runs the scan page with a mocked camera and picture scanner, and checks where a code ends up: in
 * the search, in a new order page or in the callback of the refund page. `mockCamera` keeps the
 * props that the page gave the camera, so a test can report a code or a fault as the device would.
 * The last tests follow the permission through refusals, the settings and returns to the app.
 */
import {act, screen} from '@testing-library/react-native'
import type {CameraViewProps} from 'expo-camera'
import {Linking} from 'react-native'
import type {RouteName} from '@/constants/routes'
import {PlatformError} from '@/platform/error'
import {pictures} from '@/platform/pictures'
import type {Picture} from '@/platform/pictures/types'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {change, openPage, press, visitOtherApp} from '@/testing/open-page'

/**
 * Jest lifts `jest.mock` above the imports, and lets its factories use outer variables only if
 * their names start with `mock`.
 */
const mockScanImage = jest.fn()
const mockIsAllowed = jest.fn()
const mockAsk = jest.fn()
/** Undefined until the camera has started. */
let mockCamera: CameraViewProps | undefined

jest.mock('@/platform/scanner', () => ({
  ...jest.requireActual('@/platform/scanner'),
  // The wrapper looks `mockScanImage` up at the call, as the constant may not be set yet when the
  // factory runs.
  scanImage: (picture: unknown) => mockScanImage(picture),
}))
jest.mock('expo-camera', () => ({
  Camera: {
    getCameraPermissionsAsync: async () => ({granted: mockIsAllowed()}),
    // Awaits the mock, so a test can keep the question open as long as it likes.
    requestCameraPermissionsAsync: async () => ({granted: await mockAsk()}),
  },
  CameraView(props: CameraViewProps) {
    // Keeps the newest props, since the page may pass other handlers after a render.
    mockCamera = props
    return null
  },
}))

beforeEach(() => {
  // A camera left over from the test before would hide that this one hasn't started.
  mockCamera = undefined
  mockIsAllowed.mockReturnValue(true)
  // The reset also clears the counted calls, which some tests check.
  mockAsk.mockReset().mockResolvedValue(true)
})

/**
 * Puts the page that asked for the scan below the scan page, so a test can see where the code
 * leads back to.
 */
const open = (opener: RouteName, params: RouteParams['ScanPage'] = {}) =>
  openPage('ScanPage', params, {over: [[opener, {old: true}]]})

/**
 * Without `data` it stands for a code that couldn't be read. `act` applies the updates before the
 * test goes on, and the cast spares the event's other fields.
 */
const read = (data?: string) => act(() => mockCamera!.onBarcodeScanned!({data} as never))

test('a scanned code opens the search once, and scanning works again after the return', async () => {
  const {shown, stack} = await open('InternalPurchase', {from: 'internal'})
  read('6901234567892')
  // A camera goes on reporting a code while it is in view. The second report must not open another
  // search.
  read('6901234567892')
  expect(shown()).toMatchObject({name: 'Search', params: {barcode: '6901234567892', from: 'internal'}})
  await change(NavigationService.goBack)
  const link = 'https://mall.example.com/gateway?token=19900005678'
  read(link)
  // A foreign code opens nothing but the search.
  expect(shown()).toMatchObject({name: 'Search', params: {barcode: link}})
  // The scan page stays below the search, which is there only once.
  expect(stack()).toEqual(['Main', 'InternalPurchase', 'ScanPage', 'Search'])
})

test('when staff order for a customer, the code opens a new order page in place of the old one', async () => {
  const {shown, stack} = await open('CustomerMarket', {from: 'customerMarket'})
  read('6901234567892')
  read('6901234567892')
  expect(shown().params).toEqual({barcode: '6901234567892'})
  // Neither the scan page nor a second order page is left on the stack.
  expect(stack()).toEqual(['Main', 'CustomerMarket'])
})

test('the refund page gets the code once, and nothing for an unreadable picture', async () => {
  // React Navigation warns that a function among the parameters can't be stored.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const backFun = jest.fn()
  const {stack} = await open('OmsRefund', {from: 'omsrefund', backFun})
  // No data means a complaint on the screen and no call to the page that waits for the code.
  read()
  expect(screen.getByText('没有找到条形码或二维码')).toBeTruthy()
  expect(backFun).not.toHaveBeenCalled()
  await press('确定')
  read('8123')
  read('8123')
  // The second report is dropped, and the scan page has closed itself after the first.
  expect(backFun.mock.calls).toEqual([[{barcode: '8123'}]])
  expect(stack()).toEqual(['Main', 'OmsRefund'])
})

test('the code opens the search if a link has named the refund page', async () => {
  // @ts-expect-error a link brings texts
  const {shown} = await open('InternalPurchase', {from: 'omsrefund', backFun: 'alert'})
  // A text can't be called, so the code goes to the search instead, and without the `from` of the
  // link.
  read('8123')
  expect(shown().name).toBe('Search')
  expect(shown().params).toEqual({barcode: '8123'})
})

const pickOne = async () => [{uri: 'a.png'} as Picture]

// The columns are the name, what picking does, what scanning does and the expected complaint. It
// is empty for a cancelled choice, which must pass in silence.
test.each<[string, () => Promise<Picture[]>, () => Promise<object>, string]>([
  ['without a code', pickOne, async () => ({}), '没有找到条形码或二维码'],
  ["that can't be opened", pickOne, async () => Promise.reject(new PlatformError('failed')), '图片无法打开，请换一张'],
  ['that was not chosen', async () => Promise.reject(new PlatformError('cancelled')), async () => ({}), ''],
])('a picture %s', async (_, pick, scan, complaint) => {
  jest.spyOn(pictures, 'pick').mockImplementation(pick)
  mockScanImage.mockImplementation(scan)
  const {shown} = await open('Search')
  await press('从相册选择')
  // If no complaint is expected, this looks for 提示 instead and must find none.
  expect(screen.queryAllByText(complaint || '提示')).toHaveLength(complaint ? 1 : 0)
  expect(shown().name).toBe('ScanPage')
})

const HINT = '将条形码或二维码放入框内'
const DENIED = /^未获得相机权限/
const BROKEN = /^相机不可用/

test('after a refusal the settings are a press away, and the camera starts once it is allowed there', async () => {
  mockIsAllowed.mockReturnValue(false)
  mockAsk.mockResolvedValue(false)
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue()
  const {shown} = await open('Search')
  // The return looks at the permission again and finds it still refused.
  await visitOtherApp()
  expect(screen.getByText(DENIED)).toBeOnTheScreen()
  await press('前往设置')
  expect(openSettings).toHaveBeenCalledTimes(1)

  // Stands for the switch in the settings, which the page can notice only on the return.
  mockIsAllowed.mockReturnValue(true)
  await visitOtherApp()
  expect(screen.getByText(HINT)).toBeOnTheScreen()
  expect(screen.queryByText('前往设置')).toBeNull()
  read('8123')
  expect(shown()).toMatchObject({name: 'Search', params: {barcode: '8123'}})
  // Android's question counts as leaving the app. If the return from it asked again, it would never end.
  expect(mockAsk).toHaveBeenCalledTimes(1)
})

test('who leaves the app while the question is open has not refused yet', async () => {
  // Replaced by the promise's `resolve`, so the test decides when the question is answered.
  let answer = (_: boolean) => {}
  mockIsAllowed.mockReturnValue(false)
  mockAsk.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  await open('Search')
  await visitOtherApp()
  // The permission is missing here too, but with the question open the page must not speak of a
  // refusal.
  expect(screen.getByText(HINT)).toBeOnTheScreen()
  await change(() => answer(true))
  // The late answer alone starts the camera, without a second question.
  expect(mockCamera).toBeDefined()
  expect(mockAsk).toHaveBeenCalledTimes(1)
})

test('a broken camera stays broken after a return, and no settings are offered', async () => {
  await open('Search')
  // The fault comes from the camera itself, although its use is allowed.
  await change(() => mockCamera!.onMountError!({message: 'in use'}))
  await visitOtherApp()
  // A return that looked at the permission alone would find it granted and clear the fault. The
  // settings couldn't mend it either, so they aren't offered.
  expect(screen.getByText(BROKEN)).toBeOnTheScreen()
  expect(screen.queryByText('前往设置')).toBeNull()
})
