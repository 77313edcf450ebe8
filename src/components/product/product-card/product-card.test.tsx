/*
 * Tests the product cards by what a shopper or a screen reader meets: names, stock, links, buttons
 * and prices, and by what a press reports. `show` renders cards inside a route and returns a
 * function that redraws the same tree, with which a test changes props or swaps cards. Before each
 * test the person is forgotten and the recorded calls are emptied.
 */
import type {ReactNode} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import {act, fireEvent, render, screen, within} from '@testing-library/react-native'
import type {FrontItem} from '@/api/item/search'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {Text} from '@/kit/text'
import {analyticsSession, trackEvent} from '@/services/analytics'
import {forgetPerson} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {enterPointsMall} from '@/services/shopping-mode'
import {ProductCard} from '.'
import {ItemSmall} from './item-small'

// `analyticsSession` stays the real object, and a test below reads what a press has left in it.
jest.mock('@/services/analytics', () => ({...jest.requireActual('@/services/analytics'), trackEvent: jest.fn()}))

const push = jest.spyOn(NavigationService, 'push').mockImplementation()
/**
 * `salePrc` and `lowPrc` differ, so the report of a press shows which of them was used.
 */
const item: FrontItem = {id: 7, shopId: 3, itemName: '感冒灵', salePrc: 12.5, lowPrc: 9, pointPrc: 800, inStock: 1}

const settle = () => act(async () => {})
/**
 * The route object is made once for each `show`, so a redraw changes the cards but not the context
 * around them.
 */
async function show(cards: ReactNode) {
  const route = {key: 'home', name: 'Home'}
  const inScreen = (shown: ReactNode) => <NavigationRouteContext value={route}>{shown}</NavigationRouteContext>
  render(inScreen(cards))
  await settle()
  return (next: ReactNode) => screen.rerender(inScreen(next))
}

// The mocks are cleared last, so calls made while the person is forgotten don't count in a test.
beforeEach(async () => {
  await forgetPerson()
  jest.clearAllMocks()
})

// `name` wins over the `itemName` 感冒灵 of the base item, and an `itemName` may also be an object
// with a default text. A size that the name already ends with isn't added again.
test.each<[Partial<FrontItem>, string]>([
  [{name: '颗粒', specification: '9袋'}, '颗粒 9袋'],
  [{itemName: {default: '维生素D3'}, specification: '400IU'}, '维生素D3 400IU'],
  [{name: '颗粒 9袋', specification: '9袋'}, '颗粒 9袋'],
])('%j is called %s', async (fields, name) => {
  await show(<ProductCard item={{...item, ...fields}} />)
  expect(screen.getByText(name)).toBeTruthy()
})

test('a name that is too long is cut before the size of the pack', async () => {
  await show(
    <ProductCard item={{...item, name: '家用医疗级智能静音便携式制氧机 含加湿杯与备用滤芯', specification: '5升机'}} />,
  )
  // Nothing is measured in a test, so the width of the name has to come from a layout event. The
  // size 5升机 must survive behind the ellipsis.
  fireEvent(screen.getByText(/制氧机/), 'layout', {nativeEvent: {layout: {width: 155}}})
  expect(screen.getByText(/制氧机.*… 5升机$/)).toBeTruthy()
})

// The label includes the product's name, which tells apart the buttons of neighbouring cards. The
// second check would fail if the button were nested in the link.
test.each([ProductCard, ProductHorizontal])(
  'screen readers find the cart button with its product’s name, outside of the link',
  async (Card) => {
    await show(<Card item={item} />)
    expect(screen.getByRole('button', {name: '加入购物车：感冒灵'})).toBeTruthy()
    expect(within(screen.getByRole('link')).queryByRole('button')).toBeNull()
  },
)

// The press lands on the text of the mark and goes up to the nearest handler, that of the card.
test('a sold-out card says so and still opens its item, and reports nothing without isExpose', async () => {
  await show(<ProductCard item={{...item, inStock: 0}} from="cart" />)
  fireEvent.press(screen.getByText('已售罄'))
  expect(push).toHaveBeenCalledWith('ItemDetail', {shopItemId: 7, shopId: 3, from: 'cart'})
  expect(trackEvent).not.toHaveBeenCalled()
})

// Only the number 0 means sold out, and `null` must not be taken for it.
test('a card whose stock isn’t known doesn’t say that it is sold out', async () => {
  await show(<ProductCard item={{...item, inStock: null}} />)
  expect(screen.queryByText('已售罄')).toBeNull()
})

// The first press reports and opens the item, the second does neither, hence one call of each mock
// after two presses. The event id from `exposeProps` is kept out of the fields, and the price is
// `salePrc`, 12.5, not 9.
test('with isExpose a press is reported with the card’s place, unless the card has its own onPress', async () => {
  const props = {
    item,
    isExpose: true,
    exposeProps: {Um_Event_Id: 'Um_Event_ItemView', Um_Key_ComponentType: '推荐板块'},
  }
  const redraw = await show(<ProductCard {...props} />)
  fireEvent.press(screen.getByRole('link'))
  redraw(<ProductCard {...props} onPress={() => {}} />)
  fireEvent.press(screen.getByRole('link'))

  expect(push).toHaveBeenCalledTimes(1)
  expect(analyticsSession.element).toStrictEqual({Um_Key_ComponentType: '推荐板块'})
  const args = {
    Um_Key_ComponentType: '推荐板块',
    Um_Key_TargetUrl: '/items/3/7',
    Um_Key_Url: '',
    Um_Key_UserID: '',
    Um_Key_GoodsID: '7',
    Um_key_ShopID: '3',
    Um_Key_SalePrice: '12.5',
    Um_Key_ActivityPrice: '12.5',
  }
  expect(jest.mocked(trackEvent).mock.calls).toEqual([[{eventId: 'Um_Event_pageClick', args}]])
})

test('in the points mall the cards show prices in points, and have no cart button', async () => {
  await enterPointsMall()
  // `renderButton` is given on purpose: the card has a button to show, and the points mall must
  // still suppress it.
  const card = (key: number) => <ProductCard key={key} item={item} renderButton={() => <Text>选规格</Text>} />
  const redraw = await show([card(1), card(2)])
  // The new keys make React mount both cards afresh instead of updating the old ones. So the two
  // matches for 800 come from one card of each kind, both mounted after the first render.
  redraw([card(3), <ItemSmall key={4} item={item} />])
  await settle()
  expect(screen.getAllByText('800')).toHaveLength(2)
  expect(screen.queryByText(/¥|选规格/)).toBeNull()
  expect(screen.queryByRole('button')).toBeNull()
})
