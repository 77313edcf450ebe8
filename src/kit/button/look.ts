import {StyleSheet} from 'react-native'
import type {StyleProp} from 'react-native'
import {upperFirst} from 'es-toolkit/string/upperFirst'
import type {AnyStyle} from '@/kit/theme'
import type {styles} from './style'

type Sheet = typeof styles

export interface Look {
  /** With any other name the button only has the styles of its size. */
  type: 'default' | 'primary' | 'secondary' | 'warning' | 'ghost' | (string & {})
  size: 'large' | 'medium' | 'small'
  disabled?: boolean | undefined
  capsule?: boolean | undefined
  full?: boolean | undefined
  transparent?: boolean | undefined
  /** A round button that floats over the page at `offset`. */
  suspension?: boolean | undefined
  offset?: StyleProp<AnyStyle>
  activeStyle?: StyleProp<AnyStyle>
}

/**
 * Returns the style if it applies. Unlike `&&`, this also reads a style that doesn't apply yet. The first reading adds the
 * style to the page, which takes a browser long, and a press that disables the button shouldn't have to wait for that.
 */
const when = (applies: boolean | undefined, style: AnyStyle | undefined) => applies && style

const entry = (sheet: Sheet, name: string) => (sheet as Record<string, AnyStyle>)[name]

export function getButtonTextStyles({type, size, disabled, transparent}: Look, isPressed: boolean, sheet: Sheet) {
  if (transparent) {
    return [
      sheet.transparentRawText,
      entry(sheet, `transparent${upperFirst(size)}RawText`),
      isPressed && sheet.transparentActiveRawText,
      disabled && sheet.transparentDisabledRawText,
    ]
  }
  return [
    entry(sheet, `${size}RawText`),
    entry(sheet, `${type}RawText`),
    isPressed && entry(sheet, `${type}HighlightText`),
    when(disabled, entry(sheet, `${type}DisabledRawText`)),
  ]
}

export function getButtonWrapperStyles(look: Look, isPressed: boolean, sheet: Sheet): StyleProp<AnyStyle> {
  const {type, size, disabled, capsule, full, transparent, suspension, offset, activeStyle} = look
  const rest = entry(sheet, `${type}Raw`)
  if (suspension) return [sheet.wrapperStyle, sheet.circleRaw, rest, offset]
  const sized = entry(sheet, `${size}Raw`)
  if (transparent) return [sheet.wrapperStyle, sheet.transparent, sized, full && sheet.full]
  return [
    sheet.wrapperStyle,
    sized,
    rest,
    capsule && entry(sheet, `capsule${upperFirst(size)}`),
    isPressed && [entry(sheet, `${type}Highlight`), activeStyle],
    full && sheet.full,
    when(disabled, entry(sheet, `${type}DisabledRaw`)),
  ]
}

/** This also covers a colour that the caller gave the button at rest. */
export function getUnderlay({type, transparent, activeStyle}: Look, sheet: Sheet) {
  if (transparent) return undefined
  return StyleSheet.flatten(activeStyle)?.backgroundColor ?? entry(sheet, `${type}Highlight`)?.backgroundColor
}
