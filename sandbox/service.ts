import type {Locale} from '@/services/intl/types'
import type {Data, Table} from './records'
import type {User} from './records/users'
import type {Session} from './session'

/**
 * The endpoints of one backend service. Each is a plain function from a request to the value that the app gets, which
 * is put into the usual envelope here. An endpoint reports a failure with `fail`. Its changes stay in the session.
 *
 *     export const basic: Service = {
 *       'GET /api/basic/address/list': ({user}) => user.addresses,
 *       'DELETE /api/basic/address/delete/:id': ({user, params}) => {
 *         user.addresses = user.addresses.filter(({id}) => id !== Number(params.id))
 *         return true
 *       },
 *     }
 */
export type Service = Record<`${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`, Endpoint>

/** An endpoint that wants the type of its body checked takes a `Call<…>`. */
export type Endpoint = (call: Call<any>) => unknown

export const localeOf = (header?: string): Locale => (header === 'en-US' ? 'en-US' : 'zh-CN')

export interface Call<Body> {
  params: Record<string, string>
  /** If a key is repeated, its values are joined by commas. */
  query: Record<string, string>
  /** The JSON body, or the fields of a form. A request without a body has an empty record. */
  body: Body
  /** The merchant whose goods the app shows. The app sends it in the body. */
  merchantId?: number
  headers: Headers
  locale: Locale
  /** The session's time, which tests can put forward. Rules must read no other clock. */
  now: number
  /**
   * The person who is signed in, for their profile and their rights as staff. Reading it without a login answers 401.
   */
  account: User
  /**
   * The person whose cart, orders and cards are meant: the account, or the customer for whom staff order. Reading it
   * without a login answers 401.
   */
  user: User
  /** The same as `user`, for endpoints that guests may call too. */
  userIfAny: User | undefined
  /** If the request comes from the staff's own mall, reading this refuses everybody but staff. */
  mall: Mall
  data: Data
  session: Session
  /** The address at which the app reaches this backend. Addresses of pictures get it automatically. */
  origin: string
}

/**
 * The call of an endpoint of the app's `api`, with the type of its payload as the body. The payload of a GET arrives in
 * `query` instead, as texts.
 */
export type CallOf<Ask extends (payload: never) => unknown> = Call<Parameters<Ask>[0]>

export type Mall = 'public' | 'in-house' | 'points'

/** Names are in lower case. */
interface Headers {
  /** "INTERNAL" is the staff's own mall. "REPLACE" means that staff order for the customer `user-id-replace`. */
  'sale-channel'?: 'INTERNAL' | 'REPLACE'
  'user-id-replace'?: string
  'touch-point'?: 'POINT'
  /** Missing in the staff's own mall, in the points mall, and when staff order for a customer. */
  'client-type'?: string
  [name: string]: string | undefined
}

export class Failure extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly status: number,
  ) {
    super(message)
  }
}

export function fail(code: string, message: string, status = 200): never {
  throw new Failure(code, message, status)
}

/** Refuses a request that can only come from a mistake in the app. Tests of pages fail then. */
export const refuseRequest = (why: string) => fail('sandbox.refused', why, 400)

/** An answer without the usual envelope. */
export class Bare {
  constructor(readonly json: object) {}
}

interface Asked {
  pageNo?: number | string
  pageSize?: number | string
  queryParams?: {page?: {no: number; size: number}}
}

/**
 * Returns one page of the rows. The app names the page in the body or in the query, which is the second argument. `view`
 * makes the records that the app gets.
 */
export function page<Row, View = Row>(
  rows: Row[],
  {pageNo = 1, pageSize = 10, queryParams}: Asked,
  view: (row: Row) => View = (row) => row as never,
) {
  const {no, size} = queryParams?.page ?? {no: Number(pageNo), size: Number(pageSize)}
  return {data: rows.slice((no - 1) * size, no * size).map((row) => view(row)), total: rows.length}
}

export const byId = <Row extends {id: number}>(rows: Row[] | Table<Row>, id: number | string): Row =>
  (Array.isArray(rows) ? rows.find((row) => row.id === Number(id)) : rows[Number(id)]) ??
  fail('data.not.found', '数据不存在')

export const LAST_SAMPLE_ID = 1_000_000

let lastId = LAST_SAMPLE_ID

export const newId = () => ++lastId

/** Whatever `make` creates gets ids from `first` on, so that samples have the same ids in every session. */
export function idsFrom(first: number, make: () => void) {
  const before = lastId
  lastId = first - 1
  try {
    make()
  } finally {
    lastId = before
  }
}
