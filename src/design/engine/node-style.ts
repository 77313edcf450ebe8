import type {DimensionValue, ViewStyle} from 'react-native'
import type {NodeStyles} from '@/api/design'
import {lengthOf} from '@/utils/scale'

const LENGTH = /^(margin|padding|(top|right|bottom|left|width|height|fontSize|gap)$)|(Radius|Width|Height|Gap)$/
/** Only these may be percentages: phones refuse them for borders and fonts, and widgets calculate with the margins. */
const EXTENT = /^(top|right|bottom|left|(min|max)?(width|height))$/i
const NUMBER = /^(opacity|shadowOpacity|elevation|zIndex|aspectRatio|flex|flexGrow|flexShrink)$/
const ALIGNMENT = /^(flex-start|flex-end|center|stretch|baseline)$/
const WORDS = new Map([
  ['position', /^(absolute|relative)$/],
  ['display', /^(none|flex)$/],
  ['overflow', /^(visible|hidden)$/],
  ['borderStyle', /^(solid|dotted|dashed)$/],
  ['boxShadow', /\d/],
  ['flexDirection', /^(row|column)(-reverse)?$/],
  ['flexWrap', /^(nowrap|wrap|wrap-reverse)$/],
  ['justifyContent', /^(flex-start|flex-end|center|space-(between|around|evenly))$/],
  ['alignItems', ALIGNMENT],
  ['alignSelf', ALIGNMENT],
])
const TRANSFORM = /\b(translate|scale|rotate|skew)([XYZ]|3d)?\(([^()]*)\)/g

const angleOf = (text: string) => lengthOf(text) + (text.includes('rad') ? 'rad' : 'deg')

/** Reads a transform such as "translate(10px, 20px) rotate(45deg)", as far as a phone can draw it. */
function transformOf(text: string) {
  return [...text.matchAll(TRANSFORM)].flatMap(([, name, axis = '', list]) => {
    const values = list.split(',', 2).map((value) => (name === 'rotate' || name === 'skew' ? angleOf : lengthOf)(value))
    if (name === 'rotate' ? axis === '3d' : axis === 'Z') return []
    if (name === 'rotate' || axis === 'X' || axis === 'Y') return [{[name + axis]: values[0]}]
    if (name === 'scale' && values.length === 1) return [{scale: values[0]}]
    return values.map((value, index) => ({[name + 'XY'[index]]: value}))
  })
}

/**
 * Undefined for a value that phones don't know: Android crashes on a text where it expects a number, and on some words.
 */
function valueOf(key: string, value: unknown) {
  if (typeof value !== 'string' && typeof value !== 'number') return undefined
  const text = String(value).trim()
  if (LENGTH.test(key)) {
    if (Number.isNaN(parseFloat(text))) return undefined // Words such as "auto" leave the length to the layout.
    return EXTENT.test(key) && text.endsWith('%') ? `${lengthOf(text)}%` : lengthOf(text)
  }
  if (NUMBER.test(key)) return text && Number.isFinite(Number(text)) ? Number(text) : undefined
  if (typeof value !== 'string' || !text) return undefined
  if (key !== 'transform') return key.endsWith('Color') || WORDS.get(key)?.test(text) ? text : undefined
  const steps = transformOf(text)
  return steps.length ? steps : undefined
}

/** The page designer's CSS as the style of a view. `backgroundOf` reads the picture behind a container. */
export function styleOf(styles?: NodeStyles): ViewStyle {
  const entries = Object.entries(styles ?? {}).map(([key, value]) => [key, valueOf(key, value)])
  const style: ViewStyle = Object.fromEntries(entries.filter(([, value]) => value !== undefined))
  const {width, position, margin, marginHorizontal, marginLeft, marginRight} = style
  const hasMargins = !!(margin || marginHorizontal || marginLeft || marginRight)
  if (width !== '100%' || position === 'absolute' || !hasMargins) return style
  // The margins would push a full width over the screen's edge. A stretched view fills the room between them.
  return {...style, width: undefined, alignSelf: 'stretch'}
}

const inPoints = (length: ViewStyle['height']) => (typeof length === 'number' ? length : undefined)

/**
 * The style of a node on a page that scrolls. A container there grows with its content, so its height is only the least
 * one. Percentages are dropped, because they would be parts of the whole page, and leave screens of it blank.
 */
export function growingStyle(style: ViewStyle, isContainer: boolean): ViewStyle {
  if (style.position === 'absolute') return style
  const height = inPoints(style.height)
  const minHeight = inPoints(style.minHeight)
  if (!isContainer || height === undefined) return {...style, height, minHeight}
  const least = Math.min(height, inPoints(style.maxHeight) ?? height) // A larger `minHeight` would win over `maxHeight`.
  return {...style, height: undefined, minHeight: Math.max(least, minHeight ?? 0)}
}

export function backgroundOf(styles?: NodeStyles): {uri: string; height: DimensionValue} | undefined {
  const uri = /url\([\s'"]*([^'"()]+)/.exec(String(styles?.backgroundImage))?.[1]
  if (!uri) return undefined
  const [, height = ''] = String(styles?.backgroundSize).trim().split(/\s+/)
  if (height.includes('px')) return {uri, height: lengthOf(height)}
  return {uri, height: `${lengthOf(height) || 100}%`}
}
