/*
 * Tests the letters as a user meets them: a press opens an article and marks the letter as read,
 * and the tabs switch the query. Each test opens the page anew, presses visible texts, and then
 * checks the requests sent or what is on the screen. Two of them set up their own data before the
 * page opens.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, press, scrollToEnd} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const READ = '*/station-letter/read/*'
const PAGE = '*/station-letter/page'
const as = mobiles.shopper

test('the letter about a comment opens the comments, and is then marked as read', async () => {
  const {sent} = await openPage('NoticeCenter', {}, {as, also: ['ArticleComment']})
  // Answers the same letter twice, so that the count of read requests below can reveal a needless
  // second one.
  for (let times = 0; times < 2; times++) {
    await press(screen.getAllByText('评论：标签这个办法好，今晚就照着做。')[0]!)
    await press('说点什么吧……')
    await fill('说点什么吧… …', '谢谢大家')
    await press('发送')
    await change(() => NavigationService.goBack())
  }
  expect(sent('*/comment/create')[0]?.body).toMatchObject({targetId: '70001', targetOwner: {id: 90001}})
  expect(sent(READ)).toHaveLength(1)
  expect(screen.queryByTestId('unread')).toBeNull()
})

test('a letter doesn’t show the phone number of whoever has written the comment', async () => {
  // Gives the commenter a phone number as a name, which is the case that needs the mask.
  const before: Options['before'] = ({setData}) => setData({readers: {80001: {name: '19912345678'}}})
  await openPage('NoticeCenter', {}, {as, before})
  expect(screen.getAllByText('199****5678')[0]).toBeVisible()
})

test('the letter about a like opens the article', async () => {
  const {shown} = await openPage('NoticeCenter', {}, {as})
  await press('喜欢')
  await press('《我家的小药箱》收到了新的点赞。')
  expect(shown()).toMatchObject({name: 'ArticleProduct', params: {articleId: '70001'}})
})

test('each tab loads its own letters, and a failed tab doesn’t show those of the last', async () => {
  const {sandbox, sent} = await openPage('NoticeCenter', {}, {as})
  // Loads page 2 of the comments, so that the requests below prove that another tab starts at page
  // 1 again.
  await scrollToEnd()
  // Just one request fails, so the retry further down gets through.
  await sandbox.trouble(PAGE, {does: 'fail', times: 1})
  await press('喜欢')
  expect(screen.queryByText(/^评论：/)).toBeNull()
  await press(/重试/)
  expect(screen.getByText('《我家的小药箱》收到了新的点赞。')).toBeVisible()
  // Two pages of comments, then the failed request for likes and its retry, both for page 1. Query
  // values arrive as strings.
  expect(sent(PAGE).map(({query}) => [query.businessType, query.no])).toEqual([
    ['COMMENT', '1'],
    ['COMMENT', '2'],
    ['LIKE', '1'],
    ['LIKE', '1'],
  ])
})

test('a letter without an article is only marked as read', async () => {
  // The type COMMENT puts the letter under the tab that is open at first, so the test needn't
  // switch tabs.
  const letter = {id: 1, typeId: 3, at: 0, isRead: false, title: '审核结果', text: '', businessType: 'COMMENT'}
  const {sent, shown} = await openPage(
    'NoticeCenter',
    {},
    {as, before: ({setData}) => setData({users: {90001: {letters: [letter]}}})},
  )
  await press('审核结果')
  expect(shown().name).toBe('NoticeCenter')
  expect(sent(READ)).toHaveLength(1)
})
