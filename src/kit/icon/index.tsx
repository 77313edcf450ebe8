import {StyleSheet} from 'react-native'
import type {DimensionValue, StyleProp, ViewStyle} from 'react-native'
import {later} from '@/platform/later'
import {Vector} from '@/platform/vector'
import {IconRegistry} from './registry'
import type {GlyphName, IconName} from './registry'

export type {IconName}

export const IconSize = {xxs: 15, xs: 18, sm: 21, md: 22, lg: 36}

interface Look {
  size?: keyof typeof IconSize | number | undefined
  /** A list gives each path of the icon its own colour. */
  color?: string | readonly string[] | null | undefined
  style?: StyleProp<ViewStyle>
  width?: DimensionValue | undefined
  height?: DimensionValue | undefined
  testID?: string | undefined
}

export type KitIconProps = Look & {
  /** The icon's name, if it is known only while the app runs. An unknown name draws nothing. */
  type?: string | undefined
} & (
    | {name?: IconName | undefined; svg?: true | undefined}
    /** With `svg={false}` the icon has only one colour, and comes from a larger table. */
    | {name?: GlyphName | undefined; svg: false}
  )

const defaults = {type: '', size: 22, svg: true}

export function KitIcon({name, type = defaults.type, size = defaults.size, svg = defaults.svg, ...look}: KitIconProps) {
  const icon = {...look, size, name: name || type}
  if (svg) return <Drawing kind="svg" {...icon} />
  return <Glyph kind="iconfont" {...icon} color={icon.color || '#666'} />
}

KitIcon.get = IconRegistry.get
KitIcon.load = IconRegistry.load
KitIcon.configs = (changes: Partial<typeof defaults>) => {
  Object.assign(defaults, changes)
}

type DrawingProps = Look & {kind: 'svg' | 'iconfont'; name: string}

function Drawing({kind, name, size, color, style, width, height, testID}: DrawingProps) {
  const table = IconRegistry.get(kind)
  const icon = table[name]
  const paths = Array.isArray(icon) ? icon : []
  const placed = StyleSheet.flatten(style)
  const edge = (typeof size === 'string' ? IconSize[size] : size) || 22
  const across = placed?.width || width
  return (
    <Vector
      viewBox={(paths.length && table.viewBox?.[name]) || '0 0 1024 1024'}
      paths={paths.map(({d, fill}, index) => ({d, fill: Array.isArray(color) ? color[index] : color || fill}))}
      style={{...placed, width: across || edge, height: placed?.height || height || across || edge}}
      testID={testID}
    />
  )
}

async function loadGlyphs() {
  IconRegistry.load('iconfont', (await import('./glyphs')).icons)
  return {default: Drawing}
}

// An icon whose table can't be loaded stays empty, so that the page still works.
const empty = (icon: DrawingProps) => <Drawing {...icon} kind="svg" name="" />

const Glyph = later(loadGlyphs, {loading: empty, failed: empty})
