/*
 * These tests open the article page against a simulated backend and check the screen, the requests
 * and the navigation. They use trouble to replace, delay or fail an answer, sent to read the
 * requests, and shown or stack to see where the user ends up. Time is moved on with pass where a
 * menu, a slow answer or the pause after a like needs it.
 */
import {act, screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

/**
 * Views and likes share these routes: create records one, cancel takes it back, and opType tells
 * them apart.
 */
const UP = '/api/item/content/up'
const asShopper = {as: mobiles.shopper}

test('purchases from a shared article are credited to the person who shared it', async () => {
  const {sent, shown} = await openPage('ArticleProduct', {articleId: 70004, uid: 7, did: 3}, asShopper)
  // The uid is the person who shared the article, and sharedUid is the signed-in reader.
  expect(sent('*/article/query')[0]?.query).toMatchObject({id: '70004', uid: '7', sharedUid: '90001'})
  // An array must match in length too, so a view that is counted twice would fail here.
  expect(sent(`${UP}/create`).map(({body}) => body)).toMatchObject([
    {targetId: 70004, targetOwner: {id: 90002}, targetType: 'UGC_ARTICLE', opType: 'LOOK'},
  ])
  await press(/布洛芬缓释胶囊/)
  // The sharer's ids go on to the product page under other names: uid as duid, and did as dId.
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopItemId: 10101, duid: 7, dId: 3}})
})

test.each([
  {articleType: 'UGC', by: 'a user', isShown: false},
  {articleType: 'NORMAL', by: 'the mall', isShown: true},
])('other sites’ pages show in articles by the mall, but not by users: $by', async ({articleType, isShown}) => {
  const article = {id: 1, articleType, content: '<iframe src="https://other.example"></iframe>'}
  await openPage(
    'ArticleProduct',
    {articleId: 1},
    {before: ({trouble}) => trouble('*/article/query', {does: 'answer', data: {article}})},
  )
  // The screen's text queries can't look into a web view, so the test reads the HTML that was
  // handed to it.
  const page = screen.UNSAFE_getByType('WebView' as never).props.source.html
  expect(page.includes('<iframe')).toBe(isShown)
})

// In the user name the fourth to seventh digits are hidden. The nickname takes precedence over it,
// and its eight digits stay readable.
test.each([
  {why: 'a user name that is a phone number is masked', createdBy: {username: '19912345678'}, name: '199****5678'},
  {why: 'a nickname is shown as it is', createdBy: {nickname: '20240101', username: '19912345678'}, name: '20240101'},
])('$why', async ({createdBy, name}) => {
  const article = {id: 1, articleType: 'UGC', createdBy: {id: 2, ...createdBy}}
  await openPage(
    'ArticleProduct',
    {articleId: 1},
    {before: ({trouble}) => trouble('*/article/query', {does: 'answer', data: {article}})},
  )
  expect(screen.getByText(name)).toBeOnTheScreen()
})

test('a press likes the article or takes the like back, and a double tap counts once', async () => {
  const {sent} = await openPage('ArticleProduct', {articleId: 70004}, asShopper)
  // The article starts out liked, with 9 likes. This press takes the like back and leaves 8, and
  // the next one falls into the pause that follows, so only one request is sent.
  await press('喜欢(9)')
  await press('喜欢(8)')
  expect(sent(`${UP}/cancel`).map(({body}) => body)).toMatchObject([{targetId: [70004], opType: 'LIKE'}])
  // Lets the pause run out, so that the next press counts and likes the article again.
  await pass(500)
  await press('喜欢(8)')
  expect(screen.getByText('喜欢(9)')).toBeOnTheScreen()
})

test('the article leads to its comments', async () => {
  const {shown} = await openPage('ArticleProduct', {articleId: 70001}, asShopper)
  await press('评论(31)')
  expect(shown()).toMatchObject({name: 'ArticleComment', params: {articleId: 70001, ownerId: 90001}})
})

test('a link to another article shows nothing of the last one', async () => {
  const {sandbox} = await openPage('ArticleProduct', {articleId: 70004}, asShopper)
  // The second article takes 5 seconds to answer, which leaves time to check that the first
  // author's name is already gone.
  await sandbox.trouble('*/article/query', {does: 'slow', ms: 5000})
  await act(async () => NavigationService.navigate('ArticleProduct', {articleId: 70001}))
  expect(screen.queryByText('青禾')).toBeNull()
  await pass(5000)
  expect(screen.getByText('小满')).toBeOnTheScreen()
})

test('a like that fails changes nothing', async () => {
  await openPage(
    'ArticleProduct',
    {articleId: 70005},
    {
      ...asShopper,
      // Opening the page records its view through the same route, so that request fails as well
      // and the article must show all the same.
      before: ({trouble}) => trouble(`${UP}/create`, {does: 'fail'}),
    },
  )
  await press('喜欢(6)')
  expect(screen.getByText('喜欢(6)')).toBeOnTheScreen()
})

test('a guest can read without a login, and needs one only to like', async () => {
  const {sandbox, sent, shown} = await openPage('ArticleProduct', {articleId: 70001})
  expect(shown().name).toBe('ArticleProduct')
  // The menu is for the author, and nobody is signed in yet.
  expect(screen.queryByLabelText('更多')).toBeNull()
  // Reading as a guest records no view.
  expect(sent(`${UP}/create`)).toEqual([])
  await press('喜欢(11)')
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  // The press has been waiting for the login and now goes on, so 11 likes become 12 without a
  // second press.
  await change(finishLogin)
  expect(screen.getByRole('button', {name: '喜欢(12)'})).toBeOnTheScreen()
})

test('the author can delete the article after a confirmation, and a failure keeps the page open', async () => {
  const {sandbox, stack} = await openPage('ArticleProduct', {articleId: 70001}, asShopper)
  // The first 删除 is the entry in the menu, the second the button that confirms. The waits separate
  // the two layers.
  const remove = async () => {
    await press('更多')
    await pass(500)
    await press('删除')
    await pass(500)
    await press('删除')
  }
  // Only the first request fails, so the same steps succeed when they are repeated.
  await sandbox.trouble('*/article/delete', {does: 'fail', times: 1})
  await remove()
  expect(stack()).toContain('ArticleProduct')
  await pass(500)
  await remove()
  expect(stack()).toEqual(['Main'])
})

test('the author can edit the article', async () => {
  const {shown} = await openPage('ArticleProduct', {articleId: 70001}, asShopper)
  await press('更多')
  await pass(500)
  await press('编辑')
  expect(shown()).toMatchObject({name: 'PostArticle', params: {id: 70001}})
})

test('an article that the mall has withdrawn can’t be liked or shared', async () => {
  await openPage('ArticleProduct', {articleId: 70003}, asShopper)
  expect(screen.getByText('小满')).toBeOnTheScreen()
  // The pattern leaves out the count, so it would find the like button whatever its number.
  expect(screen.queryByText(/喜欢/)).toBeNull()
  expect(screen.queryByLabelText('分享')).toBeNull()
})

test.each([
  {articleId: 79999, asked: 1},
  {articleId: undefined, asked: 0}, // Some letters name no article.
])('the missing article $articleId shows a message, and counts no view', async ({articleId, asked}) => {
  // An unknown id is asked for once, whereas without an id no request is sent at all.
  const {sent} = await openPage('ArticleProduct', {articleId}, asShopper)
  expect(screen.getByText('该内容已被删除')).toBeOnTheScreen()
  expect(sent('*/article/query')).toHaveLength(asked)
  expect(sent(`${UP}/create`)).toEqual([])
})
