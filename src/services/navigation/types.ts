import type {businessRoutes, RouteName} from '@/constants/routes'

/**
 * The parameters with which each screen is opened. A page adds its own entry, in its own file:
 * `declare module '@/services/navigation/types' { interface RouteParams { ItemDetail: {shopId: number} } }`
 * Declare the types that the page works with: `useRouteParams` turns a link's texts into numbers and flags. No link can
 * carry a record, so whatever only the app may say is a record, such as the result of a payment.
 */
export interface RouteParams {}

/** "shops/:shopId/index" → "shopId" */
type KeysIn<Path> = Path extends `${infer First}/${infer Rest}`
  ? KeysIn<First> | KeysIn<Rest>
  : Path extends `:${infer Key}`
    ? Key
    : never

export type PathKeys<Name> = Name extends keyof typeof businessRoutes ? KeysIn<(typeof businessRoutes)[Name]> : never

/**
 * A screen that declares its parameters requires them, unless all are optional. Any other screen requires those in its
 * path.
 */
export type Args<Name extends RouteName> = Name extends keyof RouteParams
  ? object extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]
  : [PathKeys<Name>] extends [never]
    ? [params?: object]
    : [params: Record<PathKeys<Name>, string | number | undefined> & Record<string, any>]

export type Go = <Name extends RouteName>(name: Name, ...params: Args<Name>) => void

export type Operation = 'navigate' | 'push' | 'replace'

/** Returns true if it has handled the navigation itself. */
export type Intercept = (name: string, params: object | undefined, operation: Operation) => boolean

export type FollowLink = (path: string, params?: object) => void

export interface CurrentRoute {
  /** Each open page has its own key, even if several have the same name. */
  key: string
  name: string
  params?: Record<string, unknown>
}

export type PlainRoute = {[Name in RouteName]: [] extends Args<Name> ? Name : never}[RouteName]
