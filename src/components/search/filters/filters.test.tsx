import {fireEvent, render, screen} from '@testing-library/react-native'
import type {ItemSearchQuery} from '@/api/item/search'
import {Portal} from '@/kit/portal'
import {fill, openPage, press} from '@/testing/open-page'
import {SearchContext} from '../context'
import type {Search} from '../context'
import {parsePrice} from './price'
import {FilterQuick} from '.'

async function open() {
  const {sent} = await openPage('Search', {keyword: '感冒发热'})
  await press('筛选')
  const asked = () =>
    sent('*/search/smart/front-item')
      .map(({body}) => body as ItemSearchQuery)
      .filter(({fetchAggregation}) => !fetchAggregation)
  return {asked, last: () => asked().at(-1)!}
}

test.each(['确定', '收起弹层'])('a price that is still being typed counts when one leaves with %s', async (way) => {
  const {asked, last} = await open()
  await fill('最低价', '0020') // the other way round
  await fill('最高价', '15.9元')
  expect(asked()).toHaveLength(1)
  await press(way)
  expect(last()).toMatchObject({lowPrc: 15, highPrc: 20, pageNo: 1})

  await press('筛选')
  expect(screen.getByPlaceholderText('最高价').props.value).toBe('20')
  await press('确定')
  expect(asked()).toHaveLength(2)
})

test('each choice applies at once: several brands, one category; a reset takes all off', async () => {
  const {last} = await open()
  for (const name of ['鹿鸣谷制药', '青梧药业', '退热止痛', '感冒用药', '胶囊', '儿童']) await press(name)
  await press(screen.getAllByText('自营').at(-1)!)
  expect(last()).toMatchObject({
    brandIds: [702, 703],
    frontCategoryId: expect.any(Number),
    attributes: ['剂型:胶囊', '适用人群:儿童'],
    shopBusinessType: 'SELF_SUPPORT',
    inStock: true,
  })
  expect(screen.getByText('鹿鸣谷制药、青梧药业')).toBeOnTheScreen()
  await press(screen.getAllByText('儿童').at(-1)!)
  expect(last().attributes).toEqual(['剂型:胶囊'])

  await press('重置')
  expect(last()).toMatchObject({keyword: '感冒发热', brandIds: [], attributes: []})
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
])('a price typed as %p is %p', (text, price) => expect(parsePrice(text)).toBe(price))

function show(search: Partial<Search>) {
  render(
    <Portal.Host>
      <SearchContext value={search as Search}>
        <FilterQuick />
      </SearchContext>
    </Portal.Host>,
  )
  return (text: string) => fireEvent.press(screen.getByText(text))
}

test('what is chosen can be taken off, also when the filters no longer offer it', () => {
  const filter = jest.fn()
  const tap = show({
    args: {brandIds: [702]},
    aggregations: {brands: [], chosen: [{type: 'BRAND', key: 702, name: '鹿鸣谷制药'}]},
    filter,
  })
  tap('筛选')
  fireEvent.press(screen.getByRole('checkbox', {name: '鹿鸣谷制药'}))
  expect(filter.mock.calls).toEqual([[{brandIds: []}]])
})

test('who sells for a commission filters by attributes, each with a panel of its own', () => {
  const filter = jest.fn()
  const nameAndCounts = [{name: '胶囊'}, {name: '片剂'}]
  const tap = show({
    isDistribution: true,
    args: {attributes: {剂型: ['片剂'], 品类: ['器械']}},
    aggregations: {attributes: [{group: '剂型', nameAndCounts}]},
    filter,
  })
  tap('剂型')
  expect(screen.getByRole('checkbox', {name: '片剂', checked: true})).toBeOnTheScreen()
  tap('重置')
  tap('胶囊')
  expect(filter).not.toHaveBeenCalled()
  tap('确定')
  expect(filter.mock.calls).toEqual([[{attributes: {剂型: ['胶囊'], 品类: ['器械']}}]])
})
