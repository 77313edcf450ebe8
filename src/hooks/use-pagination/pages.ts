import {differenceBy} from 'es-toolkit/array/differenceBy'
import {range} from 'es-toolkit/math/range'
import {sum} from 'es-toolkit/math/sum'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {PagedResult} from '@/api/types'

export interface PageArgs {
  /** The first page is 1. */
  pageNo?: number
  pageSize?: number
}

/** Where an answer has its rows and their total. A dot leads into a record: "paging.data". */
export interface Paths {
  data: string
  total: string
}

type At<Value, Path> = Path extends `${infer First}.${infer Rest}`
  ? At<At<Value, First>, Rest>
  : Path extends keyof Value
    ? NonNullable<Value[Path]>
    : unknown

/** The type of an answer's rows, or never if the path leads to no list. */
export type RowOf<Answer, Path> = At<Answer, Path> extends readonly (infer Row)[] ? Row : never

export interface List<Answer extends object, Args extends PageArgs> {
  /** The shopper's filters, and the last page that the newest request asks for. */
  args: Args
  /** Whether the newest request asks for all pages up to `args.pageNo`, and not for that page alone. */
  isFromStart: boolean
  /** The arguments of the request that `result` answers. */
  answered?: Args
  /** Whether the rows come from an earlier `getData`, which makes them outdated even if the arguments are equal. */
  isForeign?: boolean
  result: Answer
  status: 'loading' | 'done' | 'failed'
  /** Why the newest request has failed. After a failed refresh, this stays until the next one begins. */
  error?: unknown
  /** The number of rows in each answer, including repeated ones. */
  counts: number[]
  /** Whether the newest answer has brought a row that wasn't there before. */
  hasNewRows: boolean
  /** The last page that was asked for together with all pages before it. */
  askedTogether: number
}

const read = (answer: object | null, path: string): unknown =>
  path.split('.').reduce<any>((part, name) => part?.[name], answer)

function write(answer: any, path: string, value: unknown): any {
  const [name, ...rest] = path.split('.')
  return {...answer, [name!]: rest.length ? write(answer?.[name!], rest.join('.'), value) : value}
}

export function getRows(answer: object | null, {data}: Paths): unknown[] {
  const rows = read(answer, data)
  return Array.isArray(rows) ? rows : []
}

/** Some endpoints answer with a plain list instead of a page. It counts as all rows that there are. */
export const toPage = <Answer extends object>(answer: Answer | null, paths: Paths): Answer | null =>
  Array.isArray(answer) ? write(write({}, paths.data, answer), paths.total, answer.length) : answer

/** For a `getData` that changes the rows of an answer. */
export function mapRows<Row, Changed>(
  answer: PagedResult<Row> | null,
  change: (row: Row) => Changed,
): PagedResult<Changed> {
  const paths = {data: 'data', total: 'total'}
  const page = toPage(answer, paths)
  return {total: 0, ...page, data: (getRows(page, paths) as Row[]).map(change)}
}

const getTotal = (answer: object | null, {total}: Paths) => Number(read(answer, total) ?? 0)

export const start = <Answer extends object, Args extends PageArgs>(args: Args, paths: Paths): List<Answer, Args> => ({
  args,
  isFromStart: true,
  result: toPage<any>([], paths),
  status: 'loading',
  counts: [],
  hasNewRows: false,
  askedTogether: 0,
})

/** The backend may refuse to answer more rows at a time. */
const MOST_AT_A_TIME = 100

/** Loaded pages are asked for again as a few long ones. */
export function requestsOf<Args extends PageArgs>({args, isFromStart}: List<object, Args>): Args[] {
  if (!isFromStart) return [args]
  const {pageNo = 1, pageSize = 10} = args
  const count = Math.ceil(pageNo / Math.max(1, Math.floor(MOST_AT_A_TIME / pageSize)))
  const long = pageSize * Math.ceil(pageNo / count)
  return range(count).map((index) => ({...args, pageNo: index + 1, pageSize: long}))
}

/** Whether an answer has fewer rows than its request has asked for, so that no more will follow. */
export const isLast = (answer: object | null, {pageSize = 10}: PageArgs, paths: Paths) =>
  getRows(answer, paths).length < pageSize

/**
 * Different rows can have the same id: products of two shops, stores in two districts, earnings or points of two dates.
 */
const IDENTITY = ['id', 'shopId', 'adcode', 'createdAt', 'tradeDate']

function identityOf(row: unknown) {
  const record = row as Record<string, unknown> | null
  return record?.id == null ? row : IDENTITY.map((field) => record[field]).join(' ')
}

/**
 * Adds the answers to the requests of `requestsOf`. When a new row appears at the top of the backend's list, the last
 * row of a page comes again with the next page. Rows of one answer are always kept, even if their ids are equal.
 *
 * When rows have left the backend's list, the next page begins too late. Then all pages are asked for again. This
 * happens once for each page, because a total that goes up and down would otherwise never let the list end.
 */
export function add<Answer extends object, Args extends PageArgs>(
  list: List<Answer, Args>,
  answers: (Answer | null)[],
  paths: Paths,
): List<Answer, Args> {
  const {isFromStart} = list
  const {pageNo = 1, pageSize = 10} = list.args
  const hasShrunk = !isFromStart && getTotal(answers[0]!, paths) < getTotal(list.result, paths)
  if (hasShrunk && pageNo > list.askedTogether) return renew(list)

  const pages = answers.map((answer) => getRows(answer, paths))
  const held = isFromStart ? [] : getRows(list.result, paths)
  const rows = pages.reduce((before, came) => [...before, ...differenceBy(came, before, identityOf)], held)
  const counts = pages.map(({length}) => length)
  const asked = sum(requestsOf(list).map((request) => request.pageSize ?? 10))
  const lastPage = Math.ceil(Math.min(asked, sum(counts)) / pageSize) || 1
  const args = isFromStart ? {...list.args, pageNo: lastPage} : list.args
  return {
    args,
    isFromStart,
    answered: args,
    result: write(answers.at(-1), paths.data, rows),
    status: 'done',
    error: isFromStart ? undefined : list.error,
    counts: [...(isFromStart ? [] : list.counts), ...counts],
    hasNewRows: rows.length > held.length,
    askedTogether: isFromStart ? pageNo : list.askedTogether,
  }
}

/** Asks for the first page. The rows stay until it has come. */
export const restart = <Answer extends object, Args extends PageArgs>(
  list: List<Answer, Args>,
  filters?: Partial<Args>,
): List<Answer, Args> => renew({...list, args: {...list.args, ...filters, pageNo: 1}})

/** Asks again for all pages that are loaded. The old rows stay until the answer comes. */
export const renew = <Answer extends object, Args extends PageArgs>(list: List<Answer, Args>): List<Answer, Args> => ({
  ...list,
  args: {...list.args},
  isFromStart: true,
  status: 'loading',
  error: undefined,
})

export const isOutdated = ({args, answered, isForeign}: List<object, PageArgs>) =>
  !!answered && (isForeign || !isEqual({...args, pageNo: 1}, {...answered, pageNo: 1}))

/** A failure keeps the rows, unless they are outdated. After a failed refresh, the list goes on behind the old rows. */
export function fail<Answer extends object, Args extends PageArgs>(
  list: List<Answer, Args>,
  error: unknown,
  paths: Paths,
): List<Answer, Args> {
  const {answered, isFromStart} = list
  const kept = isOutdated(list) ? start<Answer, Args>(list.args, paths) : list
  const isRefresh = isFromStart && kept.answered
  return {...kept, ...(isRefresh && {args: {...answered!}, isFromStart: false}), status: 'failed', error}
}

/**
 * The total is compared with all rows that came, including repeated ones. Otherwise a list with repeated rows would go
 * on asking for ever. `isUncounted` means that the backend gives no total: then a full page means that another one may
 * follow, unless the page has only repeated rows.
 */
export function hasMore(
  {counts, hasNewRows, args, result}: List<object, PageArgs>,
  paths: Paths,
  isUncounted: boolean,
) {
  if (isUncounted) return hasNewRows && counts.at(-1)! % (args.pageSize ?? 10) === 0
  return getTotal(result, paths) > sum(counts)
}

/** Whether the last page that was asked for has come. What has failed can then only be a refresh. */
export const hasLastPage = ({args, answered}: List<object, PageArgs>) => args.pageNo === answered?.pageNo

/** Asks again for what has failed. */
export const repeat = <Answer extends object, Args extends PageArgs>(list: List<Answer, Args>): List<Answer, Args> =>
  hasLastPage(list) ? renew(list) : {...list, args: {...list.args}, status: 'loading'}

export const askNext = <Answer extends object, Args extends PageArgs>(
  list: List<Answer, Args>,
): List<Answer, Args> => ({
  ...list,
  args: {...list.args, pageNo: (list.args.pageNo ?? 1) + 1},
  isFromStart: false,
  status: 'loading',
})
