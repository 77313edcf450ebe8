/*
 * Tests the product list from its options and records through to the text on the cards, the page
 * that a press opens and the analytics call. `show` renders a list inside a named route and waits
 * for it to settle, and `shown` then reads back which items are visible. Navigation and
 * `trackEvent` are mocked for the whole module, so their recorded calls are emptied before each
 * test.
 */
import {NavigationRouteContext} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {trackEvent} from '@/services/analytics'
import {forgetPerson} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {enterPointsMall} from '@/services/shopping-mode'
import {ItemList} from '.'
import type {ItemListOptions, ItemListProps} from '.'
import {rowsOf} from './layouts'

// The other exports stay real, so only the final call is caught and the fields it gets are built
// by the real code.
jest.mock('@/services/analytics', () => ({...jest.requireActual('@/services/analytics'), trackEvent: jest.fn()}))

const push = jest.spyOn(NavigationService, 'push').mockImplementation()
/**
 * The prices all differ, so a test can tell which one a card shows: 12.5 for staff, 9 elsewhere,
 * or 800 points.
 */
const usual = {shopId: 3, salePrc: 12.5, lowPrc: 9, originalPrc: 20, pointPrc: 800, distributeMode: ['RAPID']}
/**
 * Item 1 is sold out, item 2 is low, and item 3 has an unknown stock, which the filter counts as
 * available.
 */
const data = [0, 5, undefined, 8].map((inventory, at) => ({
  ...usual,
  id: at + 1,
  itemName: `药${at + 1}`,
  inventory,
  availableQuantity: inventory,
}))

async function show(options: ItemListOptions, props?: Partial<ItemListProps>, name = 'Home') {
  render(
    <NavigationRouteContext value={{key: name, name}}>
      <ItemList data={data} options={{showName: true, showLowPrice: true, ...options}} {...props} />
    </NavigationRouteContext>,
  )
  // Lets pending promises and updates finish inside `act` before a test looks at the screen.
  await act(async () => {})
}
/**
 * Takes the second character of each name, so 药2 and 药3 give "23". This works only while the ids
 * have one digit.
 */
const shown = () =>
  screen
    .queryAllByText(/^药/)
    .map(({children}) => String(children[0])[1])
    .join('')

beforeEach(() => jest.clearAllMocks())

// Sold-out items go before the cut, so a limit of 2 leaves items 2 and 3, not item 2 alone. The
// number 0 is falsy and sets no limit, but the text "0" is truthy and allows none. "many" becomes
// NaN and then 0.
test.each<[ItemListOptions, string]>([
  [{hideSoldOut: true, itemNum: 2}, '23'],
  [{itemNum: '3'}, '123'],
  [{itemNum: 0}, '1234'],
  [{itemNum: '0'}, ''],
  [{itemNum: 'many'}, ''],
])('with %j the list shows the items "%s"', async (options, items) => {
  await show(options)
  expect(shown()).toBe(items)
})

// The mixed layout works in groups of three, one big card and then a row of two halves, so the
// fourth item starts a new group on its own. An unknown layout falls back to one big card in each
// row.
test.each([
  ['hybridLine', 'big 1, half 2, big 1'],
  ['threeInLine', 'third 3, third 1'],
  ['unheardOf', 'big 1, big 1, big 1, big 1'],
])('the layout %s puts four items into the rows %s', (layout, rows) =>
  expect(
    rowsOf(data, layout)
      .map(({shape, cells}) => `${shape} ${cells.length}`)
      .join(', '),
  ).toBe(rows),
)

// The sold-out item keeps its button, hence four. The second `show` renders a new tree, and
// `screen` then refers to that one.
test.each<ItemListOptions>([
  ...['oneInLine', 'twoInLine', 'threeInLine', 'itemDetail', 'horizontalScroll', 'hybridLine'].map((itemListType) => ({
    itemListType,
  })),
  {itemListType: 'twoInLine', showItemStyle: '1'},
  {showLowPrice: false},
])('with %j each card has one cart button, and none with isNoShowAddCart', async (options) => {
  await show(options)
  expect(screen.getAllByLabelText(/^加入购物车/)).toHaveLength(4)
  await show(options, {isNoShowAddCart: true})
  expect(shown()).toHaveLength(4)
  expect(screen.queryByLabelText(/^加入购物车/)).toBeNull()
})

// The limit leaves the stocks 0, 5 and unknown, so only item 2 is low and only item 1 is sold out.
test('the cards show the operator’s mark, a low stock, and what is sold out', async () => {
  await show({cornerMark: 'HOT', showInventory: true, itemNum: 3})
  expect(screen.getAllByText('热卖')).toHaveLength(3)
  expect(screen.getByText(/仅剩/)).toHaveTextContent('仅剩5件')
  expect(screen.getAllByLabelText('已售罄')).toHaveLength(1)
})

// The badge needs `BADGE_ROOM` beside the other marks. On the narrow picture of the strip one of
// them leaves enough, but both together don't, while the wide picture has room for all.
test.each([
  {itemListType: 'horizontalScroll', marks: {medicineType: '4'}, isShown: true},
  {itemListType: 'horizontalScroll', marks: {supportDlMedical: true}, isShown: true},
  {itemListType: 'horizontalScroll', marks: {medicineType: '4', supportDlMedical: true}, isShown: false},
  {itemListType: 'oneInLine', marks: {medicineType: '4', supportDlMedical: true}, isShown: true},
])('in $itemListType the operator’s mark shows beside $marks: $isShown', async ({itemListType, marks, isShown}) => {
  await show({itemListType, cornerMark: 'HOT'}, {data: [{...data[1], ...marks}]})
  expect(!!screen.queryByText('热卖')).toBe(isShown)
})

// The inner product's id 2 wins over the record's 90, and the site's shop 4 over shop 1. The page
// is opened with 2, whereas the analytics get the `itemId` 77.
test('a record that contains a product opens it in the site’s shop, and reports the product’s own id', async () => {
  const entry = {id: 90, shopId: 1, site: {id: 4}, item: {...data[1], itemId: 77}}
  const exposeProps = {Um_Event_Id: 'Um_Event_ItemView', Um_Key_Url: '/home'}
  await show({itemListType: 'threeInLine'}, {data: [entry], dataFrom: 'live', isExpose: true, exposeProps})
  fireEvent.press(screen.getByText('药2'))
  expect(push).toHaveBeenLastCalledWith('ItemDetail', {shopItemId: 2, shopId: 4, dataFrom: 'live', itemId: 77})

  // Big cards drop `dataFrom`, and without `isExpose` the press isn't reported although
  // `exposeProps` are there. So the single call expected below is that of the first press.
  await show({}, {dataFrom: 'live', exposeProps})
  fireEvent.press(screen.getByText('药2'))
  expect(push).toHaveBeenLastCalledWith('ItemDetail', {shopItemId: 2, shopId: 3})
  const goods = {Um_Key_GoodsID: '77', Um_key_ShopID: '4', Um_Key_SalePrice: '9', Um_Key_ActivityPrice: '9'}
  const args = {...exposeProps, ...goods, Um_Key_TargetUrl: '/items/4/2', Um_Key_UserID: ''}
  expect(jest.mocked(trackEvent).mock.calls).toEqual([[{eventId: 'Um_Event_pageClick', args}]])
})

// The usual price equals the staff's price here, so showing both would give two matches.
test('staff see a usual price only if they pay less', async () => {
  await show({itemNum: 1}, {data: [{...data[0], originalPrc: 12.5}]}, 'InternalPurchase')
  expect(screen.getAllByText('¥12.50')).toHaveLength(1)
})

// The text of a card is joined without spaces: "药1800积分" is the name 药1 followed by 800 points.
// `enter` runs before the list is rendered, so the first render already has the right mode.
test.each([
  {route: 'InternalPurchase', enter: forgetPerson, card: '药1¥12.50¥20.00员工价'},
  {route: 'IntegralMarket', enter: enterPointsMall, card: '药1800积分1小时达'},
  {route: 'Home', enter: forgetPerson, card: '药1¥9.001小时达'},
])('on $route the text of a card is $card', async ({route, enter, card}) => {
  await enter()
  await show({itemNum: 1}, {}, route)
  expect(screen.getByTestId('product')).toHaveTextContent(card)
})
