/** @jest-environment node */
import {mobiles} from '../sample/accounts'
import {visitor} from '../visitor'

const CONTENT = '/api/item/content'
const shot = {url: '/sandbox/pictures/article-cover/leaf.green.svg'}
/**
 * Fields that the drafts share. The picture and the linked item 10701 are looked for again in the
 * published article.
 */
const text = {articleType: 'UGC', images: {files: [shot]}, relationalIds: [10701], relationalType: 'SHOP_ITEM'}

/**
 * The returned `signIn` works on the same `ask`, so a test can change users and still find what
 * the former one has stored.
 */
async function open(mobile = mobiles.shopper) {
  const ask = visitor()
  const signIn = (as: string) => ask('POST /sandbox/sign-in', {mobile: as})
  await signIn(mobile)
  const ownOf = async (status: string) =>
    (await ask(`GET ${CONTENT}/article/page-personal-article?status=${status}`)).data.data
  return {ask, signIn, ownOf}
}

test('only the writer sees a draft, and gets a letter when a reader comments on the published article', async () => {
  const {ask, signIn, ownOf} = await open()
  const draft = {...text, title: '雨天散步', content: '<b>带伞</b>\n<script>alert(1)</script>', status: 'EDITING'}
  // Without a picture even a draft is refused.
  expect(await ask(`POST ${CONTENT}/article/create-UGC`, {...draft, images: {files: []}})).toMatchObject({
    success: false,
  })
  await ask(`POST ${CONTENT}/article/create-UGC`, draft)
  const [{id}] = await ownOf('EDITING')
  const read = async (more = '') => (await ask(`GET ${CONTENT}/article/query?id=${id}${more}`)).data
  // To its writer, the draft comes back as it was typed. Escaped brackets and the picture are
  // expected in the content after it is published.
  expect((await read()).article.content).toBe(draft.content)

  await signIn(mobiles.employee)
  // The id exists, but for another user the query's payload is null rather than a failure, while
  // the update is refused.
  expect(await read()).toBeNull()
  expect(await ask(`POST ${CONTENT}/article/update-UGC`, {...draft, id})).toMatchObject({success: false})

  await signIn(mobiles.shopper)
  await ask(`POST ${CONTENT}/article/update-UGC`, {...draft, id, status: 'PUBLISHED'})
  // Nobody in this test likes the article or comments on it. The like and the letter are expected
  // once the session's clock is 21 seconds ahead.
  await ask('POST /sandbox/clock', {seconds: 21})
  const {article, items} = await read('&inStock=true')
  expect(article).toMatchObject({status: 'PUBLISHED', likeCount: 1})
  expect(article.content).toContain('&#60;script&#62;')
  expect(article.content).toContain(shot.url)
  expect(items).toMatchObject([{id: 10701}])
  const letters = await ask('GET /api/basic/notice/station-letter/page?businessType=COMMENT&no=1&size=10')
  // The letter's content is JSON in a string, and the id in it is a string as well, hence the two
  // conversions.
  expect(JSON.parse(letters.data.data[0].content).noticeTemplate.noticeTemplateMapping).toContainEqual({
    occupyName: 'POST_ID',
    value: String(id),
  })
})

test('the author of a comment gets a letter about a reply, even below somebody else’s article', async () => {
  const {ask, signIn} = await open()
  const said = {targetId: 70004, targetType: 'UGC_ARTICLE'}
  const comments = `GET ${CONTENT}/comment/page-comment-with-children?targetType=UGC_ARTICLE&targetId=70004&replySize=4`
  // Reads the letters of whoever is signed in at that moment, so each call must follow the right
  // `signIn`.
  const newest = async () => (await ask('GET /api/basic/notice/station-letter/page?businessType=COMMENT')).data.data[0]
  await ask(`POST ${CONTENT}/comment/create`, {...said, content: '缓释片呢？'})

  await signIn(mobiles.employee)
  expect((await newest()).content).toContain('评论：缓释片呢？')
  const [{id}] = (await ask(comments)).data.data
  await ask(`POST ${CONTENT}/comment/reply`, {...said, content: '不能掰。', parentId: id, topId: id})

  await signIn(mobiles.shopper)
  expect((await newest()).content).toContain('回复：不能掰。')
  expect((await ask(comments)).data.data[0].replyComments).toMatchObject([{content: '不能掰。'}])
})

test('a reply to a reply stays in the same thread', async () => {
  const {ask} = await open()
  const said = {targetId: 70001, targetType: 'UGC_ARTICLE'}
  const thread = `GET ${CONTENT}/comment/page-comment-with-children?targetType=UGC_ARTICLE&targetId=70001&pageSize=99`
  // The last entry is the latest reply only while the thread fits on one page, hence the page size
  // of 99.
  const last = async () => (await ask(`${thread}&topId=71005`)).data.data.at(-1)
  const before = await last()
  // The parent is itself a reply here, while `topId` still names the comment at the top, 71005.
  await ask(`POST ${CONTENT}/comment/reply`, {...said, content: '好的', parentId: before.id, topId: 71005})
  const reply = await last()
  expect(reply).toMatchObject({content: '好的', parentId: before.id, commentRecipient: {id: before.commentator.id}})
  await ask(`POST ${CONTENT}/comment/delete`, {id: reply.id})
  // A deleted reply keeps its place in the thread, without its text.
  expect(await last()).toMatchObject({id: reply.id, statusDict: 'DELETED', content: ''})
  // This comment was written by somebody else.
  expect(await ask(`POST ${CONTENT}/comment/delete`, {id: 71001})).toMatchObject({success: false})
})

test('in the points mall, an article’s products without a price in points show their price in money', async () => {
  const {ask} = await open()
  // The header, not the address, tells which mall is asking.
  const {data} = await ask(`GET ${CONTENT}/article/query?id=70001&inStock=true`, undefined, {'touch-point': 'POINT'})
  expect(data.items[0]).toMatchObject({pointPriceType: 'POINT_TURN_CASH', cashPrc: expect.any(Number)})
})
