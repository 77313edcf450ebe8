import {useContext, useMemo} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import type {RouteParams} from '@/services/navigation/types'

/** These read a parameter from a text. A text of the wrong kind counts as a missing parameter. */
const readers = {
  number(text: string) {
    // A longer id would be rounded, and then it would be another id.
    const isNumber = /^-?\d+(\.\d+)?$/.test(text) && Math.abs(Number(text)) <= Number.MAX_SAFE_INTEGER
    return isNumber ? Number(text) : undefined
  },
  flag: (text: string) => (text === 'true' ? true : text === 'false' ? false : undefined),
  /** For records, lists and functions, which no address can carry. */
  object: () => undefined,
}

type Kind = keyof typeof readers

type Has<Value, Part> = [Extract<Value, Part>] extends [never] ? false : true

/**
 * The way in which a parameter is read from a text. A type that allows any text is read as text. A link can't tell
 * flags or numbers from words, so a type that mixes them is refused: declare two parameters instead.
 */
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

/** A page that serves several routes names the parameters of all of them. */
type Kinds<Name extends keyof RouteParams> = {
  [One in Name]: (kinds: KindsOf<RouteParams[One]>) => void
}[Name] extends (kinds: infer All) => void
  ? All
  : never

type Arguments<Name extends keyof RouteParams> = {} extends Kinds<Name> ? [] : [kinds: Kinds<Name>]

/** Returns the parameters as they came, for components that may stand on any screen. */
export function useRouteParams(): Record<string, unknown>
/**
 * Returns the parameters with which the screen was opened. From a link, and after a reload in the browser, they all
 * arrive as text, and any of them may be missing. So the compiler makes the page name each parameter that isn't a text:
 *
 *     const {addressId, from, poi} = useRouteParams<'CreateAddress'>({addressId: 'number', poi: 'object'})
 */
export function useRouteParams<Name extends keyof RouteParams>(...kinds: Arguments<Name>): Partial<RouteParams[Name]>
export function useRouteParams(kinds?: unknown) {
  const given = useContext(NavigationRouteContext)?.params
  // Callers write the kinds in place, so this is a new record with the same content on every draw.
  return useMemo(() => {
    const params: Record<string, unknown> = {...given}
    for (const [key, kind] of Object.entries((kinds ?? {}) as Record<string, Kind>)) {
      const value = params[key]
      if (typeof value === 'string') params[key] = readers[kind](value)
    }
    return params
  }, [given])
}
