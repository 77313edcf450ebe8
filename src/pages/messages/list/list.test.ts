/*
 * Checks where a press on a letter leads, when the letter counts as read, and that loaded pages
 * outlast a stay in another app. `open` gives the shopper a single unread letter and opens the
 * list of its type. The last test brings its own letters, because it needs more than one page.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press, scrollToEnd, visitOtherApp} from '@/testing/open-page'

/**
 * The last star stands for the letter's id, which a test below takes from the end of the path.
 */
const READ = '*/station-letter/read/*'
const TITLE = '青禾赞了您的文章'

/**
 * The fields that lead somewhere are spread in last. With `{}` the letter has no target at all.
 */
const open = (leadsTo: {businessType?: string; articleId?: number; targetUrl?: string}) => {
  const letter = {
    id: 7,
    typeId: 3,
    at: Date.UTC(2026, 5, 14),
    isRead: false,
    title: TITLE,
    text: '收到了新的点赞',
    ...leadsTo,
  }
  return openPage(
    'MessageList',
    {id: 3},
    {
      as: mobiles.shopper,
      before: ({setData}) => setData({users: {90001: {letters: [letter]}}}),
    },
  )
}

// The first case has both an article and a link, and the article wins over '/about'. Only the
// listed parameters are compared, and the ids arrive as text.
test.each([
  {
    leadsTo: {businessType: 'LIKE', articleId: 70001, targetUrl: '/about'},
    page: 'ArticleProduct',
    params: {articleId: '70001'},
  },
  {leadsTo: {businessType: 'COMMENT', articleId: 70001}, page: 'ArticleComment', params: {articleId: '70001'}},
  {leadsTo: {businessType: 'SALE', targetUrl: '/items/301/10501'}, page: 'ItemDetail', params: {shopId: '301'}},
  {leadsTo: {targetUrl: 'https://news.example/1'}, page: 'Activity', params: {}},
])('a press on a letter opens $page', async ({leadsTo, page, params}) => {
  const {shown} = await open(leadsTo)
  await press(TITLE)
  expect(shown()).toMatchObject({name: page, params})
})

test('a letter shows as read only after the backend has saved it, and is sent once', async () => {
  const {sandbox, sent} = await open({targetUrl: '/about'})
  const openAndReturn = async () => {
    await press(TITLE)
    await change(() => NavigationService.goBack())
  }
  // Fails the first attempt alone. The dot must stay after it, and disappear after the second.
  await sandbox.trouble(READ, {does: 'fail', times: 1})
  await openAndReturn()
  expect(screen.getByTestId('unread')).toBeTruthy()

  await openAndReturn()
  expect(screen.queryByTestId('unread')).toBeNull()
  await openAndReturn()
  // Three presses make two requests: the failed one is repeated, and the saved one isn't.
  expect(sent(READ).map(({path}) => path.split('/').at(-1))).toEqual(['7', '7'])
})

test('a letter that leads nowhere stays unread', async () => {
  const {sent, shown} = await open({})
  await press(TITLE)
  expect(shown().name).toBe('MessageList')
  expect(sent(READ)).toEqual([])
})

test('all letters that had loaded are still there after a while in another app', async () => {
  // With 25 letters and pages of ten, one scroll to the end loads 20 and leaves five.
  const letters = Array.from({length: 25}, (_, id) => ({id, typeId: 3, at: id, isRead: true, title: TITLE, text: ''}))
  await openPage(
    'MessageList',
    {id: 3},
    {as: mobiles.shopper, before: ({setData}) => setData({users: {90001: {letters}}})},
  )
  await scrollToEnd()
  // After an hour away, the list must still hold both pages and not have gone back to the first
  // ten letters.
  await visitOtherApp(60 * 60_000)
  expect(screen.getAllByText(TITLE)).toHaveLength(20)
})
