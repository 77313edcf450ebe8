import {memo} from 'react'
import {StyleSheet} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import type {KitIconProps} from '@/kit/icon'
import {later} from '@/platform/later'
import type {icons} from './icons'

type NameOf<Key> = Key extends `icon-${infer Name}` ? Name | Key : never

/** "right" and "icon-right" are the same icon. Add new icons in scripts/icons/app.ts. */
export type IconType = NameOf<keyof typeof icons>

export interface IconProps {
  type?: IconType | undefined
  /** "xxs" to "lg", or a number. */
  size?: string | number | undefined
  width?: number | undefined
  height?: number | undefined
  /** Without a colour, each icon has its own. */
  color?: string | undefined
  style?: StyleProp<TextStyle>
}

const sizes: Record<string, number> = {xxs: 15, xs: 18, sm: 21, md: 22, big: 28, lg: 36}

export const Icon = memo(function Icon({type: name, size, width, height, color, style}: IconProps) {
  const type = name ?? ''
  const {color: textColor, ...placed} = StyleSheet.flatten(style) ?? {}
  const edge = typeof size === 'string' ? (sizes[size] ?? Number(size)) : size
  const look: KitIconProps = {
    width: width || edge || placed.width || 22,
    height: height || edge || placed.height || 22,
    color: color || (textColor as string | undefined),
    style: placed,
  }
  return <Drawing type={type.includes('icon-') ? type : `icon-${type}`} {...look} />
})

async function loadDrawings() {
  KitIcon.load('svg', (await import('./icons')).icons)
  return {default: KitIcon}
}

// The shop's icons load after the start. Until then the kit's icon of the same name shows, so the first header has its
// arrow at once.
const drawKitIcon = ({type, ...look}: KitIconProps) => <KitIcon type={type?.replace('icon-', '')} {...look} />

const Drawing = later(loadDrawings, {loading: drawKitIcon, failed: drawKitIcon})
