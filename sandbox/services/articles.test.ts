/** @jest-environment node */
import type {ArticleRecord} from '@/api/item/article'
import {visitor} from '../visitor'

/**
 * The tests only read, so they can share one visitor and need no login.
 */
const ask = visitor()
const find = async (query: string): Promise<ArticleRecord[]> =>
  (await ask(`GET /api/item/content/article/page?${query}`)).data.data

// A repeated category means either of them. Picked ids keep the order of the request, and the
// unknown 999 is skipped. An empty `id` finds nothing, which differs from leaving it out.
test.each([
  {query: 'categoryId=2&pageSize=2&pageNo=2', ids: [114, 119]},
  {query: 'categoryId=2&categoryId=3&pageSize=3', ids: [101, 102, 106]},
  {query: 'id=107,999,102', ids: [107, 102]},
  {query: 'id=', ids: []},
  {query: 'title=血压', ids: [101, 114]},
  {query: 'title=隐私政策', ids: []},
])('articles: $query', async ({query, ids}) => {
  expect((await find(query)).map(({id}) => id)).toEqual(ids)
})

test('every article has a cover that can be drawn', async () => {
  // The large page size matters, because a page has only ten rows by default.
  const articles = await find('pageSize=99')
  expect(articles).toHaveLength(36)
  for (const {headImageUrl} of articles) expect((await ask(`GET ${headImageUrl}`)).text).toMatch(/^<svg/)
})
