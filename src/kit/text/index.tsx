import {StyleSheet, Text as NativeText, TextInput as NativeTextInput} from 'react-native'
import type {TextInputProps, TextProps as NativeTextProps} from 'react-native'
import {DEFAULT_THEME_VARIABLES} from '@/kit/theme/variables'
import {system} from '@/platform/system'
import {tidyChildren} from './tidy'

export type {TextInputProps}

export interface TextProps extends NativeTextProps {
  /** Of a text that doesn't speak the app's language: screen readers ask for it. */
  lang?: 'zh-CN'
}

// The phone's font-size setting leaves the app's texts as they are: prices and buttons keep their room.

export function Text({lang, ...props}: TextProps & {ref?: React.Ref<NativeText>}) {
  const isCut = (props.numberOfLines ?? 0) > 1
  const style = system.isBrowser ? [styles.font, isCut && styles.cut, props.style] : props.style
  return (
    <NativeText allowFontScaling={false} {...(lang && {lang, accessibilityLanguage: lang})} {...props} style={style}>
      {tidyChildren(props.children, props.numberOfLines)}
    </NativeText>
  )
}

export function TextInput({style, ...props}: TextInputProps & {ref?: React.Ref<NativeTextInput>}) {
  // Without a colour the browser writes the placeholder as black as what was typed, and a dark Android phone all in white.
  return (
    <NativeTextInput
      allowFontScaling={false}
      placeholderTextColor={DEFAULT_THEME_VARIABLES.color_text_placeholder}
      {...props}
      style={[styles.input, style]}
    />
  )
}

const styles = StyleSheet.create({
  // The library names seven fonts, and the browser looks for each in every size: 20 ms before a list's first rows.
  // Where the system's own lacks Chinese, the second spares it a search through all fonts for each text.
  // Left to itself, the browser takes the direction of a whole sentence from the first name in it.
  font: {fontFamily: 'system-ui, "Noto Sans CJK SC"', writingDirection: 'ltr'},
  // On a phone a text of some lines gives way to what stands beside it. In the browser it would be as wide as its longest word.
  cut: {minWidth: 0},
  // The outline is the browser's own ring, which ignores a width of 0 alone.
  // In the browser a field without a position lies below what stands around it, and gets no press.
  input: {position: 'relative', color: DEFAULT_THEME_VARIABLES.color_text_base, outlineStyle: 'solid', outlineWidth: 0},
})
