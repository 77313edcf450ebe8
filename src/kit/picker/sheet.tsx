import {cloneElement, isValidElement, use, useRef, useState} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import type {Arrange} from './options'
import {styles as sheet} from './style'
import {PickerToolbar} from './toolbar'
import type {ToolbarProps} from './toolbar'
import {useChoice} from './use-choice'
import {Wheel} from './wheel'
import type {WheelHandle} from './wheel'

export interface PickerSheetProps<Value> extends ToolbarProps, Pick<OverlayProps, 'animation'> {
  /** A new list turns the wheels to it, unless the person has turned them already. */
  value?: readonly Value[] | null
  defaultValue?: readonly Value[] | Value
  /** Opens and closes the sheet. A person can do both too, so set this back in `onConfirm` and `onCancel`. */
  visible?: boolean
  /** What screen readers call each wheel. Without this, each has the name of the sheet. */
  wheelNames?: readonly string[]
  maskClosable?: boolean
  /** If this is false, the sheet stays open until `onConfirm` calls `close`. */
  autoCloseAfterConfirm?: boolean
  /** The trigger shows this text in place of the selection. */
  extra?: string
  onChange?: (selection: Value[]) => void
  onConfirm?: (selection: Value[], close: () => void) => void
  onCancel?: () => void
  /**
   * The trigger: one element that opens the sheet when it is pressed. It gets `onPress`, the selection in words as
   * `result`, and the same as `extra`, which a row of a list shows at its end.
   */
  children?: ReactNode
  overlayStyle?: StyleProp<ViewStyle>
  maskStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  locale?: Partial<KitTexts['Picker']>
}

type Props<Value> = PickerSheetProps<Value> & {
  arrange: Arrange<Value>
  /** The selection in words, or undefined if it can't be told yet. */
  describe: (selection: readonly Value[]) => string | undefined
}

export function PickerSheet<Value>({visible = false, autoCloseAfterConfirm = true, ...props}: Props<Value>) {
  const {animation = 'fadeInUp', title, onConfirm, onCancel, extra} = props
  const texts = getComponentLocale(props, 'Picker')
  const styles = themed(sheet, props.styles)
  const insets = use(SafeAreaInsetsContext)

  const [isOpen, setOpen] = useState(visible)
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    setOpen(visible)
  }
  const wheel = useRef<WheelHandle<Value>>(null)
  const {label, selection, choose} = useChoice(props)

  const close = () => setOpen(false) // The wheels go with the sheet, and with them a choice that was not confirmed.
  const confirm = () => {
    const chosen = wheel.current!.settle()
    if (autoCloseAfterConfirm) close()
    choose(chosen)
    onConfirm?.(chosen, close)
  }
  const cancel = () => {
    close()
    onCancel?.()
  }

  return (
    <>
      <Trigger label={label} extra={extra} onOpen={() => setOpen(true)}>
        {props.children}
      </Trigger>
      <Overlay
        visible={isOpen}
        animation={animation}
        label={typeof title === 'string' ? title : undefined}
        style={props.overlayStyle}
        onPress={props.maskClosable ? close : undefined}
        onEscape={cancel}
      >
        <View style={[styles.pickerFlex, styles.pickerWrap]}>
          <View style={[styles.pickerOperation, {paddingBottom: insets?.bottom}]}>
            <PickerToolbar
              title={title}
              cancelText={props.cancelText ?? texts.cancel}
              confirmText={props.confirmText ?? texts.confirm}
              titleStyle={props.titleStyle}
              cancelStyle={props.cancelStyle}
              confirmStyle={props.confirmStyle}
              styles={styles}
              onCancel={cancel}
              onConfirm={confirm}
            />
            <Wheel
              ref={wheel}
              arrange={props.arrange}
              value={selection}
              onChange={props.onChange}
              label={typeof title === 'string' ? title : undefined}
              names={props.wheelNames}
              maskStyle={props.maskStyle}
            />
          </View>
        </View>
      </Overlay>
    </>
  )
}

interface TriggerProps {
  label: string
  extra?: string
  onOpen: () => void
  children: ReactNode
}

type Press = (event?: GestureResponderEvent) => void

function Trigger({label, extra, onOpen, children}: TriggerProps) {
  if (!isValidElement(children)) return null
  const trigger = children as ReactElement<{onPress?: Press; extra?: ReactNode; result?: string}>
  const open: Press = (event) => {
    event?.preventDefault?.()
    event?.stopPropagation?.()
    onOpen()
    trigger.props.onPress?.(event)
  }
  // The outer Pressable is for triggers that ignore `onPress`. Keyboard and screen reader only know the trigger inside.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={open}>
      {cloneElement(trigger, {onPress: open, extra: extra || label || trigger.props.extra, result: label})}
    </Pressable>
  )
}
