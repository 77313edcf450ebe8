/*
 * Checks with a real stack navigator and fake time whether a page still counts as shown after a
 * pause of 500 ms.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {useStillShown} from './use-still-shown'

jest.useFakeTimers()

const Stack = createNativeStackNavigator()

test.each([
  {person: 'waits', meanwhile: () => {}, isShown: true},
  {person: 'goes on', meanwhile: () => NavigationService.navigate('About'), isShown: false},
  {person: 'goes back', meanwhile: () => NavigationService.goBack(), isShown: false},
])('if the person $person meanwhile, the page counts as shown: $isShown', async ({meanwhile, isShown}) => {
  let isStillShown: ReturnType<typeof useStillShown>
  function Form() {
    isStillShown = useStillShown()
    return null
  }
  render(
    <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
      <Stack.Navigator>
        <Stack.Screen name="AddressManage">{() => null}</Stack.Screen>
        <Stack.Screen name="CreateAddress" component={Form} />
        <Stack.Screen name="About">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(async () => NavigationService.navigate('CreateAddress'))
  // This isn't awaited yet, because the pause ends only when the fake clock is moved on below.
  const answer = isStillShown!(500)
  await act(() => jest.advanceTimersByTimeAsync(499))
  // The person moves 1 ms before the pause ends, so a look at its start alone would give the wrong
  // answer. After going on, the form stays mounted under the new page and only its focus is lost.
  // After going back, it is unmounted.
  await act(async () => meanwhile())
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(await answer).toBe(isShown)
})
