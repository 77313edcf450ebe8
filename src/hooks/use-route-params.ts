import {useContext, useMemo} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import type {RouteParams} from '@/services/navigation/types'

/** What becomes of a text. One that is not what it should be counts as absent. */
const readers = {
  number(text: string) {
    // Rounded, an id that is too long would be another one.
    const isNumber = /^-?\d+(\.\d+)?$/.test(text) && Math.abs(Number(text)) <= Number.MAX_SAFE_INTEGER
    return isNumber ? Number(text) : undefined
  },
  flag: (text: string) => (text === 'true' ? true : text === 'false' ? false : undefined),
  /** A record, a list or a function. No address carries one. */
  object: () => undefined,
}

type Kind = keyof typeof readers

type Has<Value, Part> = [Extract<Value, Part>] extends [never] ? false : true

/** What allows any text stays one. Flags or numbers mixed with words can't be told apart in a link: declare them apart. */
type KindOf<Value> = unknown extends Value
  ? 'text'
  : Has<Value, boolean> extends true
    ? Has<Value, string | number> extends true
      ? 'mixed'
      : 'flag'
    : string extends Value
      ? 'text'
      : Has<Value, number> extends true
        ? Has<Value, string> extends true
          ? 'mixed'
          : 'number'
        : Has<Value, string> extends true
          ? 'text'
          : 'object'

type KindsOf<Params> = {
  [Key in keyof Params as KindOf<Params[Key]> extends 'text' ? never : Key]-?: Extract<KindOf<Params[Key]>, Kind>
}

/** A page that serves several routes names what any of them has. */
type Kinds<Name extends keyof RouteParams> = {
  [One in Name]: (kinds: KindsOf<RouteParams[One]>) => void
}[Name] extends (kinds: infer All) => void
  ? All
  : never

type Arguments<Name extends keyof RouteParams> = {} extends Kinds<Name> ? [] : [kinds: Kinds<Name>]

/** For what may stand on any screen: the parameters as they came. */
export function useRouteParams(): Record<string, unknown>
/**
 * What the screen was opened with. From a link, and after a reload in the browser, everything arrives as text and
 * anything may be missing. So the compiler has the page name each parameter that `RouteParams` declares as something else:
 *
 *     const {id, isGift, barcode} = useRouteParams<'ItemDetail'>({id: 'number', isGift: 'flag', onPick: 'object'})
 */
export function useRouteParams<Name extends keyof RouteParams>(...kinds: Arguments<Name>): Partial<RouteParams[Name]>
export function useRouteParams(kinds?: unknown) {
  const given = useContext(NavigationRouteContext)?.params
  // The kinds are written in place: a new record on every draw, that says the same.
  return useMemo(() => {
    const params: Record<string, unknown> = {...given}
    for (const [key, kind] of Object.entries((kinds ?? {}) as Record<string, Kind>)) {
      const value = params[key]
      if (typeof value === 'string') params[key] = readers[kind](value)
    }
    return params
  }, [given])
}
