/*
 * Checks that both tabs have their data from the start, so that changing between them costs no
 * request, and that a failed article request can be retried from its tab.
 */
import {screen} from '@testing-library/react-native'
import {press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

const ARTICLES = '*/article/page'
const settings = {goodsIds: '10101', articleIdsStr: '101,102', articleList: [{}, {}]}

test('changing between goods and articles sends no new request', async () => {
  const {sent} = await openWidget('goods-article-list', settings)
  // The page size of 2 comes from the two empty objects in `articleList`, not from the ids.
  expect(sent(ARTICLES)[0].query).toMatchObject({id: '101,102', pageNo: '1', pageSize: '2', status: 'PUBLISHED'})
  const asked = sent().length
  await press('文章中心')
  expect(screen.queryByText(/布洛芬缓释/)).toBeNull()
  expect(screen.getAllByRole('link')).toHaveLength(2)
  await press('推荐商品')
  expect(screen.getByText(/布洛芬缓释/)).toBeTruthy()
  // The total from before the first press must still hold after going to the articles and back.
  expect(sent()).toHaveLength(asked)
})

test('articles that failed can be retried, and a press opens one', async () => {
  const {shown} = await openWidget(
    'goods-article-list',
    {...settings, articleIdsStr: '102'},
    {
      // Only the first article request fails, so the retry gets an answer.
      before: (sandbox) => sandbox.trouble(ARTICLES, {does: 'offline', times: 1}),
    },
  )
  await press('文章中心')
  await press('重试')
  await press(screen.getByRole('link'))
  expect(shown()).toMatchObject({name: 'ArticleProduct', params: {articleId: 102, buttons: false}})
})
