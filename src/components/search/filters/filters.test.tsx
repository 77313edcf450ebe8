/*
 * Tests the filters in two ways. The first tests open the real search page and look at the
 * requests it sends. The later ones render the bar with a hand-made context and look at the calls
 * of `filter`.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import type {ItemSearchQuery} from '@/api/item/search'
import {Portal} from '@/kit/portal'
import {fill, openPage, press} from '@/testing/open-page'
import {SearchContext} from '../context'
import type {Search} from '../context'
import {QuickFilters} from '.'
import {parsePrice} from './price'

async function open() {
  const {sent} = await openPage('Search', {keyword: '感冒发热'})
  await press('筛选')
  // Requests that also ask for the filters' options are left out, so that the counts cover only
  // searches for results.
  const asked = () =>
    sent('*/search/smart/front-item')
      .map(({body}) => body as ItemSearchQuery)
      .filter(({fetchAggregation}) => !fetchAggregation)
  return {asked, last: () => asked().at(-1)!}
}

test.each(['确定', '收起弹层'])(
  'a price that is still being typed is applied when the drawer closes with %s',
  async (way) => {
    const {asked, last} = await open()
    await fill('最低价', '0020') // This is more than the highest price below, so the two are swapped.
    await fill('最高价', '15.9元')
    // Typing alone sends nothing: this one request is the page's first search.
    expect(asked()).toHaveLength(1)
    await press(way)
    expect(last()).toMatchObject({lowPrc: 15, highPrc: 20, pageNo: 1})

    await press('筛选')
    expect(screen.getByPlaceholderText('最高价').props.value).toBe('20')
    await press('确定')
    // Closing again with unchanged prices sends no further request.
    expect(asked()).toHaveLength(2)
  },
)

test('each choice applies at once, with several brands but one category, and a reset clears them all', async () => {
  const {last} = await open()
  // Both categories are pressed, but the second replaces the first, so a single number is expected
  // below.
  for (const name of ['鹿鸣谷制药', '青梧药业', '退热止痛', '感冒用药', '胶囊', '儿童']) await press(name)
  // The bar behind the drawer offers the same service, so the last match is the one in the drawer.
  await press(screen.getAllByText('自营').at(-1)!)
  expect(last()).toMatchObject({
    brandIds: [702, 703],
    frontCategoryId: expect.any(Number),
    attributes: ['剂型:胶囊', '适用人群:儿童'],
    shopBusinessType: 'SELF_SUPPORT',
    inStock: true,
  })
  expect(screen.getByText('鹿鸣谷制药、青梧药业')).toBeOnTheScreen()
  // This was the only value of 适用人群, so the whole group disappears from the request.
  await press(screen.getAllByText('儿童').at(-1)!)
  expect(last().attributes).toEqual(['剂型:胶囊'])

  await press('重置')
  expect(last()).toMatchObject({keyword: '感冒发热', brandIds: [], attributes: []})
  // The reset sets these filters to an empty list or text, and the request must then leave them
  // out.
  expect(last()).not.toHaveProperty('frontCategoryId')
  expect(last()).not.toHaveProperty('inStock')
  expect(last()).not.toHaveProperty('shopBusinessType')
})

test.each([
  ['12.5', 12],
  ['0012', 12],
  ['0', 0],
  ['abc', ''],
  ['', ''],
])('the typed price %p is read as %p', (text, price) => expect(parsePrice(text)).toBe(price))

/**
 * Renders the bar with only the fields that a test needs and returns a function that presses a
 * text. `args` don't change after a press, because `filter` is a mock.
 */
function show(search: Partial<Search>) {
  render(
    <Portal.Host>
      <SearchContext value={search as Search}>
        <QuickFilters />
      </SearchContext>
    </Portal.Host>,
  )
  return (text: string) => fireEvent.press(screen.getByText(text))
}

test('a chosen brand can be switched off even if the backend doesn’t offer it', () => {
  const filter = jest.fn()
  // The brand is missing from `brands` and appears only in `chosen`, from which the drawer has to
  // take it.
  const tap = show({
    args: {brandIds: [702]},
    aggregations: {brands: [], chosen: [{type: 'BRAND', key: 702, name: '鹿鸣谷制药'}]},
    filter,
  })
  tap('筛选')
  fireEvent.press(screen.getByRole('checkbox', {name: '鹿鸣谷制药'}))
  expect(filter.mock.calls).toEqual([[{brandIds: []}]])
})

test('users who sell for a commission can filter by an attribute in its own panel', () => {
  const filter = jest.fn()
  const nameAndCounts = [{name: '胶囊'}, {name: '片剂'}]
  // 品类 has a chosen value but isn't offered. It must survive when 剂型 is applied.
  const tap = show({
    isDistribution: true,
    args: {attributes: {剂型: ['片剂'], 品类: ['器械']}},
    aggregations: {attributes: [{group: '剂型', nameAndCounts}]},
    filter,
  })
  tap('剂型')
  expect(screen.getByRole('checkbox', {name: '片剂', checked: true})).toBeOnTheScreen()
  // The reset only clears the ticks in the panel, so `filter` is still not called after it.
  tap('重置')
  tap('胶囊')
  expect(filter).not.toHaveBeenCalled()
  tap('确定')
  expect(filter.mock.calls).toEqual([[{attributes: {剂型: ['胶囊'], 品类: ['器械']}}]])
})
