import {StyleSheet} from 'react-native'
import type {StyleProp} from 'react-native'
import {themes} from '@/constants/themes'
import {stylesheet} from '@/kit/theme/stylesheet'
import {ThemeManager} from '@/kit/theme'
import type {AnyStyle, Checked, Definition, KitVariable, SheetOf} from '@/kit/theme'

ThemeManager.inject(themes)

type Token = KitVariable | keyof typeof themes

/**
 * Creates a screen's styles. Texts that begin with "$" name a token of the theme; a misspelt token does not compile.
 * Call this once in a `style.ts`, never while drawing.
 */
export function createStyle<const Styles extends Definition>(definition: Styles & Checked<Styles, Token>) {
  return stylesheet.create(definition) as SheetOf<Styles>
}

/** Merges nested lists of styles into one plain style, in which later entries win. Without a style it is empty. */
export const flatStyle = (style: StyleProp<AnyStyle>): AnyStyle => StyleSheet.flatten(style) ?? {}

type Length = number | 'auto' | `${number}%`
type Size = Length | null | undefined

interface LayoutProps {
  width?: Size
  height?: Size
  size?: Size
  style?: StyleProp<AnyStyle>
}

/** The size of a picture or an icon: from its own props, else from its style, else from the defaults. */
export function getBoxSize({width, height, size, style}: LayoutProps, defaultWidth?: Length, defaultHeight?: Length) {
  const own = flatStyle(style)
  return {
    width: width ?? size ?? (own.width as Size) ?? defaultWidth,
    height: height ?? size ?? (own.height as Size) ?? defaultHeight,
  }
}
