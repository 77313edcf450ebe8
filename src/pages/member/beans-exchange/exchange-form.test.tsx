/*
 * Renders the form alone with an offer whose step is 0, and checks that both buttons answer with a
 * hint and send nothing. The form gets a real navigator around it and a portal host beside it.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {ExchangeForm} from './exchange-form'

test.each([
  ['全部兑换', '没有可用积分！'],
  ['立即兑换', '请输入要兑换的积分数额！'],
])('with a rule that names no points, the button %s answers with %s', async (button, toast) => {
  const offer = {
    merchantName: '',
    exchangeRuleId: 1,
    targetPointTypeId: 2,
    step: 0,
    beans: 10,
    unit: '健康豆',
    available: 1280,
    most: 0,
  }
  const onSent = jest.fn()
  const Stack = createNativeStackNavigator()
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="form">{() => <ExchangeForm card={{}} offer={offer} onSent={onSent} />}</Stack.Screen>
      </Stack.Navigator>
      <Portal.Host />
    </NavigationContainer>,
  )
  // Whatever is typed, the amount is capped at `most || step`, here 0. So 50 can't become an
  // exchange of 50 points.
  fireEvent.changeText(screen.getByLabelText(/^数量/), '50')
  await act(async () => fireEvent.press(screen.getByText(button)))
  expect(screen.getByText(toast)).toBeTruthy()
  expect(onSent).not.toHaveBeenCalled()
})
