/*
 * Checks what a page reports about its visits and when it draws a header. The first test walks
 * through a real navigator, from Search to ItemDetail and back, and then compares the events that
 * reached the mocked sender. Each visit takes its source from storage, where the visit before it
 * left its name, so the steps depend on their order.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {sendEvent} from '@/platform/event-sender'
import {storage} from '@/platform/storage'
import {NavigationService} from '@/services/navigation'
import {PageContainer} from '.'

jest.mock('@/platform/event-sender', () => ({sendEvent: jest.fn()}))
// The object is made once inside the factory, so both ways of reading the environment give the
// same one. Its `url` is the start of the addresses expected below.
jest.mock('@/services/environment', () => {
  const env = {url: 'https://mall.example.com', enableTrack: true}
  return {getEnvAsync: async () => env, useEnv: () => env}
})

const Stack = createNativeStackNavigator()
const Page = ({route: {name}}: {route: {name: string}}) => <PageContainer title={name} />

test('each visit is reported with the previous page, and the back button returns there', async () => {
  // A name left in storage would turn up as the source of the first visit, which has to be empty.
  await storage.remove('previousRouteName')
  render(
    <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Search" component={Page} />
        <Stack.Screen name="ItemDetail" component={Page} initialParams={{shopId: 12, shopItemId: 34, token: 'x'}} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // Lets the first visit finish its reads and writes in storage. Otherwise the next page could
  // look for its source before "Search" is stored.
  await act(async () => {})
  await act(async () => NavigationService.navigate('ItemDetail', {shopId: 12, shopItemId: 34}))
  await act(async () => fireEvent.press(screen.getByRole('button', {name: '返回'})))
  expect(screen.getByText('Search')).toBeTruthy()

  const home = 'https://mall.example.com'
  const visits = jest.mocked(sendEvent).mock.calls.map(([{args}]) => args)
  // Going back counts as a visit too, so there are three. The route's `token` is absent from the
  // expected address, and the shop's id stays a number while the item's becomes a string.
  expect(visits).toEqual([
    expect.objectContaining({Um_Key_PageName: 'Search', Um_Key_SourcePage: '', Um_Key_ReferUrl: ''}),
    expect.objectContaining({
      Um_Key_PageCategory: '商品详情页',
      Um_Key_SourcePage: 'Search',
      Um_Key_Url: `${home}/items/12/34`,
      UM_Key_ShopID: 12,
      Um_Key_GoodsID: '34',
    }),
    expect.objectContaining({Um_Key_SourcePage: 'ItemDetail', Um_Key_ReferUrl: `${home}/items/12/34`}),
  ])
})

test.each([
  {title: '', hasHeader: true},
  {title: undefined, hasHeader: false},
  {title: false, hasHeader: false},
])('with the title $title a page has a header: $hasHeader', async ({title, hasHeader}) => {
  render(
    <NavigationContainer>
      <PageContainer title={title} />
    </NavigationContainer>,
  )
  await act(async () => {})
  expect(!!screen.queryByRole('button', {name: '返回'})).toBe(hasHeader)
})
