/*
 * Works out the size of the carousel and its items from the style, the given measures and the
 * measured width. Percentages become numbers through toNumber. A height that can't be resolved
 * stays undefined, which leaves a horizontal carousel as high as its items.
 */
import {StyleSheet} from 'react-native'
import type {DimensionValue, StyleProp, ViewStyle} from 'react-native'

export interface Measures {
  vertical?: boolean
  /** The width and height from which percentages in `style` are calculated. */
  sliderWidth?: number
  sliderHeight?: number
  itemWidth?: number
  itemHeight?: number
  /** Makes the items smaller, so that their neighbours show on both sides. */
  cellSpacing?: number
  style?: StyleProp<ViewStyle>
}

export function getSizes({vertical, cellSpacing = 0, style, ...given}: Measures, fullWidth: number) {
  const wanted = StyleSheet.flatten(style)
  // With || a width or height of 0 counts as not given.
  const asked = {width: wanted?.width || '100%', height: wanted?.height || '100%'}
  const width = toNumber(asked.width, given.sliderWidth || fullWidth)
  const height = toNumber(asked.height, given.sliderHeight)

  if (vertical) {
    if (typeof asked.height !== 'number') warn('height', asked.height)
    // A cellSpacing other than 0 overrides itemHeight, and an unknown height counts as 0.
    const itemHeight = (!cellSpacing && given.itemHeight) || (height ?? 0) - 2 * cellSpacing
    return {width, height, item: {width: given.itemWidth, height: itemHeight}}
  }
  if (width === undefined) warn('width', asked.width)
  const itemWidth = (!cellSpacing && given.itemWidth) || (width ?? fullWidth) - 4 * cellSpacing
  return {width: width ?? fullWidth, height, item: {width: itemWidth, height: given.itemHeight}}
}

const warn = (side: string, size: unknown) =>
  console.warn(`style.${side}=${String(size)}, but ${side} is required number.`)

/**
 * '50%' of 400 gives 200. Other strings, such as 'auto', and percentages without a base give
 * undefined.
 */
function toNumber(size: DimensionValue | object, base: number | undefined) {
  if (typeof size === 'number') return size
  const percentage = typeof size === 'string' && size.endsWith('%') ? parseInt(size) : NaN
  return base === undefined || Number.isNaN(percentage) ? undefined : (base * percentage) / 100
}
