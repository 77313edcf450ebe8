/*
 * Drives the thread page through three cases: an answer to the comment at the top, a deletion that
 * must also reach the list of all comments, and an entry by link while another comment is staged.
 * The bodies of the sent replies show which comment was answered.
 */
import {screen, userEvent} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {fill, mobiles, openPage, press, pressBack, scrollToEnd, settle} from '@/testing/open-page'

const REPLY = '*/comment/reply'
const QUESTION = '请问开封后的眼药水能放多久？'

test('the comment stands above its replies, and can be answered', async () => {
  const {sent, shown} = await openPage(
    'ArticleComment',
    {articleId: '70001'},
    {as: mobiles.shopper, also: ['UGCCommentDetail']},
  )
  await press('查看更多回复')
  // `toEqual` tells numbers from strings: the list was opened with '70001', but passes on the
  // number 70001.
  expect(shown().params).toEqual({commentId: 71002, articleId: 70001})
  expect(screen.getByText(QUESTION)).toBeVisible()
  await scrollToEnd()
  expect(screen.getByText('没有更多啦！')).toBeVisible()

  await press('回复：阿禾')
  await fill('回复：阿禾', '四周')
  await press(screen.getByRole('button', {name: '发送'}))
  expect(sent(REPLY)[0]!.body).toMatchObject({parentId: 71002, topId: 71002, targetId: 70001})
  expect(screen.getByText('回复 阿禾: 四周')).toBeVisible()
})

test('a reply that was deleted here is gone from the list of all comments, too', async () => {
  await openPage('ArticleComment', {articleId: '70001'}, {as: mobiles.shopper, also: ['UGCCommentDetail']})
  // A deleted comment leaves this text in its place, so the test counts the texts before and
  // after. `getAllByText` throws if there are none, so the article needs a deleted comment from
  // the start.
  const deleted = () => screen.getAllByText('该评论已被删除').length
  const before = deleted()
  await press('查看更多回复')
  await userEvent.longPress(screen.getAllByText('回复 阿禾: 多数是四周，看说明书更稳妥。')[0]!)
  await settle()
  await press('删除')
  await press('删除')
  await pressBack()
  expect(deleted()).toBe(before + 1)
})

test('after a link, an answer goes to the link’s comment, not to the one that was open before', async () => {
  const {sent} = await openPage(
    'UGCCommentDetail',
    {commentId: '71005', articleId: '70001'},
    {
      as: mobiles.shopper,
      // Stages comment 71002 although the link names 71005. The ids differ, so the page has no
      // head and the question stays hidden.
      before: () => refresh('ugcStagedComment', {id: 71002, parentId: -1, targetId: 70001, content: QUESTION}),
    },
  )
  expect(screen.queryByText(QUESTION)).toBeNull()
  await press('说点什么吧……')
  await fill('说点什么吧… …', '好')
  await press(screen.getByRole('button', {name: '发送'}))
  // The page hands on `commentId` as the link's string for `topId`, but turns it into a number for
  // the comment that is answered.
  expect(sent(REPLY)[0]!.body).toMatchObject({parentId: 71005, topId: '71005'})
})
