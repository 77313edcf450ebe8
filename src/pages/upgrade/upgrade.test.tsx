import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import type {ParamListBase} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render, screen} from '@testing-library/react-native'
import * as environments from '@/constants/environments'
import {LocaleCombineProvider} from '@/services/intl'
import Upgrade from '.'

jest.mock('@/components/common/icon', () => ({Icon: () => null}))
jest.mock('@/components/common/page-container', () => ({
  PageContainer: ({children}: {children: React.ReactNode}) => children,
}))
jest.mock('@/constants/environments', () => ({__esModule: true, ...jest.requireActual('@/constants/environments')}))
jest.useFakeTimers()

const Stack = createNativeStackNavigator()
const Page = () => null

function openNotice() {
  const navigator = createNavigationContainerRef<ParamListBase>()
  render(
    <LocaleCombineProvider locale="zh-CN" fenwa="zh-cn" messages={{}}>
      <NavigationContainer ref={navigator}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Main" component={Page} />
          <Stack.Screen name="Orders" component={Page} />
          <Stack.Screen name="Upgrade" component={Upgrade} />
        </Stack.Navigator>
      </NavigationContainer>
    </LocaleCombineProvider>,
  )
  act(() => navigator.navigate('Orders'))
  act(() => navigator.navigate('Upgrade'))
  return navigator
}

test('the notice names the phone of the service and leaves no way back', () => {
  const navigator = openNotice()
  expect(screen.getByText('客服电话：400-555-0100')).toBeTruthy()
  act(() => jest.advanceTimersByTime(100))
  expect(navigator.getRootState()?.routes).toMatchObject([{name: 'Upgrade'}])
})

test('without a service phone it names none', () => {
  const setting = jest.replaceProperty(environments, 'CONTACT_PHONE', '')
  openNotice()
  expect(screen.queryByText(/客服电话/)).toBeNull()
  setting.restore()
})
