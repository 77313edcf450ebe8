import {StyleSheet, Text as NativeText, TextInput as NativeTextInput} from 'react-native'
import type {TextInputProps, TextProps} from 'react-native'
import {DEFAULT_THEME_VARIABLES} from '@/kit/theme/variables'
import {system} from '@/platform/system'

export type {TextInputProps, TextProps}

// The phone's font-size setting leaves the app's texts as they are: prices and buttons keep their room.

export function Text(props: TextProps & {ref?: React.Ref<NativeText>}) {
  const style = system.isBrowser ? [styles.font, props.style] : props.style
  return <NativeText allowFontScaling={false} {...props} style={style} />
}

export function TextInput({style, ...props}: TextInputProps & {ref?: React.Ref<NativeTextInput>}) {
  // Without a colour the browser writes the placeholder as black as what was typed, and a dark Android phone all in white.
  return (
    <NativeTextInput allowFontScaling={false} placeholderTextColor="#A1A1A1" {...props} style={[styles.input, style]} />
  )
}

const styles = StyleSheet.create({
  // The library names seven fonts, and the browser looks for each in every size: 20 ms before a list's first rows.
  // Where the system's own lacks Chinese, the second spares it a search through all fonts for each text.
  font: {fontFamily: 'system-ui, "Noto Sans CJK SC"'},
  // The outline is the browser's own ring, which ignores a width of 0 alone.
  input: {color: DEFAULT_THEME_VARIABLES.color_text_base, outlineStyle: 'solid', outlineWidth: 0},
})
