import {Dimensions, StyleSheet} from 'react-native'
import type {ImageStyle, TextStyle, ViewStyle} from 'react-native'

// The values of a sheet may name theme variables: {padding: '$h_spacing_md', height: '$list_item_height / 2'}.
// A style is resolved when it is first read, and again after the variables have changed. Many styles are never read,
// and resolving all of them would make the app's start a tenth slower.

export type AnyStyle = ViewStyle & TextStyle & ImageStyle
export type Variables = Record<string, unknown>

// This only looks up the variable that a text begins with. Comparing the text with every possible calculation would
// take the compiler seconds.
type Expression<Text, Name extends string> = VariableOf<Text> extends Name ? unknown : Name
type VariableOf<Text> = Text extends `${infer Base} ${'+' | '-' | '*' | '/'} ${number}` ? Base : Text

type Loose = {[Property in keyof AnyStyle]?: AnyStyle[Property] | `$${string}`}

/** A sheet's content: named styles, variables of its own ("$width"), and "@media" blocks for some screen widths. */
export type Definition = {[name: string]: Loose | string | number | {[name: string]: Loose}}

type CheckedStyle<Style, Name extends string> = {
  [Property in keyof Style]: Style[Property] extends `$${string}`
    ? Expression<Style[Property], Name>
    : Property extends keyof AnyStyle
      ? AnyStyle[Property]
      : never
}

type OwnNames<Sheet> = Extract<keyof Sheet, `$${string}`>

/** Lets the compiler refuse a text that begins with "$" and names no variable, and a property that no style has. */
export type Checked<Sheet, Name extends string> = {
  [Key in keyof Sheet]: Key extends `$${string}`
    ? string | number
    : Key extends `@media${string}`
      ? {[Inner in keyof Sheet[Key]]: CheckedStyle<Sheet[Key][Inner], Name | OwnNames<Sheet>>}
      : CheckedStyle<Sheet[Key], Name | OwnNames<Sheet>>
}

type StyleNames<Sheet> = Exclude<keyof Sheet & string, `$${string}` | `@media${string}`>

/** Every style can also be read with "_" before its name, for code that spreads a style into a record. */
export type Sheet<Names extends string> = Readonly<Record<Names | `_${Names}`, AnyStyle>>
export type SheetOf<Definition> = Sheet<StyleNames<Definition>>

/** Merges records. The later ones win. With a spread, hundreds of names would take a slow phone 10 ms each time. */
export const merge = (...all: Variables[]): Variables => Object.assign(Object.create(null), ...all)

interface CachedSheet {
  definition: Definition
  resolved: Record<string, AnyStyle>
}

let variables: Variables = {}
const sheets: CachedSheet[] = []

const VARIABLE = /^(\$\w+)(?:\s*([-+*/])\s*(-?[\d.]+))?$/
const MEDIA = /^@media/
const WIDTH_LIMIT = /\((min|max)-width:\s*(\d+(?:\.\d+)?)\)/g

const calculate = {
  '+': (a: number, b: number) => a + b,
  '-': (a: number, b: number) => a - b,
  '*': (a: number, b: number) => a * b,
  '/': (a: number, b: number) => a / b,
}

function resolve(value: unknown, own: Variables): unknown {
  if (Array.isArray(value)) return value.map((entry) => resolve(entry, own))
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, resolve(entry, own)]))
  }
  const reference = typeof value === 'string' && VARIABLE.exec(value)
  if (!reference) return value
  const [, name, operator, operand] = reference
  const found = resolve(own[name!] ?? variables[name!], {})
  // A sheet with a wrong name must not break its page, so only that one property is left out.
  if (found === undefined) console.warn(`No theme variable is called ${name}`)
  if (found === undefined || !operator) return found
  return calculate[operator as keyof typeof calculate](Number(found), Number(operand))
}

function fitsScreen(query: string) {
  const {width} = Dimensions.get('window')
  return [...query.matchAll(WIDTH_LIMIT)].every(([, side, bound]) =>
    side === 'min' ? width >= Number(bound) : width <= Number(bound),
  )
}

/**
 * If a style has `flex`, a phone ignores its `flexGrow`, `flexShrink` and `flexBasis`, and a browser doesn't. This
 * writes `flex` as those three, so that the later style wins on both.
 */
export const writeOutFlex = ({flex, ...style}: AnyStyle): AnyStyle =>
  flex === undefined ? style : {flexGrow: flex, flexShrink: 1, flexBasis: '0%', ...style}

const isStyle = (name: string) => !name.startsWith('$') && !MEDIA.test(name)

function resolveStyle({definition}: CachedSheet, name: string) {
  const own = Object.fromEntries(Object.entries(definition).filter(([key]) => key.startsWith('$')))
  const fitting = Object.keys(definition).filter((key) => MEDIA.test(key) && fitsScreen(key))
  const blocks = [definition, ...fitting.map((query) => definition[query] as Definition)]
  const style = Object.assign({}, ...blocks.map((block) => writeOutFlex(resolve(block[name] ?? {}, own) as AnyStyle)))
  return StyleSheet.create({style}).style
}

function clearCache(cached: CachedSheet) {
  cached.resolved = {}
}

Dimensions.addEventListener('change', () => {
  sheets.filter(({definition}) => Object.keys(definition).some((name) => MEDIA.test(name))).forEach(clearCache)
})

export const stylesheet = {
  create(definition: object): Record<string, AnyStyle> {
    const cached: CachedSheet = {definition: definition as Definition, resolved: {}}
    sheets.push(cached)
    const blocks = [
      definition,
      ...Object.keys(definition).flatMap((key) => (MEDIA.test(key) ? cached.definition[key]! : [])),
    ]
    const sheet = {}
    for (const name of new Set(blocks.flatMap((block) => Object.keys(block).filter(isStyle)))) {
      const read = {enumerable: true, get: () => (cached.resolved[name] ??= resolveStyle(cached, name))}
      Object.defineProperties(sheet, {[name]: read, [`_${name}`]: read})
    }
    return sheet
  },
  /** Throws for an unknown name without a `fallback`. */
  value(name: string, fallback?: unknown): unknown {
    const value = variables[name] ?? fallback
    if (value === undefined) throw new Error(`No theme variable is called ${name}`)
    return resolve(value, {})
  },
  build(next: Variables) {
    const names = Object.keys(next)
    const isSame =
      names.length === Object.keys(variables).length && names.every((name) => next[name] === variables[name])
    if (isSame) return
    variables = merge(next)
    sheets.forEach(clearCache)
  },
}
