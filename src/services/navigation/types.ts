import type {businessRoutes, RouteName} from '@/constants/routes'

/**
 * What each screen is opened with. A page adds its own entry, in its own file:
 * `declare module '@/services/navigation/types' { interface RouteParams { ItemDetail: {shopId: number} } }`
 * Declare what the page works with: `useRouteParams` makes numbers and flags of a link's texts. No link carries a record, so
 * whatever only the app may say is one, such as the result of a payment.
 */
export interface RouteParams {}

/** "shops/:shopId/index" → "shopId" */
type KeysIn<Path> = Path extends `${infer First}/${infer Rest}`
  ? KeysIn<First> | KeysIn<Rest>
  : Path extends `:${infer Key}`
    ? Key
    : never

/** What a screen’s address names. */
export type PathKeys<Name> = Name extends keyof typeof businessRoutes ? KeysIn<(typeof businessRoutes)[Name]> : never

/** A screen that declared its parameters needs them, unless all are optional. Any other needs what its address names. */
export type Args<Name extends RouteName> = Name extends keyof RouteParams
  ? object extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]
  : [PathKeys<Name>] extends [never]
    ? [params?: object]
    : [params: Record<PathKeys<Name>, string | number | undefined> & Record<string, any>]

/** A screen by its name, or whatever an address leads to. */
export interface Go {
  (to: {path: string}, params?: object): void
  // Last, since the compiler tells only why the last one doesn't fit: here, which parameter is wrong.
  <Name extends RouteName>(name: Name, ...params: Args<Name>): void
}

export type Operation = 'navigate' | 'push' | 'replace'

/** Answers true when it has dealt with the request itself. */
export type Intercept = (target: string | {path: string}, params: object | undefined, operation: Operation) => boolean

export interface CurrentRoute {
  /** Each page that was opened has one of its own, also among those of one name. */
  key: string
  name: string
  params?: Record<string, unknown>
}

/** A screen that opens without parameters. */
export type PlainRoute = {[Name in RouteName]: [] extends Args<Name> ? Name : never}[RouteName]
