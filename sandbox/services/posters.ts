/*
 * Lists poster categories, searches posters and returns a single one. The requests carry their
 * parameters as an array with one element, hence the destructuring of the body. All posters pass
 * through record, which renames the stored fields for the app.
 */
import type {Poster as PosterRecord, PosterQuery} from '@/api/posters'
import type {Poster} from '../records/content'
import {posterCategories} from '../sample/posters'
import {byId, page, type Call, type Service} from '../service'

const record = ({id, picture, text}: Poster): PosterRecord => ({id, posterUrl: picture, shareContent: text})

function findPosters({data, body: [query]}: Call<[PosterQuery]>) {
  // Without a search text, the empty default matches every poster.
  const {value: words = ''} = query.shareContent ?? {}
  // An undefined category means all of them.
  const {value: categoryId} = query.weComPosterType?.id ?? {}
  const found = data.posters.filter(
    (poster) => poster.text.includes(words) && (categoryId === undefined || poster.categoryId === categoryId),
  )
  // The list leaves out the sharing text, which only the detail request returns.
  return page(found, query, (poster) => ({...record(poster), shareContent: undefined}))
}

export const posters: Service = {
  'POST /api/pellmar/func/wecom_PagingWeComPosterTypeFunc': () => ({
    total: posterCategories.length,
    data: posterCategories,
  }),
  'POST /api/pellmar/func/wecom_PagingWeComPosterFunc': findPosters,
  'POST /api/pellmar/func/wecom_QueryWeComPosterDetailFunc': ({data, body: [{id}]}: Call<[{id: number | string}]>) =>
    record(byId(data.posters, id)),
}
