import {merge, stylesheet} from './stylesheet'
import type {AnyStyle, Checked, Definition, Sheet, SheetOf, Variables} from './stylesheet'
import {DEFAULT_THEME_VARIABLES} from './variables'

export {DEFAULT_THEME_VARIABLES}
export type {AnyStyle, Checked, Definition, Sheet, SheetOf}

type KitName = keyof typeof DEFAULT_THEME_VARIABLES
export type KitVariable = `$${KitName}`

const prefixed = (name: string) => (name.startsWith('$') ? name : `$${name}`)

function prefixAll(values: Variables) {
  const found: Variables = {}
  for (const name in values) if (values[name] != null) found[prefixed(name)] = values[name]
  return found
}

const DEFAULTS = prefixAll(DEFAULT_THEME_VARIABLES)

/** Names of variables begin with "$", which callers may leave out. */
export class ThemeManager {
  private static variables: Variables = {}

  /** A change made without `rebuild` doesn't show here yet. */
  static get<Name extends KitName>(name: Name | `$${Name}`): (typeof DEFAULT_THEME_VARIABLES)[Name]
  static get(name: string, fallback?: unknown): unknown
  static get(name: string, fallback?: unknown) {
    return stylesheet.value(prefixed(name), fallback)
  }

  static all() {
    return this.variables
  }

  /** Sets every kit variable back to its default, then applies `changes`. Null and undefined are ignored. */
  static inject(changes: Variables = {}, rebuild = true) {
    this.variables = merge(this.variables, DEFAULTS, prefixAll(changes))
    if (rebuild) stylesheet.build(this.variables)
  }

  static replace(changes: Variables = {}) {
    for (const [name, value] of Object.entries(changes)) this.variables[prefixed(name)] = value
    stylesheet.build(this.variables)
  }
}

ThemeManager.inject()

/** Call this once in the component's `style.ts`, never while drawing. */
export function createSheet<const Styles extends Definition>(definition: Styles & Checked<Styles, KitVariable>) {
  return stylesheet.create(definition) as SheetOf<Styles>
}

export type StyleOverrides<Styles> = {[Name in keyof Styles]?: AnyStyle | undefined}

export function themed<Styles extends Sheet<string>>(sheet: Styles, overrides?: StyleOverrides<Styles>): Styles {
  if (!overrides) return sheet
  const merged: Record<string, AnyStyle> = {...sheet}
  for (const [name, style] of Object.entries(overrides)) merged[name] = {...merged[name], ...(style as AnyStyle)}
  return merged as Styles
}
