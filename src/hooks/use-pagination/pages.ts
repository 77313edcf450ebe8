import {differenceBy} from 'es-toolkit/array/differenceBy'
import {sum} from 'es-toolkit/math/sum'
import {isEqual} from 'es-toolkit/predicate/isEqual'

// What a paged list knows, and what becomes of it. Nothing here asks the backend.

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

/** One row of an answer; never, if the path leads to no list. */
export type RowOf<Answer, Path> = At<Answer, Path> extends readonly (infer Row)[] ? Row : never

export interface List<Answer extends object, Args extends PageArgs> {
  /** What the shopper has chosen, and the last page that the newest request asks for. */
  args: Args
  /** That request asks for all pages up to it, not for that one alone. */
  isFromStart: boolean
  /** Of the request that `result` answers. */
  answered?: Args
  /** Another function gave the rows, whatever their arguments say. */
  isForeign?: boolean
  /** The latest answer, with the rows of all pages. */
  result: Answer
  status: 'loading' | 'done' | 'failed'
  /** How many rows each answer had, repeated ones too. */
  counts: number[]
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

export const start = <Answer extends object, Args extends PageArgs>(args: Args, paths: Paths): List<Answer, Args> => ({
  args,
  isFromStart: true,
  result: write(write({}, paths.data, []), paths.total, 0),
  status: 'loading',
  counts: [],
})

/** Several pages come as one long one. */
export function requestOf<Args extends PageArgs>({args, isFromStart}: List<object, Args>): Args {
  const {pageNo = 1, pageSize = 10} = args
  return isFromStart ? {...args, pageNo: 1, pageSize: pageNo * pageSize} : args
}

/** Different rows may have the same id: products of two shops, stores in two districts, earnings and points of two moments. */
const IDENTITY = ['id', 'shopId', 'adcode', 'createdAt', 'tradeDate']

function identityOf(row: unknown) {
  const record = row as Record<string, unknown> | null
  return record?.id == null ? row : IDENTITY.map((field) => record[field]).join(' ')
}

/**
 * A new row at the top moves the rest down, so the last row of a page comes again with the next page. Rows of one answer are
 * different things, whatever their ids say.
 */
export function add<Answer extends object, Args extends PageArgs>(
  list: List<Answer, Args>,
  answer: Answer | null,
  paths: Paths,
): List<Answer, Args> {
  const {isFromStart} = list
  const {pageNo = 1, pageSize = 10} = list.args
  const came = getRows(answer, paths)
  const held = isFromStart ? [] : getRows(list.result, paths)
  // There may be fewer pages than before.
  const lastPage = Math.min(pageNo, Math.ceil(came.length / pageSize) || 1)
  const args = isFromStart ? {...list.args, pageNo: lastPage} : list.args
  return {
    args,
    isFromStart,
    answered: args,
    result: write(answer, paths.data, [...held, ...differenceBy(came, held, identityOf)]),
    status: 'done',
    counts: [...(isFromStart ? [] : list.counts), came.length],
  }
}

/** Asks for the first page. The rows stay until it has come. */
export const restart = <Answer extends object, Args extends PageArgs>(
  list: List<Answer, Args>,
  filters?: Partial<Args>,
): List<Answer, Args> => renew({...list, args: {...list.args, ...filters, pageNo: 1}})

/** Asks once more for all pages that are there. The rows stay until these have come. */
export const renew = <Answer extends object, Args extends PageArgs>(list: List<Answer, Args>): List<Answer, Args> => ({
  ...list,
  args: {...list.args},
  isFromStart: true,
  status: 'loading',
})

/** The rows belong to other filters than those that the shopper has chosen now. */
export const isOutdated = ({args, answered, isForeign}: List<object, PageArgs>) =>
  !!answered && (isForeign || !isEqual({...args, pageNo: 1}, {...answered, pageNo: 1}))

/** The rows stay, unless they are outdated. */
export function fail<Answer extends object, Args extends PageArgs>(
  list: List<Answer, Args>,
  paths: Paths,
): List<Answer, Args> {
  return {...(isOutdated(list) ? start<Answer, Args>(list.args, paths) : list), status: 'failed'}
}

/**
 * The total is compared with the rows that came, repeated ones too: otherwise the end of the list would ask for ever.
 * `isUncounted`: the backend gives no total, so more is there for as long as the pages are full.
 */
export function hasMore({counts, args, result}: List<object, PageArgs>, paths: Paths, isUncounted: boolean) {
  const latest = counts.at(-1) ?? 0
  if (isUncounted) return latest > 0 && latest % (args.pageSize ?? 10) === 0
  return Number(read(result, paths.total) ?? 0) > sum(counts)
}

/** Asks for the page after the last one, or once more for what did not come. */
export function askNext<Answer extends object, Args extends PageArgs>(list: List<Answer, Args>): List<Answer, Args> {
  const {args, status} = list
  if (status === 'failed') return {...list, args: {...args}, status: 'loading'}
  return {...list, args: {...args, pageNo: (args.pageNo ?? 1) + 1}, isFromStart: false, status: 'loading'}
}
