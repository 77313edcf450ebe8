/*
 * Tests the article center with a sandbox in place of the server: loading by pages, retries,
 * settings, and what shows without categories.
 */
import {screen} from '@testing-library/react-native'
import {press, scrollToEnd} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

const PAGE = '*/article/page'
/**
 * Stands in for the number of rows, as each row shows one date. It finds none when dates are
 * turned off.
 */
const dates = () => screen.queryAllByText(/^\d{4}-\d\d-\d\d$/)

// The 24 articles come as 10, 10 and 4. Page 2 is asked for twice because its first request fails,
// and the last scroll asks for nothing, since page 3 was the end.
test('articles come ten at a time, and a page that failed can be retried', async () => {
  const {sandbox, sent} = await openWidget('article-center', {ids: [1, 2, 3]})
  expect(dates()).toHaveLength(10)
  await sandbox.trouble(PAGE, {does: 'fail', times: 1})
  await scrollToEnd()
  expect(screen.getByText('重试')).toBeOnTheScreen()
  for (let times = 0; times < 3; times++) await scrollToEnd()
  expect(sent(PAGE).map(({query}) => query.pageNo)).toEqual(['1', '2', '2', '3'])
  expect(dates()).toHaveLength(24)
  expect(screen.getByText('没有更多啦')).toBeOnTheScreen()
})

// A margin of 12.5 is cut to 12, not rounded up.
test('a row opens its article, and follows the settings', async () => {
  const {shown} = await openWidget('article-center', {ids: [2], isShowContentTime: '0', blockMargin: '12.5px'})
  const row = screen.getByRole('button', {name: '血压正常了，降压药可以停吗'})
  expect(row).toHaveStyle({marginBottom: 12})
  expect(dates()).toEqual([])
  await press(row)
  expect(shown()).toMatchObject({name: 'ArticleProduct', params: {articleId: 114, buttons: false}})
})

// The picture's address has no "http" in it, so the header falls back to its text.
test('without categories no article is requested, and a button leads to the search', async () => {
  const {sent, shown} = await openWidget('article-center', {titlePicUrl: {src: 'title.png'}})
  expect(sent(PAGE)).toEqual([])
  expect(screen.getByText('文章中心')).toBeOnTheScreen()
  await press('随便逛逛')
  expect(shown().name).toBe('Search')
})

// The ids may also be a single string instead of a list.
test('a first page that failed can be retried', async () => {
  await openWidget('article-center', {ids: '2'}, {before: (sandbox) => sandbox.trouble(PAGE, {does: 'fail', times: 1})})
  await press('重试')
  expect(dates()).toHaveLength(5)
})
