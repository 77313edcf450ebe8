import type {Locale} from '@/services/intl/types'
import type {Data, Table} from './records'
import type {User} from './records/users'
import type {Session} from './session'

/**
 * The endpoints of one backend service: plain functions from a request to the value that the app gets. The envelope is
 * put around it here, a failure is thrown with `fail`, and what an endpoint changes stays changed for its session.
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

/** An endpoint that wants its body checked takes a `Call<…>`. */
export type Endpoint = (call: Call<any>) => unknown

/** The language in which the app is read. */
export const localeOf = (header?: string): Locale => (header === 'en-US' ? 'en-US' : 'zh-CN')

export interface Call<Body> {
  params: Record<string, string>
  /** The values of a repeated key are joined by commas. */
  query: Record<string, string>
  /** The JSON body or the fields of a form; an empty record without one. */
  body: Body
  /** The merchant whose goods the app shows. It travels in the body. */
  merchantId?: number
  headers: Headers
  locale: Locale
  /** The session's time. Rules read no other clock. */
  now: number
  /** Who is signed in: for the profile, and for what staff may do. Reading it without a login answers 401. */
  account: User
  /** Whose cart, orders and cards are meant: the account, or the customer whom it orders for. 401 likewise. */
  user: User
  /** The same for endpoints that guests may ask too. */
  userIfAny: User | undefined
  /** Reading it refuses the in-house mall to all but staff. */
  mall: Mall
  data: Data
  /** For what signs in and out. */
  session: Session
  /** The address at which the app reaches this backend. Pictures get it by themselves. */
  origin: string
}

/** The call of an endpoint by its name in the app's `api`. */
export type CallOf<Ask extends (payload: never) => unknown> = Call<Parameters<Ask>[0]>

export type Mall = 'public' | 'in-house' | 'points'

/** In lower case, as they are looked up. */
interface Headers {
  /** The staff's own mall, or staff who order for the customer `user-id-replace`. */
  'sale-channel'?: 'INTERNAL' | 'REPLACE'
  'user-id-replace'?: string
  /** The points mall. */
  'touch-point'?: 'POINT'
  /** Missing in the three malls above. */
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

/** Answers a failure; the app shows its message. */
export function fail(code: string, message: string, status = 200): never {
  throw new Failure(code, message, status)
}

/** What an endpoint answers without the usual envelope. */
export class Bare {
  constructor(readonly json: object) {}
}

interface Asked {
  pageNo?: number | string
  pageSize?: number | string
  queryParams?: {page?: {no: number; size: number}}
}

/** One page of rows. `asked` is the body or the query, whichever carries the page. */
export function page<Row>(rows: Row[], {pageNo = 1, pageSize = 10, queryParams}: Asked) {
  const {no, size} = queryParams?.page ?? {no: Number(pageNo), size: Number(pageSize)}
  return {data: rows.slice((no - 1) * size, no * size), total: rows.length}
}

/** The row with this id, which may arrive as a text. */
export const byId = <Row extends {id: number}>(rows: Row[] | Table<Row>, id: number | string): Row =>
  (Array.isArray(rows) ? rows.find((row) => row.id === Number(id)) : rows[Number(id)]) ??
  fail('data.not.found', '数据不存在')

export const LAST_SAMPLE_ID = 1_000_000

let lastId = LAST_SAMPLE_ID

/** For what the app creates. */
export const newId = () => ++lastId

/** What `make` creates gets ids from `first` on: samples have the same ones in every session. */
export function idsFrom(first: number, make: () => void) {
  const before = lastId
  lastId = first - 1
  try {
    make()
  } finally {
    lastId = before
  }
}
