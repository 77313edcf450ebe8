/*
 * Drives the card through its controls, with the backend's quantity check and the login mocked and
 * the timers faked. `open` draws cards under a fake route and lets them load; `plus` and events on
 * `field` change quantities, and `settle` runs the timers and promises that follow. Results are
 * read in three places: the quantities sent to the check, the stored list and the field on the
 * card. Before each test the storage is emptied and user 5 is set, whose id is part of the storage
 * key.
 */
import {Profiler} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import {act, fireEvent, render, screen, within} from '@testing-library/react-native'
import {postApiQueryQualityLimit} from '@/api/item/product'
import type {FrontItem} from '@/api/item/search'
import {Portal} from '@/kit/portal'
import {storage} from '@/platform/storage'
import {forgetPerson, refresh} from '@/services/common-data'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {enterPointsMall} from '@/services/shopping-mode'
import {ProductHorizontal} from '.'

jest.mock('@/api/item/product')
jest.mock('@/services/login')

const ask = jest.mocked(postApiQueryQualityLimit)
/**
 * A `Profiler` passes its id first, here the item's, so the calls tell which cards were drawn.
 */
const drawn = jest.fn()
const item = (id: number, more?: Partial<FrontItem>): FrontItem => ({id, shopId: 3, itemName: `药${id}`, ...more})

/**
 * Even 0 ms lets pending promises go on, which is enough after "+". Typing and "−" wait for a
 * debounce of 1000 ms, so they need a longer time or something that flushes them.
 */
const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms))

/**
 * Rows are keyed by position, so a rerender with other items reuses the mounted cards, as a
 * recycling list would.
 */
const draw = (items: FrontItem[], name = 'ShopHome') => (
  <>
    <NavigationRouteContext.Provider value={{key: '', name, params: {shopId: '3'}}}>
      {items.map((one, row) => (
        <Profiler key={row} id={`${one.id}`} onRender={drawn}>
          <ProductHorizontal item={one} />
        </Profiler>
      ))}
    </NavigationRouteContext.Provider>
    <Portal.Host />
  </>
)

async function open(...page: Parameters<typeof draw>) {
  render(draw(...page))
  await settle()
}

const card = (id: number) => within(screen.getAllByTestId('product').find((one) => within(one).queryByText(`药${id}`))!)
const plus = (id: number) => fireEvent.press(screen.getByLabelText(`加入购物车：药${id}`))
const field = (id: number) => card(id).getByTestId('stepper-input')
const asked = () => ask.mock.calls.map(([{number}]) => number)
/**
 * A pack that was taken out stays in the list with the quantity 0, so the tests expect `[0]` then
 * and not an empty list.
 */
const stored = async () => {
  const list = JSON.parse((await storage.get('hasAddedShoppingList_5')) ?? '[]') as {skuQty: number}[]
  return list.map(({skuQty}) => skuQty)
}

beforeEach(async () => {
  jest.useFakeTimers()
  // This forgets calls but keeps implementations. The GREEN answer is therefore set again below,
  // or a refusal from one test would carry over to the next.
  jest.clearAllMocks()
  ask.mockResolvedValue({qualityLimitFlag: 'GREEN'})
  await storage.clearStorage()
  await forgetPerson()
  await refresh('user', {id: 5})
})
afterEach(() => jest.useRealTimers())

test('quick presses on "+" are checked one by one, and redraw only their own card', async () => {
  await open([item(1), item(2)])
  drawn.mockClear()
  plus(1)
  plus(1)
  // The field counts both presses before any check has been answered.
  expect(field(1).props.value).toBe('2')
  await settle()
  expect(asked()).toEqual([1, 2])
  expect(await stored()).toEqual([2])
  expect(new Set(drawn.mock.calls.map(([id]) => id))).toEqual(new Set(['1']))
})

test.each([
  ['LIMIT_REACHED:每人限购2件。', '每人限购2件。'],
  ['LIMIT_REACHED', '您购买该商品的数量已达上限，暂不可购买。'],
  ['YELLOW', '您今天该商品已多次购买，请关注该风险谨慎购买。'],
  ['RED', '存在购药异常情况，暂不可购买。'],
  ['NO_ADULT', '根据互联网药品销售要求，购买处方药和特殊用药的用户需进行实名认证，请实名通过后购买药品。'],
])('after %s the card shows the stored quantity, and a message says why', async (qualityLimitFlag, reason) => {
  await open([item(1)])
  plus(1)
  plus(1)
  await settle()
  ask.mockResolvedValue({qualityLimitFlag})
  plus(1)
  plus(1)
  await settle()
  // The second of the refused presses is dropped with the first: 4 is never asked, and the message
  // appears once.
  expect(asked()).toEqual([1, 2, 3])
  expect(screen.getAllByText(reason)).toHaveLength(1)
  expect(field(1).props.value).toBe('2')
  expect(await stored()).toEqual([2])
})

test('if the check of a quantity fails, the old quantity stays', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  await open([item(1)])
  plus(1)
  await settle()
  // Only the next check is rejected. The blur flushes the typed 8 at once, so no waiting time is
  // needed before the field falls back to 1.
  ask.mockRejectedValueOnce(new Error('offline'))
  fireEvent(field(1), 'focus')
  fireEvent.changeText(field(1), '8')
  fireEvent(field(1), 'blur')
  await settle()
  expect(field(1).props.value).toBe('1')
  expect(await stored()).toEqual([1])
})

test('a quantity that is still being checked stays, even if the list is read meanwhile', async () => {
  let allow!: () => void
  // Keeps the first check open until `allow` is called. The second one gets the usual GREEN.
  ask.mockReturnValueOnce(new Promise((resolve) => (allow = () => resolve({qualityLimitFlag: 'GREEN'}))))
  await open([item(1)])
  plus(1)
  screen.unmount()
  // The new card loads while the check of 1 is still open, and must count on from 1 and not from
  // 0.
  await open([item(1)])
  expect(field(1).props.value).toBe('1')
  plus(1)
  allow()
  await settle()
  expect(field(1).props.value).toBe('2')
  expect(await stored()).toEqual([2])
})

test('a typed quantity is checked once, even if "+" is pressed or the card unmounts right after typing', async () => {
  await open([item(1, {sku: {adjustStep: 3}})])
  plus(1)
  await settle()
  fireEvent(field(1), 'focus')
  // Of the typed numbers only the last counts, and 10 becomes 12, the next multiple of 3. "+"
  // flushes it before adding a step, so 12 is asked ahead of 15 and the blur finds nothing left to
  // send.
  fireEvent.changeText(field(1), '1')
  fireEvent.changeText(field(1), '10')
  plus(1)
  fireEvent(field(1), 'blur')
  await settle(2000)
  expect(asked()).toEqual([3, 12, 15])
  // 4 becomes 6, which is less than the 15 held. It must be stored although the card unmounts
  // before the debounce has ended.
  fireEvent.changeText(field(1), '4')
  screen.unmount()
  await settle(2000)
  expect(asked()).toEqual([3, 12, 15]) // Whoever takes less doesn't need to be checked.
  expect(await stored()).toEqual([6])
})

test('a typed comma is a decimal point for goods by weight, and nothing for pieces', async () => {
  await open([item(1, {businessType: 'WEIGH'}), item(2)])
  for (const id of [1, 2]) {
    plus(id)
    await settle()
    fireEvent.changeText(field(id), '2,5')
  }
  // No time has passed since the typing, so this is the draft in the field and not a stored
  // quantity.
  expect([field(1).props.value, field(2).props.value]).toEqual(['2.5', '25'])
})

test('a quantity that was just typed belongs to its pack, even if the card shows another one now', async () => {
  await open([item(1, {defaultSkuId: 11})])
  plus(1)
  await settle()
  fireEvent.changeText(field(1), '4')
  // Another `defaultSkuId` changes the stepper's key, so the stepper of pack 11 unmounts while its
  // 4 is still waiting. The 4 then shows in the row for other packs.
  screen.rerender(draw([item(1, {defaultSkuId: 12, specification: '大包'})]))
  await settle(2000)
  expect(card(1).getByDisplayValue('4')).toBeTruthy()
  // The pattern spans the whole list with a single entry, so it also proves that pack 12 got none.
  expect(await storage.get('hasAddedShoppingList_5')).toMatch(/^\[{"shopId":3,"shopItemId":11,[^}]*"skuQty":4[^}]*}]$/)
})

test('nor does it go to the product that the list shows in the same row now', async () => {
  await open([item(1)])
  plus(1)
  await settle()
  fireEvent.changeText(field(1), '4')
  screen.rerender(draw([item(2)]))
  await settle(2000)
  expect(card(2).queryByTestId('stepper-input')).toBeNull()
  expect(await stored()).toEqual([4])
})

test('a smaller quantity can be typed slowly, also for goods of which the cart takes no more', async () => {
  await open([item(1)])
  for (let count = 0; count < 3; count++) plus(1)
  await settle()
  // The "+" is gone now, but the 3 held at the focus still bound what can be typed.
  screen.rerender(draw([item(1, {playType: 'PRESELL'})]))
  fireEvent(field(1), 'focus')
  fireEvent.changeText(field(1), '')
  // The emptied field is stored as 0 by now. The 2 typed next must be accepted all the same.
  await settle(2000)
  fireEvent.changeText(field(1), '2')
  await settle(2000)
  expect(await stored()).toEqual([2])
})

test('nothing keeps screen readers from "−" and the quantity', async () => {
  await open([item(1)])
  plus(1)
  await settle()
  // An accessible view counts as one element, so iPhones hide all that is in it.
  for (let view = field(1).parent; view?.parent; view = view.parent) expect(view.props.accessible).not.toBe(true)
})

test('"−" also removes less than a step, and a quick "+" afterwards shows the stored quantity', async () => {
  await open([item(1, {sku: {adjustStep: 3}, minLimitQty: 2})])
  const minus = () => fireEvent.press(card(1).getByTestId('stepper-reduceIcon'))
  plus(1)
  await settle()
  minus()
  // The "−" is still waiting for its debounce. "+" flushes it first, so both take effect in the
  // order of the presses.
  plus(1)
  await settle(2000)
  expect(field(1).props.value).toBe('2')
  expect(await stored()).toEqual([2])
  // Only 2 are held and a step is 3, so this goes to 0 and not below.
  minus()
  await settle(2000)
  expect(card(1).queryByTestId('stepper-input')).toBeNull()
  expect(await stored()).toEqual([0])
})

test.each([
  {playType: 'GROUP_PURCHASING', canAdd: false},
  {playType: 'PRESELL', canAdd: false},
  {playType: 'SECKILL', canAdd: true},
])('a store’s cart takes goods with $playType: $canAdd. What is in it can be taken out', async ({playType, canAdd}) => {
  await open([item(1)])
  plus(1)
  await settle()
  screen.unmount()
  await open([item(1, {playType}), item(2, {playType})])
  expect(screen.queryAllByLabelText(/^加入购物车/)).toHaveLength(canAdd ? 2 : 0)
  // Item 2 was never held, so its card has no field, whether or not it offers "+".
  expect(card(2).queryByTestId('stepper-input')).toBeNull()
  fireEvent.press(card(1).getByTestId('stepper-reduceIcon'))
  await settle(2000)
  expect(await stored()).toEqual([0])
})

test('a pack from an older version of the app can be taken out on its item’s card', async () => {
  const old = [
    {shopId: 3, shopItemId: 11, skuQty: 2, generalCode: 'A'},
    {shopId: 3, shopItemId: 12, skuQty: 1},
  ]
  await storage.set('hasAddedShoppingList_5', JSON.stringify(old))
  // Only pack 11 belongs to a card here, by its code `A`. Pack 12 has no code, which must not
  // match the empty entry of item 2, and item 3 has the right codes but another shop.
  const codes = [{generalCode: 'B'}, {generalCode: 'A'}]
  await open([
    item(1, {name: '药1 48粒', frontSkuList: codes}),
    item(2, {frontSkuList: [{}]}),
    item(3, {frontSkuList: codes, shopId: 4}),
  ])
  expect(screen.getByText('药1')).toBeTruthy()
  // This lookup throws if several elements match, so it also proves that just one card offers "−".
  // The two presses take the pack from 2 to 1 and then to 0.
  fireEvent.press(screen.getByLabelText(/^减少/))
  await settle(2000)
  fireEvent.press(screen.getByLabelText('减少 药1'))
  await settle(2000)
  expect(await stored()).toEqual([0, 1])
})

test('what was stored can be taken out after the backend has begun to write ids as texts', async () => {
  for (const defaultSkuId of [11, 12]) {
    await open([item(1, {defaultSkuId})])
    plus(1)
    await settle()
    screen.unmount()
  }
  // Pack 12 is now the card's own and pack 11 is listed below it, so there are two "−" to press.
  await open([item(1, {id: '1', shopId: '3', defaultSkuId: '12'} as never)])
  for (const minus of screen.getAllByTestId('stepper-reduceIcon')) fireEvent.press(minus)
  await settle(2000)
  expect(await stored()).toEqual([0, 0])
})

test('in the points mall a card shows its price in points from the first render on', async () => {
  await enterPointsMall()
  const prize = item(1, {salePrc: 12, pointPrc: 800})
  await open([prize])
  expect(card(1).getByText('800')).toBeTruthy()
  screen.unmount()
  // Not awaited: `open` renders before its first pause, so the next line sees the card before any
  // promise has gone on.
  const opening = open([prize])
  expect(card(1).getByText('800')).toBeTruthy()
  await opening
  expect(card(1).queryByRole('button')).toBeNull()
})

test('after an order has emptied the purchase list, the cards show no quantities', async () => {
  await open([item(1)])
  plus(1)
  await settle()
  // The list vanishes from the storage without the cards being told, so the reopened card must
  // read it anew.
  await storage.removeMultiple(['hasAddedShoppingList_5'])
  screen.unmount()
  await open([item(1)])
  expect(card(1).queryByTestId('stepper-input')).toBeNull()
})

test('a guest who adds an item is led to the login', async () => {
  // A user without an id is a guest.
  await refresh('user', {})
  await open([item(1)])
  plus(1)
  await settle()
  expect(loginIntercept).toHaveBeenCalledWith()
  expect(ask).not.toHaveBeenCalled()
})

test('quantities can be chosen only on a store’s own page, and not for prescription medicines or what has sold out', async () => {
  await open([item(1, {medicineType: '4'}), item(2, {inStock: 0})])
  expect(card(1).queryByRole('button')).toBeNull()
  expect(card(2).queryByRole('button')).toBeNull()
  screen.unmount()

  const push = jest.spyOn(NavigationService, 'push').mockImplementation()
  // On any other route the minimum of 2 isn't mentioned, and a press on the name opens the item
  // page.
  await open([item(1, {minLimitQty: 2})], 'Search')
  expect(card(1).queryByText('2份起售')).toBeNull()
  fireEvent.press(screen.getByRole('link'))
  expect(push).toHaveBeenCalledWith('ItemDetail', expect.objectContaining({shopItemId: 1, shopId: 3}))
})
