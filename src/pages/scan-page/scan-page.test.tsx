import {NavigationContainer} from '@react-navigation/native'
import type {InitialState} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {PlatformError} from '@/platform/error'
import {pictures} from '@/platform/pictures'
import type {Picture} from '@/platform/pictures/types'
import type {CodeCameraProps} from '@/platform/scanner'
import {LocaleCombineProvider} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import ScanPage from '.'

let camera: CodeCameraProps | undefined
const mockScanImage = jest.fn()

jest.mock('@/components/common/icon', () => ({Icon: () => null}))
jest.mock('@/platform/scanner', () => ({
  BarcodeType: {QR_CODE: 256},
  scanImage: (picture: unknown) => mockScanImage(picture),
  CodeCamera(props: CodeCameraProps) {
    camera = props
    return props.children
  },
}))

const Stack = createNativeStackNavigator()
const Page = () => null

function open(from: string | undefined, opener: string, params: object = {}) {
  const routes = [{name: 'Main'}, {name: opener, params: {old: true}}, {name: 'ScanPage', params: {from, ...params}}]
  render(
    <LocaleCombineProvider locale="zh-CN" fenwa="zh-cn" messages={{}}>
      <Portal.Host>
        <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={{routes} as InitialState}>
          <Stack.Navigator screenOptions={{headerShown: false}}>
            <Stack.Screen name="ScanPage" component={ScanPage} />
            {['Main', 'Search', 'CustomerMarket', 'OmsRefund', 'InternalPurchase'].map((name) => (
              <Stack.Screen key={name} name={name} component={Page} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Portal.Host>
    </LocaleCombineProvider>,
  )
}

const read = (data?: string) => act(() => camera!.onRead({data}))
const shown = () => NavigationService.getCurrentNav()

function wayBack() {
  const names = [shown()!.name]
  while (shown()!.name !== 'Main') {
    act(NavigationService.pop)
    names.push(shown()!.name)
  }
  return names
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  act(() => jest.runOnlyPendingTimers())
  jest.useRealTimers()
})

test('a code leads to the search once, and again after the return', () => {
  open('internal', 'InternalPurchase')
  read('6901234567892')
  read('6901234567892')
  expect(shown()).toMatchObject({name: 'Search', params: {barcode: '6901234567892', from: 'internal'}})
  act(NavigationService.pop)
  read('6909999999999')
  expect(shown()).toMatchObject({name: 'Search', params: {barcode: '6909999999999'}})
  expect(wayBack()).toEqual(['Search', 'ScanPage', 'InternalPurchase', 'Main'])
})

test('staff who order for a customer get a fresh page with the code, in place of the old one', () => {
  open('customerMarket', 'CustomerMarket')
  read('6901234567892')
  read('6901234567892')
  expect(shown()!.params).toEqual({barcode: '6901234567892'})
  expect(wayBack()).toEqual(['CustomerMarket', 'Main'])
})

test('the refund page is told the code once, and only a code', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {}) // a function among the parameters
  const backFun = jest.fn()
  open('omsrefund', 'OmsRefund', {backFun})
  read()
  expect(screen.getByText('格式错误')).toBeTruthy()
  expect(backFun).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('确定'))
  read('8123')
  read('8123')
  expect(backFun.mock.calls).toEqual([[{barcode: '8123'}]])
  expect(wayBack()).toEqual(['OmsRefund', 'Main'])
})

test.each<[string, () => Promise<Picture[]>, () => Promise<object>, boolean]>([
  ['without a code', async () => [{uri: 'a.png'} as Picture], async () => ({}), true],
  [
    'that cannot be read',
    async () => [{uri: 'a.png'} as Picture],
    async () => Promise.reject(new PlatformError('failed')),
    true,
  ],
  ['that was not chosen', async () => Promise.reject(new PlatformError('cancelled')), async () => ({}), false],
])('a picture %s', async (_, pick, scan, complains) => {
  jest.spyOn(pictures, 'pick').mockImplementation(pick)
  mockScanImage.mockImplementation(scan)
  open(undefined, 'Search')
  await act(async () => fireEvent.press(screen.getByRole('button', {name: '从相册选择'})))
  expect(screen.queryAllByText('格式错误')).toHaveLength(complains ? 1 : 0)
  if (complains) fireEvent.press(screen.getByText('确定')) // dialogs outlive the page
  expect(shown()!.name).toBe('ScanPage')
})
