/*
 * Follows the ways that lead out of the item page: to its evaluations, its notes and the store
 * that sells it.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, openPage, press, scrollToEnd} from '@/testing/open-page'

const item = {shopId: 301, shopItemId: 10701}
const store = '松果湾药房（滨江路店）'

/**
 * Counts the cards by their star rating, whose label is one digit and 星.
 */
const cards = () => screen.getAllByLabelText(/^\d 星$/).length

test('all evaluations cover the item, ten at a time or only those of a kind', async () => {
  const {sent} = await openPage('ItemDetail', item)
  await press('查看全部')
  expect(screen.queryByText('用户评论(25)')).toBeNull()
  expect(cards()).toBe(10)
  // The item has 25 evaluations, so two more pages are needed: 10, then 20, then 25.
  await scrollToEnd()
  await scrollToEnd()
  expect(cards()).toBe(25)
  await press('带图(9)')
  expect(cards()).toBe(9)
  // The filter has to start again at page 1, although page 3 was the last one loaded. Query values
  // arrive as text.
  expect(sent('*/page-comment-with-children').at(-1)).toMatchObject({query: {hasImage: 'true', pageNo: '1'}})

  await press('返回')
  expect(screen.getByText('用户评论(25)')).toBeTruthy()
})

test('the item leads to its notes, and to the store that sells it', async () => {
  const {shown} = await openPage('ItemDetail', item, {also: ['NoteList']})
  await press(store)
  expect(shown()).toMatchObject({name: 'ShopHome', params: {shopId: 301}})
  await change(() => NavigationService.goBack())
  await press('相关笔记(5)')
  await press(/在家测血压/)
  expect(shown().name).toBe('ArticleProduct')
})

test('the points mall has no way to the store', async () => {
  const {shown} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 11001},
    {stored: {integralMall: 'integralMall'}},
  )
  // The store's name still shows in the points mall, but pressing it must not leave the item.
  await press(store)
  expect(shown().name).toBe('ItemDetail')
})
