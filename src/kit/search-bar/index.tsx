/*
 * Draws a search field with an icon, a button that clears it and, if wanted, a button that
 * cancels. The bar keeps the text itself: typing, submitting and the two buttons change `text`,
 * and then the caller's handler is called. After the first drawing, `value` only steps in when it
 * changes to a text that isn't empty. `useFocus` tells whether the field counts as focused, which
 * decides together with `showCancelButton` whether the cancel button is drawn.
 */
import {cloneElement, useRef, useState} from 'react'
import type {ReactElement} from 'react'
import {Pressable, View} from 'react-native'
import type {StyleProp, TextInputInstance, TextStyle, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {keepFocus} from '@/kit/input-item/keep-focus'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {Text, TextInput} from '@/kit/text'
import type {TextInputProps} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'
import {useFocus} from './use-focus'

/**
 * The bar clones a caller's icon to position it, so the icon has to accept a `style`. False stands
 * for no icon, and leaving the prop out gives the built-in one.
 */
type Icon = ReactElement<{style?: StyleProp<ViewStyle>}> | false

interface SearchBarProps extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'onSubmitEditing'> {
  /** A new text replaces what was typed. An empty one changes nothing. */
  value?: string
  /** The button shows while the field has the focus. */
  showCancelButton?: boolean
  /**
   * Null leaves the button without a text, but its spoken name then falls back to the locale's.
   */
  cancelText?: string | null
  searchIcon?: Icon
  /** An icon of the caller's own has to handle its presses. */
  clearIcon?: Icon
  disabled?: boolean
  /** Called when the person types. The two buttons call `onCancel` and `onClear` instead. */
  onChange?: (text: string) => void
  onSubmit?: (text: string) => void
  onCancel?: () => void
  onClear?: () => void
  /**
   * Goes on the text input; `wrapperStyle` goes on the outermost view.
   */
  style?: StyleProp<TextStyle>
  wrapperStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  locale?: Partial<KitTexts['SearchBar']>
}

export function SearchBar({value = '', defaultValue = '', disabled = false, locale, ...props}: SearchBarProps) {
  const texts = getComponentLocale({locale}, 'SearchBar')
  const {showCancelButton, cancelText = texts.cancel, searchIcon, clearIcon, ...rest} = props
  // What is left in `field` is spread over defaults such as `returnKeyType`, so a caller can
  // replace them. The bar's own handlers, `ref` and `testID` come later and win.
  const {onChange, onSubmit, onFocus, onBlur, onCancel, onClear, wrapperStyle, style, styles: own, ...field} = rest
  const styles = themed(sheet, own)
  const input = useRef<TextInputInstance>(null)
  const {isFocused, setFocused, handlers} = useFocus({onFocus, onBlur})

  const [text, setText] = useState(value || defaultValue)
  const [given, setGiven] = useState(value)
  // `given` follows `value` even when that is empty. So after 感冒, an empty value and 感冒 again, the
  // last one counts as a change and replaces the typed text.
  if (value !== given) {
    setGiven(value)
    if (value) setText(value)
  }

  const clear = () => {
    setText('')
    onClear?.()
  }
  const cancel = () => {
    setText('')
    // Hides the button at once, without the wait that `useFocus` adds when the field loses the
    // focus.
    setFocused(false)
    onCancel?.()
  }
  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <Pressable accessible={false} tabIndex={-1} onPress={() => input.current?.focus()} style={styles.inputWrapper}>
        <View style={styles.reach} collapsable={false} />
        {searchIcon ? (
          cloneElement(searchIcon, {style: styles.searchIcon})
        ) : searchIcon === false ? null : (
          <KitIcon testID="search-bar-search" name="search" size={24} color="#8C8C8C" style={styles.searchIcon} />
        )}
        <TextInput
          aria-label={field.placeholder}
          editable={!disabled}
          returnKeyType="search"
          underlineColorAndroid="transparent"
          {...field}
          {...handlers}
          ref={input}
          testID="search-bar-input"
          value={text}
          onChangeText={(typed) => {
            setText(typed)
            // After a press on "cancel" the field may still have the focus. The next letter brings the button back.
            setFocused(true)
            onChange?.(typed)
          }}
          onSubmitEditing={({nativeEvent}) => {
            setText(nativeEvent.text)
            onSubmit?.(nativeEvent.text)
          }}
          style={[styles.input, style]}
        />
        {!!text && <ClearButton icon={clearIcon} onPress={clear} styles={styles} />}
      </Pressable>
      {showCancelButton && isFocused && (
        <Pressable
          testID="search-bar-cancel"
          role="button"
          aria-label={cancelText || texts.cancel}
          onPress={cancel}
          {...keepFocus}
          style={({pressed}) => [styles.cancelTextContainer, pressed && styles.pressed]}
        >
          <View style={styles.cancelReach} collapsable={false} />
          <Text style={styles.cancelText}>{cancelText}</Text>
        </Pressable>
      )}
    </View>
  )
}

function ClearButton({icon, onPress, styles}: {icon?: Icon; onPress: () => void; styles: typeof sheet}) {
  const {clear: name} = getComponentLocale({}, 'SearchBar')
  if (icon === false) return null
  // `cloneElement` replaces the icon's own `style` instead of merging the two.
  if (icon) return cloneElement(icon, {style: styles.clearIcon})
  return (
    <Pressable
      testID="search-bar-clear"
      role="button"
      aria-label={name}
      onPress={onPress}
      {...keepFocus}
      style={({pressed}) => [styles.clearIcon, pressed && styles.pressed]}
    >
      <View style={styles.clearReach} collapsable={false} />
      <KitIcon name="error" size={16} color={['#C2C2C2', '#ffffff']} />
    </Pressable>
  )
}
