import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render, screen} from '@testing-library/react-native'
import {LocaleCombineProvider} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import Upgrade from '.'

jest.mock('@/components/common/icon', () => ({Icon: () => null}))
jest.mock('@/components/common/page-container', () => ({
  PageContainer: ({children}: {children: React.ReactNode}) => children,
}))
jest.useFakeTimers()

const Stack = createNativeStackNavigator()
const Page = () => null

test('the notice names the phone of the service and leaves no way back', () => {
  render(
    <LocaleCombineProvider locale="zh-CN" fenwa="zh-cn" messages={{}}>
      <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Main" component={Page} />
          <Stack.Screen name="Orders" component={Page} />
          <Stack.Screen name="Upgrade" component={Upgrade} />
        </Stack.Navigator>
      </NavigationContainer>
    </LocaleCombineProvider>,
  )
  act(() => NavigationService.navigate('Orders'))
  act(() => NavigationService.navigate('Upgrade'))
  expect(screen.getByText('客服电话：400-555-0100')).toBeTruthy()
  act(() => jest.advanceTimersByTime(100))
  act(NavigationService.back)
  expect(NavigationService.getCurrentNav()?.name).toBe('Upgrade')
})
