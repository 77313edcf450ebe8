/*
 * Covers the article pages: how many tabs fit, loading by category and page, answers without
 * paging, the search, and trying again after a failure. Apart from the first table, the tests open
 * the page on the sandbox and count or read the requests that it sends.
 */
import {screen} from '@testing-library/react-native'
import {range} from 'es-toolkit/math/range'
import {change, openPage, press, scrollToEnd} from '@/testing/open-page'
import {NavigationService} from '@/services/navigation'
import {countTabs} from './count-tabs'

const PAGE = '/api/item/content/article/page'
const FIRST = '发烧了，布洛芬和对乙酰氨基酚怎么选'

// The width matters as soon as there are more than a few: five categories get three tabs on 375
// points, but all five on 430.
test.each([
  {categories: 4, width: 375, tabs: 4},
  {categories: 5, width: 375, tabs: 3},
  {categories: 5, width: 430, tabs: 5},
  {categories: 0, width: 375, tabs: 0},
])('$categories categories on $width points: $tabs tabs', ({categories, width, tabs}) =>
  expect(countTabs(categories, width)).toBe(tabs),
)

test('articles of the chosen category load page by page, and a category without a second level has none', async () => {
  const {sent, shown} = await openPage('ArticleCenter', {})
  expect(screen.getByText(FIRST)).toBeOnTheScreen()
  await scrollToEnd()
  expect(screen.getByText('没有更多了...')).toBeOnTheScreen()
  await press('儿童用药')
  expect(screen.queryByText(FIRST)).toBeNull()
  await press('慢病护理')
  // Scrolling to the end asked for page 2 of the first category. Each later choice starts at page
  // 1 again.
  expect(sent(PAGE).map(({query}) => [query.categoryId, query.pageNo])).toEqual([
    ['1', '1'],
    ['1', '2'],
    ['4', '1'],
    ['2', '1'],
  ])

  await press('门店活动')
  expect(screen.getByText('暂无数据')).toBeOnTheScreen()
  expect(screen.queryByText('日常监测')).toBeNull()
  // Still four requests: without a second level there is no category to ask for.
  expect(sent(PAGE)).toHaveLength(4)

  await press('慢病护理')
  await press('在家测血压，这五个细节决定准不准')
  expect(shown()).toMatchObject({name: 'ArticleProduct', params: {articleId: 101}})
  await change(() => NavigationService.goBack())
  // Coming back from an article loads the chosen category again, from its first page.
  expect(sent(PAGE).at(-1)?.query).toMatchObject({categoryId: '2', pageNo: '1'})
})

test('articles that come as a plain list all show once, and the list ends', async () => {
  const articles = range(12).map((id) => ({id, title: `文章${id}`}))
  const {sent} = await openPage(
    'ArticleCenter',
    {},
    {before: ({trouble}) => trouble(PAGE, {does: 'answer', data: articles})},
  )
  await scrollToEnd()
  expect(screen.getAllByText(/^文章\d/)).toHaveLength(12)
  expect(screen.getByText('没有更多了...')).toBeOnTheScreen()
  // Scrolling to the end must not ask for a second page, since a plain list is complete.
  expect(sent(PAGE)).toHaveLength(1)
})

test('a search shows only what has the word in its title', async () => {
  await openPage('SearchArticles', {keyword: '感冒'})
  expect(screen.getByText('文章搜索结果')).toBeOnTheScreen()
  expect(screen.getByText('感冒药不能混着吃：先看看成分表')).toBeOnTheScreen()
  expect(screen.queryByText(FIRST)).toBeNull()
})

test('categories that failed to load can be loaded again', async () => {
  const {sandbox} = await openPage(
    'ArticleCenter',
    {},
    {
      before: ({trouble}) => trouble('*/article-category/list', {does: 'fail'}),
    },
  )
  // The failure has no limit of times, so it has to end before the retry can succeed.
  await sandbox.endTrouble()
  await press('重试')
  expect(screen.getByText(FIRST)).toBeOnTheScreen()
})
