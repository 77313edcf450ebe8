/*
 * Tests writing, answering and deleting comments on the page with an article's comments. The tests
 * go through the bar, the sheet and the keyboard, and then compare the visible comments with the
 * bodies of the sent requests. Several of them let a request fail or lose its answer, because a
 * text must neither vanish nor be sent twice. Helpers open the page as a signed-in user, except
 * where a guest is tested.
 */
import {fireEvent, screen, userEvent} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, scrollToEnd, settle} from '@/testing/open-page'

const REPLY = '*/comment/reply'
const CREATE = '*/comment/create'
const DELETE = '*/comment/delete'
/**
 * The text of the bar and the placeholder of the field differ by one space, so a query for one
 * doesn't find the other.
 */
const BAR = '说点什么吧……'
const FIELD = '说点什么吧… …'

const open = () => openPage('ArticleComment', {articleId: '70001', ownerId: '90001'}, {as: mobiles.shopper})
/** The sample data contain the same comment several times. */
const first = (text: string) => screen.getAllByText(text)[0]!
const close = () => press('收起弹层')
const send = () => press(screen.getByRole('button', {name: '发送'}))
/**
 * Submits from the field itself, without the button, so both ways of sending are covered.
 */
const sendWithKeyboard = async (field: string | RegExp) => {
  fireEvent(screen.getByPlaceholderText(field), 'submitEditing')
  await settle()
}

test('the text of a reply survives closing the sheet and a failure, and is sent once', async () => {
  const {sandbox, sent} = await open()
  await press(first('标签这个办法好，今晚就照着做。'))
  await fill('回复：林间小鹿', '写<b>日期</b>也有用')
  await close()
  // Only the first attempt fails. The second one succeeds with the kept text, and the third press
  // finds nothing left to send, which makes two requests in all.
  await sandbox.trouble(REPLY, {does: 'fail', times: 1})
  await send()
  expect(screen.queryByText('刚刚')).toBeNull()
  await send()
  expect(screen.getByText('回复 林间小鹿: 写<b>日期</b>也有用')).toBeVisible()
  expect(screen.getByText('评论(32)')).toBeVisible()
  await send()
  expect(sent(REPLY)).toHaveLength(2)
  expect(sent(REPLY)[1]!.body).toMatchObject({
    content: '写<b>日期</b>也有用',
    parentId: 71001,
    topId: 71001,
    targetId: '70001',
    targetType: 'UGC_ARTICLE',
  })
})

test('a text begun as a reply says whom it would answer now, also after its sheet was closed', async () => {
  const {sent} = await open()
  await press(first('回复 小满: 谢谢，我回去看看。'))
  await sendWithKeyboard('回复：橘子汽水')
  await fill('回复：橘子汽水', '谢谢大家')
  await close()
  // The text stays while its target changes to the comment pressed last, and the bar must name
  // that target too once the sheet is closed.
  await press(first('孩子的药要单独放一格，别混在一起。'))
  expect(screen.getByText('回复：小满')).toBeVisible()
  await close()
  expect(screen.getByText('回复：小满')).toBeVisible()
  await press('谢谢大家')
  // Emptying the text also ends the reply. The same words, written again from the bar, therefore
  // go out as a comment on the article, and no reply is sent.
  await fill('回复：小满', '')
  await close()
  await press(BAR)
  await fill(FIELD, '谢谢大家')
  await sendWithKeyboard(FIELD)
  expect(screen.getByText('谢谢大家')).toBeVisible()
  expect(screen.getByText(BAR)).toBeVisible()
  expect(sent(REPLY)).toEqual([])
  expect(sent(CREATE).map(({body}) => body)).toMatchObject([
    {content: '谢谢大家', targetId: '70001', targetType: 'UGC_ARTICLE', targetOwner: {id: '90001'}},
  ])
})

test('a comment whose answer was lost shows, and isn’t sent twice', async () => {
  const {sandbox, sent} = await open()
  // The comment is stored, but the app isn't told so. It has to find that out itself, clear the
  // draft and show the comment.
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  await press(BAR)
  await fill(FIELD, '谢谢大家 ')
  await sendWithKeyboard(FIELD)
  expect(screen.getByText('谢谢大家')).toBeVisible()
  expect(screen.getByText(BAR)).toBeVisible()

  const reply = '回复 林间小鹿: 学到了'
  await press(first('标签这个办法好，今晚就照着做。'))
  await fill('回复：林间小鹿', '学到了')
  await sandbox.trouble(REPLY, {does: 'lose-answer', times: 1})
  // One request for the comments fails as well. The reply must still show up, and the press on the
  // send button after it must not add a second copy.
  await sandbox.trouble('*/page-comment-with-children', {does: 'offline', times: 1})
  await sendWithKeyboard('回复：林间小鹿')
  expect(screen.getByText(reply)).toBeVisible()
  await send()
  expect(screen.getAllByText(reply)).toHaveLength(1)
  expect([sent(CREATE), sent(REPLY)]).toMatchObject([{length: 1}, {length: 1}])
})

test('another comment goes beside one whose answer was lost, and is sent once', async () => {
  const {sandbox, sent} = await open()
  await press(BAR)
  await fill(FIELD, '谢谢大家')
  // Without `times` the trouble lasts until `endTrouble`, so the app can't learn that the first
  // comment has arrived and its text stays in the bar.
  await sandbox.trouble(CREATE, {does: 'lose-answer'})
  await sandbox.trouble('*/page-comment-with-children', {does: 'offline'})
  await sendWithKeyboard(FIELD)
  await sandbox.endTrouble()
  await press('谢谢大家')
  await fill(FIELD, '谢谢小鹿')
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  await sendWithKeyboard(FIELD)
  expect(screen.getByText('谢谢小鹿')).toBeVisible()
  expect(screen.getByText(BAR)).toBeVisible()
  // The changed text counts as a comment of its own, so it is sent although the fate of the first
  // one was unknown.
  expect(sent(CREATE).map(({body}) => body)).toMatchObject([{content: '谢谢大家'}, {content: '谢谢小鹿'}])
})

test('a guest’s comment is kept while they sign in', async () => {
  const {shown} = await openPage('ArticleComment', {articleId: '70001', ownerId: '90001'})
  await press(BAR)
  await fill(FIELD, '谢谢大家')
  await pass(1000) // Nobody writes a comment within a second.
  await sendWithKeyboard(FIELD)
  expect(shown().name).toBe('Login')
  await change(() => NavigationService.goBack())
  expect(screen.getByText('谢谢大家')).toBeVisible()
})

test('whoever answers a comment far down keeps their place', async () => {
  const all = () => screen.getAllByText('标签这个办法好，今晚就照着做。')
  await open()
  const {length} = all()
  await scrollToEnd()
  expect(all().length).toBeGreaterThan(length)
  // The last copy was only loaded by scrolling. If the list went back to its first page after
  // sending, the reply below it would be gone from the screen.
  await press(all().at(-1)!)
  await fill(/^回复：/, '学到了')
  await sendWithKeyboard(/^回复：/)
  expect(screen.getByText(/^回复 .*: 学到了$/)).toBeVisible()
})

test('an answer to a reply stays in the thread of the comment on the article', async () => {
  const {sent} = await open()
  await press('回复 橘子汽水: 不客气！')
  await fill('回复：小满', '学到了')
  await sendWithKeyboard('回复：小满')
  // `parentId` is the reply being answered, `topId` the comment at the head of the thread. They
  // are equal only when the comment itself is answered, as in the first test.
  expect(sent(REPLY)[0]!.body).toMatchObject({parentId: 7_100_202, topId: 71002})
})

test('users can delete only their own comments, and the replies below stay', async () => {
  const {sent} = await open()
  const hold = async (text: string) => {
    await userEvent.longPress(first(text))
    await settle()
  }
  await hold('标签这个办法好，今晚就照着做。')
  // Someone else's comment offers no deletion, and a long press must not count as a press that
  // begins a reply either.
  expect(screen.queryByText('删除')).toBeNull()
  expect(screen.queryByPlaceholderText(/^回复：/)).toBeNull()

  // The sample data may already hold deleted comments, so only the difference is checked.
  const deleted = screen.getAllByText('该评论已被删除').length
  await hold('孩子的药要单独放一格，别混在一起。')
  await press('删除')
  await press('取消')
  expect(sent(DELETE)).toEqual([])
  await hold('孩子的药要单独放一格，别混在一起。')
  await press('删除')
  // The first press chooses the deletion, the second one confirms it.
  await press('删除')
  expect(screen.getAllByText('该评论已被删除')).toHaveLength(deleted + 1)
  // A deleted comment keeps its place and still counts: the title stays at 31, the number that one
  // reply raises to 32 in the first test.
  expect(screen.getByText('评论(31)')).toBeVisible()
})

test('a press on a comment’s picture opens it, and doesn’t begin a reply', async () => {
  await open()
  await press('查看图片')
  expect(screen.getByTestId('image-view-content')).toBeTruthy()
  expect(screen.queryByPlaceholderText('回复：晚风')).toBeNull()
})
