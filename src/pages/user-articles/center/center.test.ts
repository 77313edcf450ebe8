/*
 * Opens the page of a user's own articles on sample data and uses it through presses on visible
 * texts and labels. The tests compare what the screen shows with the requests that were sent and
 * the page that is open. Troubles and changed sample data are set up per test.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

const as = mobiles.shopper

test('a like counts once, for the article and for its author', async () => {
  const {sent, shown} = await openPage('UgcCenter', {}, {as})
  expect(screen.getByText('已拦截')).toBeVisible()
  const like = screen.getByLabelText('喜欢 11')
  await press(like)
  // This press falls into the wait after the first one, so it must neither send a second like nor
  // take the first one back.
  await press(like)
  expect(sent('*/up/create')).toHaveLength(1)
  expect(sent('*/up/cancel')).toHaveLength(0)
  expect(screen.getByText('12')).toBeVisible()
  expect(screen.getByText('你的文章被喜欢了 16 次')).toBeVisible()
  // By now the wait is over, so the next press counts as a new one: the author's total goes from
  // 16 back to 15.
  await pass(500)
  await press(like)
  expect(screen.getByText('你的文章被喜欢了 15 次')).toBeVisible()
  await press('我家的小药箱')
  expect(shown()).toMatchObject({name: 'ArticleProduct', params: {articleId: 70001}})
})

test('only letters about articles are counted as unread', async () => {
  // All 27 letters are unread, but only those with the ids 0 to 6 are about an article, so the
  // badge must show 7.
  const letters = Array.from({length: 27}, (_, id) => {
    const letter = {id, at: 0, isRead: false, title: '', text: ''}
    return id < 7 ? {...letter, typeId: 3, businessType: 'COMMENT', articleId: 70001} : {...letter, typeId: 1}
  })
  await openPage('UgcCenter', {}, {as, before: ({setData}) => setData({users: {90001: {letters}}})})
  expect(screen.getByText('7')).toBeVisible()
})

test('a failed tab doesn’t show the rows of the last one, and every tab offers to write', async () => {
  const {sandbox, shown} = await openPage('UgcCenter', {}, {as})
  expect(screen.getByText('我家的小药箱')).toBeVisible()
  expect(screen.getByText('我要发布')).toBeVisible()
  // Only one request fails, so the press on the retry button gets an answer.
  await sandbox.trouble('*/page-personal-article', {does: 'fail', times: 1})
  await press('草稿箱(0)')
  expect(screen.queryByText('我家的小药箱')).toBeNull()
  await press('重试')
  await press('我要发布')
  expect(shown().name).toBe('PostArticle')
})

test('after saving a draft, the tab of drafts is open, and "back" leads to the page before', async () => {
  const draft = {id: 1, authorId: 90001, title: '', content: '', createdAt: 0, status: 'EDITING' as const}
  const {shown} = await openPage(
    'UgcCenter',
    {tab: 'drafts', source: 'postArticle'},
    {
      as,
      over: ['Orders'],
      before: ({setData}) => setData({articles: [draft]}),
    },
  )
  expect(screen.getByRole('tab', {name: '草稿箱(1)'})).toBeSelected()
  expect(screen.getByText('无文本内容')).toBeVisible()
  await press('返回')
  expect(shown().name).toBe('Orders')
})
