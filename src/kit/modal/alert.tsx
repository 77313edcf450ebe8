import {useState} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {ActivityIndicator, Pressable, ScrollView, StyleSheet} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Flex} from '@/kit/flex'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {ThemeManager} from '@/kit/theme'
import {Fields} from './fields'
import type {FieldsProps, TypedValues} from './fields'
import {styles} from './style'

export interface Action {
  text?: string
  /** The dialog stays open until this calls `close`. The button shows a spinner until a returned promise has ended. */
  onPress?: (close: () => void, values: TypedValues) => unknown
  /** A background colour fills the whole button. */
  style?: StyleProp<TextStyle>
  cancel?: boolean
  /** Enter in a prompt's field presses this button. */
  confirm?: boolean
  /**
   * The back key and Escape press this button, unless a press on the mask closes the dialog. By default it is the
   * button that cancels, or the only one. Without such a button the keys just close the dialog.
   */
  escape?: boolean
}

type NamedAction = Action & {text: string}

export type AlertProps = PropsWithChildren<
  Pick<OverlayProps, 'visible' | 'portal' | 'height' | 'animation' | 'duration' | 'onEscape'> & {
    title?: ReactNode
    /** Names the record that the question is about. Stands below the title. */
    about?: string | null | undefined
    remark?: string | null
    actions?: Action[]
    /** By default, more than three buttons stand below each other. */
    direction?: 'row' | 'column'
    /** Shows the buttons alone, without title and text. */
    operation?: boolean
    render?: () => ReactNode
    close?: () => void
    /** Closes the dialog without an answer. The default is `close`. */
    dismiss?: () => void
    fields?: FieldsProps
    values?: TypedValues
    onMaskPress?: () => void
    style?: StyleProp<ViewStyle>
    maskStyle?: StyleProp<ViewStyle>
    locale?: Partial<KitTexts['Modal']>
    testID?: string
  }
>

export function Alert(props: AlertProps) {
  const {title, about, remark, children, render, operation, style, maskStyle, onMaskPress, testID, ...rest} = props
  const texts = getComponentLocale(props, 'Modal')
  const {
    close = () => {},
    dismiss = close,
    actions: given = [
      {cancel: true, onPress: () => close()},
      {confirm: true, onPress: () => close()},
    ],
    direction = given.length > 3 ? 'column' : 'row',
    fields,
    values = {},
    locale,
    ...overlayProps
  } = rest
  const actions = given.map(({text, ...action}) => ({
    text: text ?? (action.cancel || action.escape ? texts.cancel : texts.confirm),
    ...action,
  }))
  const hasHeader = !operation && !!(title || about || remark || children || fields)
  const [busy, setBusy] = useState<string>()
  async function press(action?: NamedAction) {
    if (!action || action.text === busy) return
    const result = action.onPress?.(close, values)
    if (!(result instanceof Promise)) return
    setBusy(action.text)
    await result.finally(() => setBusy(undefined))
  }
  const pressEnter = () => press(actions.find(({confirm}) => confirm))
  const takesEscape = ({escape, cancel, text}: Action) =>
    escape ?? (cancel || text === texts.cancel || actions.length === 1)
  const pressEscape = () => {
    const action = actions.find(takesEscape)
    if (action) press(action)
    else dismiss()
  }
  return (
    <Overlay
      {...overlayProps}
      label={typeof title === 'string' ? title : (remark ?? undefined)}
      // The title alone is often only "提示".
      announcement={[title, about, remark].filter((text) => typeof text === 'string').join('\n')}
      style={[styles.outer, maskStyle]}
      onPress={onMaskPress}
      onEscape={props.onEscape ?? onMaskPress ?? (render ? undefined : pressEscape)}
    >
      <Flex testID={testID} direction="column" align="stretch" style={[styles.alert, style]}>
        {hasHeader && (
          <ScrollView contentContainerStyle={styles.header} keyboardShouldPersistTaps="handled">
            {typeof title === 'string' ? <Text style={styles.title}>{title}</Text> : title}
            {!!about && (
              <Text numberOfLines={4} style={styles.about}>
                {about}
              </Text>
            )}
            {!!remark && <Text style={styles.remark}>{remark}</Text>}
            {children}
            {fields && <Fields {...fields} values={values} onSubmit={props.visible ? pressEnter : undefined} />}
          </ScrollView>
        )}
        {render ? (
          render()
        ) : (
          <Buttons {...{actions, hasHeader, busy}} isRow={direction === 'row' && !operation} onPress={press} />
        )}
      </Flex>
    </Overlay>
  )
}

interface ButtonsProps {
  actions: NamedAction[]
  /** The text of the button whose action is under way. */
  busy: string | undefined
  isRow: boolean
  hasHeader: boolean
  onPress: (action: NamedAction) => unknown
}

function Buttons({actions, busy, isRow, hasHeader, onPress}: ButtonsProps) {
  return (
    <Flex direction={isRow ? 'row' : 'column'} align="stretch" style={hasHeader && styles.buttons}>
      {actions.map((action, index) => {
        const {text, style, cancel, confirm} = action
        const {backgroundColor, ...textStyle} = StyleSheet.flatten(style) ?? {}
        return (
          <Pressable
            key={index}
            role="button"
            aria-busy={text === busy}
            onPress={() => onPress(action)}
            style={({pressed}) => [
              styles.button,
              isRow && styles.share,
              index < actions.length - 1 && (isRow ? styles.dividerRight : styles.dividerBelow),
              pressed && styles.pressed,
              !!backgroundColor && {backgroundColor},
            ]}
          >
            {text === busy && <ActivityIndicator size="small" color={ThemeManager.get('color_link') as string} />}
            <Text style={[styles.buttonText, cancel && styles.cancel, confirm && styles.confirm, textStyle]}>
              {text}
            </Text>
          </Pressable>
        )
      })}
    </Flex>
  )
}
