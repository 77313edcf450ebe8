/*
 * Checks where layers are drawn, what they take along from the page that opened them, and when
 * they hide or close. The first tests use plain hosts. The last group runs a real stack navigator,
 * since the owner of a layer from `Portal.add` depends on which page is focused. Layers added that
 * way live in a store of the module, so they outlast the host that draws them.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  NavigationRouteContext,
  StackActions,
  useRoute,
} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render, screen, within} from '@testing-library/react-native'
import {View} from 'react-native'
import {getComponentLocale, LocaleProvider} from '@/kit/locale'
import {Text} from '@/kit/text'
import {useLayersOfPage} from './page-in-front'
import {Portal} from '.'

// The second render shows the same two layers again, because unmounting the host does not empty
// the store.
test('layers that open without a host show in the next host, in the order of opening', () => {
  const keys = ['一', '二'].map((text) => Portal.add(<Text>{text}</Text>))
  // The second layer covers the first and puts it out of reach, so hidden elements must be
  // included to find both.
  const drawn = () => screen.getAllByText(/./, {includeHiddenElements: true}).map((text) => text.props.children)
  const app = render(<Portal.Host>{null}</Portal.Host>)
  expect(drawn()).toEqual(['一', '二'])
  app.unmount()

  render(<Portal.Host>{null}</Portal.Host>)
  // Changing the first layer must not move it behind the second: setting an existing key of a map
  // keeps its place.
  act(() => Portal.update(keys[0]!, <Text>新的一</Text>))
  expect(drawn()).toEqual(['新的一', '二'])
  act(() => keys.forEach(Portal.remove))
  // An update for a removed key is ignored. Otherwise a late update would bring a closed layer
  // back.
  act(() => Portal.update(keys[0]!, <Text>太晚了</Text>))
  expect(screen.queryByText(/./)).toBeNull()
})

test('a host inside the app draws the layers of its own children', () => {
  render(
    <Portal.Host>
      <View testID="video">
        <Portal.Host>
          <Portal>
            <Text>倍速</Text>
          </Portal>
        </Portal.Host>
      </View>
    </Portal.Host>,
  )
  // The outermost host draws its layers beside the page's view, so text found within `video` must
  // come from the inner host.
  expect(within(screen.getByTestId('video')).getByText('倍速')).toBeTruthy()
})

test('a layer has the route and the language of the page that opened it', () => {
  // The host draws this component outside both providers below. `useRoute` would throw there if
  // the portal did not carry the route context along.
  const Title = () => <Text>{`${useRoute().name} ${getComponentLocale({}, 'Modal').cancel}`}</Text>
  render(
    <Portal.Host>
      <NavigationRouteContext value={{key: '1', name: 'ItemDetail'}}>
        <LocaleProvider locale="en-us">
          <Portal>
            <Title />
          </Portal>
        </LocaleProvider>
      </NavigationRouteContext>
    </Portal.Host>,
  )
  expect(screen.getByText('ItemDetail Cancel')).toBeTruthy()
})

describe('a layer that a plain function has opened', () => {
  type Pages = {Order: {id: number}; Cart: undefined}
  const Stack = createNativeStackNavigator<Pages>()
  const navigation = createNavigationContainerRef<Pages>()
  // Puts each page on the list of open pages. Without that, a layer would find no owner and stay
  // visible on page changes.
  const Page = () => {
    useLayersOfPage()
    return null
  }
  const onLost = jest.fn()
  const ask = (ofApp = false) => Portal.add(<Text>取消订单？</Text>, {ofApp, onLost})
  const isShown = () => !!screen.queryByText('取消订单？')

  // Each test starts on a new stack with only `Order` in it.
  beforeEach(() => {
    onLost.mockClear()
    render(
      <Portal.Host>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{headerShown: false}}>
            <Stack.Screen name="Order" component={Page} initialParams={{id: 1}} />
            <Stack.Screen name="Cart" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </Portal.Host>,
    )
  })

  // `navigate` puts `Cart` over `Order`, which stays mounted, so the layer is only hidden.
  // `replace` takes `Order` off the stack, so the layer loses its owner and reports that once.
  test('is hidden while another page covers its own, and closes with its page', () => {
    act(() => void ask())
    act(() => navigation.navigate('Cart'))
    expect(isShown()).toBe(false)
    act(() => navigation.goBack())
    expect(isShown()).toBe(true)
    expect(onLost).not.toHaveBeenCalled()
    act(() => navigation.dispatch(StackActions.replace('Cart')))
    expect(isShown()).toBe(false)
    expect(onLost).toHaveBeenCalledTimes(1)
  })

  // The owner is chosen when the layer is first drawn, not when `Portal.add` is called. Both steps
  // run in one `act`, so either order must give the layer to `Cart`.
  test.each([
    {why: 'before', steps: [ask, () => navigation.dispatch(StackActions.replace('Cart'))]},
    {why: 'after', steps: [() => navigation.dispatch(StackActions.replace('Cart')), ask]},
  ])('belongs to the new page if it opens right $why a change of pages', ({steps}) => {
    act(() => steps.forEach((step) => step()))
    expect(isShown()).toBe(true)
    // `Cart` is the only page left, so this puts a new `Order` over it. The layer hides because it
    // belongs to `Cart`.
    act(() => navigation.navigate('Order', {id: 1}))
    expect(isShown()).toBe(false)
  })

  // With `ofApp` the layer is stored without `onLost`, so the host does not tie it to a page.
  test('stays above all pages with ofApp', () => {
    act(() => void ask(true))
    act(() => navigation.dispatch(StackActions.replace('Cart')))
    expect(isShown()).toBe(true)
  })
})
