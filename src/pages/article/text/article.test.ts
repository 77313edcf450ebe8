/*
 * Opens the article page in a test app and checks what it shows, what it requests and where it
 * leads. The text is drawn by HtmlView, so the tests read that component's props and call its
 * onLink instead of searching the screen. Other checks compare the stack of pages and the requests
 * that were sent.
 */
import {screen} from '@testing-library/react-native'
import {HtmlView} from '@/platform/html-view'
import {change, leaveAndReturn, mobiles, openPage, pass, press} from '@/testing/open-page'

/**
 * A function, so that each call reads the props of the latest render. It throws unless exactly one
 * HtmlView is on the screen.
 */
const view = () => screen.UNSAFE_getByType(HtmlView).props
const text = () => view().html

test('an article has its title and date above its text, or only the title that the app gives it', async () => {
  await openPage('Article', {articleId: 1})
  expect(screen.getByText('文章详情')).toBeOnTheScreen()
  expect(screen.getByText('隐私政策')).toBeOnTheScreen()
  expect(screen.getByText(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/)).toBeOnTheScreen()
  expect(text()).toContain('我们收集的信息')

  // A title from the app replaces both the header's usual title and the article's own.
  await openPage('Article', {articleId: 1, title: {text: '隐私'}})
  expect(screen.getByText('隐私')).toBeOnTheScreen()
  expect(screen.queryByText(/隐私政策|文章详情/)).toBeNull()
})

test('agreeing to delete the account leads back to the page that deletes it', async () => {
  const {shown} = await openPage(
    'Article',
    {articleId: 6, buttons: ['destroyAccountBtn']},
    {as: mobiles.shopper, over: [['DestroyAccount', {SelectedId: 3}]]},
  )
  await press('同意')
  // The SelectedId that the page below was opened with has to survive next to the added `confirm`.
  expect(shown()).toMatchObject({name: 'DestroyAccount', params: {SelectedId: 3, confirm: {isAgreed: true}}})
})

test('a link can’t add the button that agrees to delete the account, nor a title of its own', async () => {
  // Both values are plain strings where the page expects a list and an object, as a link would
  // bring them. `as never` gets them past the type check.
  const link = {articleId: 1, buttons: 'destroyAccountBtn', title: '退款请致电 400-000-0000'} as never
  await openPage('Article', link, {as: mobiles.shopper})
  expect(screen.queryByText('同意')).toBeNull()
  expect(screen.getByText('文章详情')).toBeOnTheScreen()
})

test('a user’s article doesn’t open as one of the mall’s, and there is a way on without a header', async () => {
  // The header is hidden, so the button of the empty page is the way on that this test needs.
  const {stack} = await openPage('Article', {articleId: 70001, hiddenHeader: true})
  expect(screen.getByText('暂无文章')).toBeOnTheScreen()
  await press('去购物')
  expect(stack()).toEqual(['Main'])
})

test('an article that failed to load can be loaded again, and nothing is loaded without an id', async () => {
  const {sent} = await openPage(
    'Article',
    {articleId: 1},
    {before: ({trouble}) => trouble('*/article/query', {does: 'fail', times: 1})},
  )
  await press('重试')
  expect(text()).toContain('我们收集的信息')
  // The first request failed and the retry sent the second.
  expect(sent('*/article/query')).toHaveLength(2)

  // Without an id, getArticle answers null before it makes a request.
  const without = await openPage('Article', {})
  expect(screen.getByText('暂无文章')).toBeOnTheScreen()
  expect(without.sent('*/article/query')).toEqual([])
})

test('the videos of an article stop while another page covers it', async () => {
  await openPage('Article', {articleId: 1})
  await leaveAndReturn(async () => {
    await pass(0)
    // Checked while the other page is on top. The check after the return shows that the prop also
    // goes back.
    expect(view().isCovered).toBe(true)
  })
  expect(view().isCovered).toBe(false)
})

test.each([
  {link: '/items/301/30101', opens: 'ItemDetail'},
  {link: 'https://other.example/a', opens: 'WebPage'},
  {link: 'navigateto://gateway?token=19900005678', opens: undefined},
  {link: 'navigateto://cashier?tradeId=1', opens: undefined},
])('a link to $link, pressed twice, opens $opens once', async ({link, opens}) => {
  const {stack} = await openPage('Article', {articleId: 1})
  // Taken once, so that both presses call the same function before the page can render again, as
  // in a fast double tap.
  const {onLink} = view()
  await change(() => [onLink(link), onLink(link)])
  // Where `opens` is undefined, the link has to leave the stack as it was.
  expect(stack()).toEqual(['Main', 'Article', ...(opens ? [opens] : [])])
})
