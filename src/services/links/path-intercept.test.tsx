/*
 * Drives the installed router through a mounted stack and checks where each target ends up. A row
 * gives a target, the parameters passed with it, and the expected screen with its parameters. The
 * navigator must reach `NavigationService` before anything opens, so the ref hands it over while
 * the stack mounts.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {installPathRouter} from './path-intercept'

const Stack = createNativeStackNavigator()
const Nothing = () => null

// The address of an item drops the passed parameters: "/items/3/12?dId=7" with {from: 'x'} keeps
// shopId, shopItemId and dId. Laid-out pages and other sites merge them, so "/sale" with {a: 1}
// gives {a: 1, path: '/sale'}.
test.each([
  ['UserCenter', undefined, 'UserCenter', undefined],
  ['AliasMarket', {businessType: 'bbc'}, 'AliasMarket', {businessType: 'bbc'}],
  ['Login', {from: 'cart'}, 'Login', {from: 'cart'}],
  ['Orders', {type: 1}, 'Orders', {type: 1}],
  ['/items/3/12?dId=7', {from: 'x'}, 'ItemDetail', {shopId: '3', shopItemId: '12', dId: '7'}],
  [' https://mall.example.com/items/3/12\n', undefined, 'ItemDetail', {shopId: '3', shopItemId: '12'}],
  ['https://mall.example.com/buyer/index', undefined, 'UserCenter', undefined],
  ['https://other.example.com/buyer/orders', {a: 1}, 'Activity', 'with the path'],
  ['/sale', {a: 1}, 'Activity', 'with the path'],
  ['/activity?path=/sale&dh=area.example', {a: 1}, 'Activity', {path: '/sale', dh: 'area.example'}],
  ['/', {a: 1}, 'Activity', 'with the path'],
])('%j with %j opens %s', (target, params, name, given) => {
  render(
    <NavigationContainer
      ref={(navigator) => {
        NavigationService.setTopLevelNavigator(navigator)
        installPathRouter('mall.example.com')
      }}
    >
      <Stack.Navigator>
        {['Empty', 'Main', 'AliasMain', 'Auth', 'Orders', 'ItemDetail', 'Activity'].map((screen) => (
          <Stack.Screen key={screen} name={screen} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
  act(() => {
    // A slash marks an address for the link router. A bare name goes through the intercept, which
    // puts `Login` inside `Auth`.
    if (target.includes('/')) NavigationService.openLink(target, params)
    else NavigationService.push(target as 'UserInfo', params)
  })
  expect(NavigationService.getCurrentNav()).toMatchObject({name})
  expect(NavigationService.getParams()).toEqual(given === 'with the path' ? {...params, path: target} : given)
})
