import {post} from './endpoint'
import type {QueryCondition, QueryParams} from './query-conditions'
import type {PagedResult} from './types'

export interface PosterCategory {
  id: number
  posterTypeName?: string | null
}

/** A picture that staff share, and the text that goes with it. Lists leave the text out. */
export interface Poster {
  id: number
  posterUrl?: string | null
  shareContent?: string | null
}

export interface PosterFilters {
  shareContent?: QueryCondition<string>
  weComPosterType?: {id: QueryCondition<number>}
}

export interface PosterQuery extends PosterFilters {
  posterStatus: QueryCondition<string>
  queryParams: QueryParams
}

// A function of the low-code platform takes its arguments as a list.
const askCategories = post<Partial<PagedResult<PosterCategory>> | null, [{}]>(
  '/api/pellmar/func/wecom_PagingWeComPosterTypeFunc',
)
const askPosters = post<PagedResult<Poster>, [PosterQuery]>('/api/pellmar/func/wecom_PagingWeComPosterFunc')
const askPoster = post<Poster | null, [{id: number | string}]>('/api/pellmar/func/wecom_QueryWeComPosterDetailFunc')

export const getPostersCategory = () => askCategories([{}])

export const getPostersList = ({
  pageNo: no = 1,
  pageSize: size = 10,
  ...filters
}: PosterFilters & {pageNo?: number; pageSize?: number}) =>
  askPosters([{...filters, posterStatus: {value: 'ENABLED'}, queryParams: {page: {no, size}}}])

export const getPostersDetail = (poster: {id: number | string}) => askPoster([poster])
