import {act, screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {PlatformError} from '@/platform/error'
import {pictures} from '@/platform/pictures'
import type {Picture} from '@/platform/pictures/types'
import type {CodeCameraProps} from '@/platform/scanner'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {openPage, press} from '@/testing/open-page'

let camera: CodeCameraProps | undefined
const mockScanImage = jest.fn()

jest.mock('@/platform/scanner', () => ({
  scanImage: (picture: unknown) => mockScanImage(picture),
  CodeCamera(props: CodeCameraProps) {
    camera = props
    return props.children
  },
}))

const open = (opener: RouteName, params: RouteParams['ScanPage'] = {}) =>
  openPage('ScanPage', params, {over: [[opener, {old: true}]]})

const read = (data?: string) => act(() => camera!.onRead({data}))

test('a scanned code opens the search once, and scanning works again after the return', async () => {
  const {shown, stack} = await open('InternalPurchase', {from: 'internal'})
  read('6901234567892')
  read('6901234567892')
  expect(shown()).toMatchObject({name: 'Search', params: {barcode: '6901234567892', from: 'internal'}})
  act(NavigationService.goBack)
  const link = 'https://mall.example.com/gateway?token=19900005678'
  read(link)
  // A foreign code opens nothing but the search.
  expect(shown()).toMatchObject({name: 'Search', params: {barcode: link}})
  expect(stack()).toEqual(['Main', 'InternalPurchase', 'ScanPage', 'Search'])
})

test('when staff order for a customer, the code opens a new order page in place of the old one', async () => {
  const {shown, stack} = await open('CustomerMarket', {from: 'customerMarket'})
  read('6901234567892')
  read('6901234567892')
  expect(shown().params).toEqual({barcode: '6901234567892'})
  expect(stack()).toEqual(['Main', 'CustomerMarket'])
})

test('the refund page gets the code once, and nothing for an unreadable picture', async () => {
  // React Navigation warns that a function among the parameters can't be stored.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const backFun = jest.fn()
  const {stack} = await open('OmsRefund', {from: 'omsrefund', backFun})
  read()
  expect(screen.getByText('格式错误')).toBeTruthy()
  expect(backFun).not.toHaveBeenCalled()
  await press('确定')
  read('8123')
  read('8123')
  expect(backFun.mock.calls).toEqual([[{barcode: '8123'}]])
  expect(stack()).toEqual(['Main', 'OmsRefund'])
})

test('the code opens the search if a link has named the refund page', async () => {
  // @ts-expect-error a link brings texts
  const {shown} = await open('InternalPurchase', {from: 'omsrefund', backFun: 'alert'})
  read('8123')
  expect(shown().name).toBe('Search')
  expect(shown().params).toEqual({barcode: '8123'})
})

const pickOne = async () => [{uri: 'a.png'} as Picture]

test.each<[string, () => Promise<Picture[]>, () => Promise<object>, string]>([
  ['without a code', pickOne, async () => ({}), '格式错误'],
  ["that can't be opened", pickOne, async () => Promise.reject(new PlatformError('failed')), '图片无法打开，请换一张'],
  ['that was not chosen', async () => Promise.reject(new PlatformError('cancelled')), async () => ({}), ''],
])('a picture %s', async (_, pick, scan, complaint) => {
  jest.spyOn(pictures, 'pick').mockImplementation(pick)
  mockScanImage.mockImplementation(scan)
  const {shown} = await open('Search')
  await press('从相册选择')
  expect(screen.queryAllByText(complaint || '提示')).toHaveLength(complaint ? 1 : 0)
  expect(shown().name).toBe('ScanPage')
})
