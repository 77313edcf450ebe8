/** @jest-environment node */
import type {Data} from '../records'
import {mobiles} from '../sample/accounts'
import {visitor} from '../visitor'

const path = '/api/trade/order/comment'

/**
 * A topId of -1 asks for a new review. Since more is spread last, a test can override any field,
 * for example to make an addition or an invalid review.
 */
const say = (targetId: number, more?: object) => ({
  topId: -1,
  targetId,
  content: '很好',
  rateDict: 4,
  images: {files: [{url: 'http://localhost/sandbox/pictures/avatar/1.svg'}]},
  ...more,
})

async function begin() {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: mobiles.shopper})
  // The lines of an order that can still be reviewed; the list shrinks as reviews are saved.
  const linesOf = async (tradeOrderId: number): Promise<{id: number; shopSku: {id: number}}[]> =>
    (await ask('POST /api/trade/order/detail/for-comment', {tradeOrderId})).data.tradeOrderLineList
  const evaluate = (...commentCreateRequestList: object[]) => ask(`POST ${path}`, {commentCreateRequestList})
  // Only the total matters, so one row a page is enough. The list query counts waiting orders,
  // line counts reviewed products.
  const count = async (list: string) => (await ask(`POST ${path}/${list}/page?pageNo=1&pageSize=1`)).data.total
  return {ask, linesOf, evaluate, count}
}

test('a product of an order gets one review and one addition, both on the item’s page', async () => {
  const {ask, linesOf, evaluate, count} = await begin()
  const lines = await linesOf(701700)
  const [waiting, done] = [await count('query'), await count('line')]
  expect(await evaluate(...lines.map(({id}) => say(id)))).toMatchObject({data: {success: true}})
  // The lists count different things: one order stops waiting, while its three lines each become a
  // review.
  expect([await count('query'), await count('line')]).toEqual([waiting - 1, done + 3])
  expect(await linesOf(701700)).toEqual([])
  expect(await evaluate(say(lines[0]!.id))).toMatchObject({success: false})

  const ofItem = async () =>
    (
      await ask(
        `GET /api/item/content/comment/page-comment-with-children?pageNo=1&pageSize=1&assistTargetId=${lines[0]!.shopSku.id}`,
      )
    ).data.data[0]
  // The newest review comes first, so this is the one just written.
  const {id: topId} = await ofItem()
  // With the id of a review as topId, the same request adds to that review instead of starting
  // one.
  const addition = say(lines[0]!.id, {topId, parentId: -1, content: '用了一周，还是很好'})
  expect(await evaluate(addition)).toMatchObject({data: {success: true}})
  expect(await evaluate(addition)).toMatchObject({success: false})
  const images = {files: [{url: 'http://localhost/sandbox/pictures/avatar/1.svg'}]}
  // Visitors of the item's page see the nickname masked, in the review and in the addition.
  expect(await ofItem()).toMatchObject({
    content: '很好',
    rateDict: 4,
    images,
    commentator: {nickname: '小****满'},
    reviewComments: [{content: '用了一周，还是很好', images, commentator: {nickname: '小****满'}}],
  })
  // The author's own list shows the nickname in full.
  const {data: own} = (await ask(`POST ${path}/line/page?pageNo=1&pageSize=1`)).data
  expect(own).toMatchObject([{comment: {commentator: {nickname: '小满'}}}])
})

test('goods that were sent back need no review, but those that came in exchange do', async () => {
  const {ask, linesOf, evaluate, count} = await begin()
  const {orders} = (await ask('GET /sandbox/data')) as unknown as Data
  // The order that brought the replacement goods for the exchange 712300.
  const {id, lines, steps} = Object.values(orders).find(({exchangeFor}) => exchangeFor === 712300)!
  const waiting = await count('query')
  // Marks the replacement as received. Until then it isn't offered for review, which is why the
  // number of waiting orders rises by one below.
  await ask('POST /sandbox/data', {orders: {[id]: {steps: [{...steps[0], stage: 'COMPLETE'}]}}})
  expect(await linesOf(702300)).toEqual([])
  expect(await linesOf(702400)).toMatchObject([{id: 702402}, {id: 702403}])
  expect(await linesOf(id)).toMatchObject([{id: lines[0]!.id}])
  expect(await count('query')).toBe(waiting + 1)
  expect(await evaluate(say(702401))).toMatchObject({success: false})
  expect(await evaluate(say(lines[0]!.id))).toMatchObject({data: {success: true}})
})

test('no review is saved if one of them is refused', async () => {
  const {linesOf, evaluate, count} = await begin()
  const [first, second] = await linesOf(701700)
  const [onItsWay] = [701001]
  const done = await count('line')
  // Each case comes second, after a valid review. If reviews were saved one at a time, the first
  // would slip through and raise the count checked at the end.
  for (const refused of [
    say(second!.id, {content: ''}),
    say(second!.id, {rateDict: 6}),
    say(first!.id),
    say(onItsWay!),
    say(second!.id, {topId: 30101}), // This review was written by somebody else.
  ]) {
    expect(await evaluate(say(first!.id), refused)).toMatchObject({success: false})
  }
  // An empty list isn't an error: the request succeeds, and its data says that nothing was
  // reviewed.
  expect(await evaluate()).toMatchObject({data: {success: false}})
  expect(await count('line')).toBe(done)
})
