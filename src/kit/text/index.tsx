import {StyleSheet, Text as NativeText, TextInput as NativeTextInput} from 'react-native'
import type {TextInputInstance, TextInputProps, TextInstance, TextProps as NativeTextProps} from 'react-native'
import {DEFAULT_THEME_VARIABLES} from '@/kit/theme/variables'
import {system} from '@/platform/system'
import {tidyChildren} from './tidy'

export type {TextInputProps}

export interface TextProps extends NativeTextProps {
  /** The language of a text that isn't in the app's language. Screen readers need it. */
  lang?: 'zh-CN'
}

// The phone's font-size setting doesn't change the app's texts, so that prices and buttons keep their room.

export function Text({lang, ...props}: TextProps & {ref?: React.Ref<TextInstance>}) {
  const isCut = (props.numberOfLines ?? 0) > 1
  const style = system.isBrowser ? [styles.font, isCut && styles.cut, props.style] : props.style
  return (
    <NativeText allowFontScaling={false} {...(lang && {lang, accessibilityLanguage: lang})} {...props} style={style}>
      {tidyChildren(props.children, props.numberOfLines)}
    </NativeText>
  )
}

export function TextInput({style, ...props}: TextInputProps & {ref?: React.Ref<TextInputInstance>}) {
  // Without a colour of its own, a placeholder in the browser would be as black as typed text, and typed text on a dark
  // Android phone would be white.
  return (
    <NativeTextInput
      allowFontScaling={false}
      placeholderTextColor={DEFAULT_THEME_VARIABLES.color_text_placeholder}
      {...props}
      style={[styles.input, style]}
    />
  )
}

export const getFocusedField = () => NativeTextInput.State.currentlyFocusedInput()

// The library names seven fonts, and the browser looks for each in every size: 20 ms before the first rows of a list.
// Where the system's font lacks Chinese, the second font saves a search through all fonts for each text.
const BROWSER_FONT = {fontFamily: 'system-ui, "Noto Sans CJK SC"'}

const styles = StyleSheet.create({
  // Without `writingDirection` the browser takes the direction of a whole sentence from the first name in it.
  font: {...BROWSER_FONT, writingDirection: 'ltr'},
  // On a phone, a text of several lines shrinks to leave room for its neighbours. In the browser it needs this to do
  // so.
  cut: {minWidth: 0},
  // The browser's default outline ignores `outlineWidth`, so the outline gets a style too.
  // In the browser a field without a position lies below its neighbours, and gets no presses. Without `minWidth` it
  // never gets narrower than 20 letters, and pushes its neighbours out of a narrow screen.
  input: {
    position: 'relative',
    minWidth: 0,
    color: DEFAULT_THEME_VARIABLES.color_text_base,
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...(system.isBrowser && BROWSER_FONT),
  },
})
