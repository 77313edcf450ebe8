import {StyleSheet, Text as NativeText, TextInput as NativeTextInput} from 'react-native'
import type {TextInputProps, TextProps} from 'react-native'

export type {TextInputProps, TextProps}

// The phone's font-size setting leaves the app's texts as they are: prices and buttons keep their room.

export function Text(props: TextProps & {ref?: React.Ref<NativeText>}) {
  return <NativeText allowFontScaling={false} {...props} />
}

export function TextInput({style, ...props}: TextInputProps & {ref?: React.Ref<NativeTextInput>}) {
  return <NativeTextInput allowFontScaling={false} {...props} style={[styles.input, style]} />
}

const styles = StyleSheet.create({
  input: {outlineStyle: 'solid', outlineWidth: 0}, // the browser's own ring, which ignores a width of 0 alone
})
