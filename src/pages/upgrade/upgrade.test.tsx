import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import type {ParamListBase} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render, screen} from '@testing-library/react-native'
import {LocaleCombineProvider} from '@/services/intl'
import Upgrade from '.'

jest.mock('@/components/common/icon', () => ({Icon: () => null}))
jest.mock('@/components/common/page-container', () => ({
  PageContainer: ({children}: {children: React.ReactNode}) => children,
}))
jest.useFakeTimers()

const Stack = createNativeStackNavigator()
const Page = () => null

test('the notice names the phone of the service and leaves no way back', () => {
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
  expect(screen.getByText('客服电话：400-555-0100')).toBeTruthy()
  act(() => jest.advanceTimersByTime(100))
  expect(navigator.getRootState()?.routes).toMatchObject([{name: 'Upgrade'}])
})
