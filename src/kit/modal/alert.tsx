import type {PropsWithChildren, ReactNode} from 'react'
import {Pressable, ScrollView, StyleSheet} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Flex} from '@/kit/flex'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {styles} from './style'

/** What a prompt's fields hold, by their names. A field that was never changed has no entry. */
export type TypedValues = Record<string, string | undefined>

export interface Action {
  text: string
  /** The dialog stays until this calls `close`. */
  onPress?: (close: () => void, values: TypedValues) => void
  /** Of the text; a background fills the whole button. */
  style?: StyleProp<TextStyle>
  /** Drawn quietly. */
  cancel?: boolean
  /** Drawn as the main one. */
  confirm?: boolean
}

export type AlertProps = PropsWithChildren<
  Pick<OverlayProps, 'visible' | 'portal' | 'height' | 'animation' | 'duration'> & {
    title?: ReactNode
    remark?: string | null
    /** "Cancel" and "confirm" unless given. */
    actions?: Action[]
    /** Of the buttons. More than three stand below each other unless told otherwise. */
    direction?: 'row' | 'column'
    /** Nothing but buttons. */
    operation?: boolean
    /** Draws something else in place of the buttons. */
    render?: () => ReactNode
    close?: () => void
    values?: TypedValues
    onMaskPress?: () => void
    style?: StyleProp<ViewStyle>
    maskStyle?: StyleProp<ViewStyle>
    locale?: Partial<KitTexts['Modal']>
    testID?: string
  }
>

export function Alert(props: AlertProps) {
  const {title, remark, children, render, operation, style, maskStyle, onMaskPress, testID, ...rest} = props
  const {actions, direction, close, values, locale, ...overlayProps} = rest
  const hasHeader = !operation && !!(title || remark || children)
  return (
    <Overlay
      {...overlayProps}
      label={typeof title === 'string' ? title : (remark ?? undefined)}
      style={[styles.outer, maskStyle]}
      onPress={onMaskPress}
    >
      <Flex testID={testID} direction="column" align="stretch" style={[styles.alert, style]}>
        {hasHeader && (
          <ScrollView contentContainerStyle={styles.header} keyboardShouldPersistTaps="handled">
            {typeof title === 'string' ? <Text style={styles.title}>{title}</Text> : title}
            {typeof remark === 'string' && <Text style={styles.remark}>{remark}</Text>}
            {children}
          </ScrollView>
        )}
        {render ? render() : <Buttons {...props} hasHeader={hasHeader} />}
      </Flex>
    </Overlay>
  )
}

function Buttons({hasHeader, operation, close = () => {}, values = {}, ...props}: AlertProps & {hasHeader: boolean}) {
  const texts = getComponentLocale(props, 'Modal')
  const {
    actions = [
      {text: texts.cancel, cancel: true, onPress: () => close()},
      {text: texts.confirm, confirm: true, onPress: () => close()},
    ],
    direction = actions.length > 3 ? 'column' : 'row',
  } = props
  const isRow = direction === 'row' && !operation
  return (
    <Flex direction={isRow ? 'row' : 'column'} align="stretch" style={hasHeader && styles.buttons}>
      {actions.map(({text, style, cancel, confirm, onPress}, index) => {
        const {backgroundColor, ...textStyle} = StyleSheet.flatten(style) ?? {}
        return (
          <Pressable
            key={index}
            role="button"
            onPress={() => onPress?.(close, values)}
            style={({pressed}) => [
              styles.button,
              isRow && styles.share,
              index < actions.length - 1 && (isRow ? styles.dividerRight : styles.dividerBelow),
              pressed && styles.pressed,
              !!backgroundColor && {backgroundColor},
            ]}
          >
            <Text style={[styles.buttonText, cancel && styles.cancel, confirm && styles.confirm, textStyle]}>
              {text}
            </Text>
          </Pressable>
        )
      })}
    </Flex>
  )
}
