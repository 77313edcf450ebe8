import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Flex} from '@/kit/flex'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import {openLayer, Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {Alert} from './alert'
import type {AlertProps} from './alert'
import type {FieldsProps, TypedValues} from './fields'
import {styles as sheet} from './style'

export type ModalProps = Omit<AlertProps, 'portal' | 'close' | 'dismiss' | 'fields' | 'values' | 'onMaskPress'> & {
  popup?: boolean
  placement?: 'bottom' | 'top' | 'left' | 'right'
  alert?: boolean
  /** Leaves out the dark mask. The page behind still can't be pressed. */
  transparent?: boolean
  maskClosable?: boolean
  /** Shows a cross above the content. Popups and alerts have none. */
  closable?: boolean
  /** Called by a press on the mask or the cross, and by Escape. The modal stays until `visible` is false. */
  onClose?: () => void
  /** The styles of popups and free content. An alert ignores them. */
  styles?: StyleOverrides<typeof sheet>
}

const entrances = {bottom: 'slideInUp', top: 'slideInDown', left: 'slideInLeft', right: 'slideInRight'} as const

/** Shows its children in the middle of the screen, in a sheet (`popup`), or in a dialog with buttons (`alert`). */
export function Modal(props: ModalProps) {
  const {popup, placement = 'bottom', alert: isAlert, transparent, maskClosable = true, closable, ...rest} = props
  const {onClose, style, maskStyle, testID, children, ...alertProps} = rest
  const styles = themed(sheet, props.styles)
  const {visible, height, duration, animation = popup ? entrances[placement] : 'fadeIn', title} = alertProps
  const texts = getComponentLocale(props, 'Modal')
  const onMaskPress = maskClosable && onClose ? () => onClose() : undefined

  if (isAlert && !popup) return <Alert {...rest} close={onClose} onMaskPress={onMaskPress} />
  return (
    <Overlay
      testID="modal-overlay"
      {...{visible, height, duration, animation}}
      opacity={transparent ? 0 : 0.7}
      label={typeof title === 'string' ? title : undefined}
      style={[!popup && styles.normalWrap, maskStyle]}
      onPress={onMaskPress}
      onEscape={props.onEscape ?? (closable ? onClose : onMaskPress)}
    >
      <View testID={testID} collapsable={false} style={[popup && [styles.popup, styles[placement]], style]}>
        {closable && !popup && (
          <Flex justify="end">
            <Pressable
              testID="modal-close"
              role="button"
              aria-label={texts.close}
              onPress={onClose && (() => onClose())}
              style={({pressed}) => [styles.close, pressed && styles.closePressed]}
            >
              <KitIcon name="close" />
            </Pressable>
          </Flex>
        )}
        {children}
      </View>
    </Overlay>
  )
}

type AlertOptions = Omit<
  AlertProps,
  'visible' | 'portal' | 'close' | 'dismiss' | 'fields' | 'values' | 'onMaskPress'
> & {
  maskClosable?: boolean
  /** Called when the dialog has closed without an answer: by a press beside it, by the back key, or with its page. */
  onClose?: () => void
  /** Keeps the dialog above all pages. For what concerns the app or the user, and not the page in front. */
  ofApp?: boolean
}

/** Returns a function that closes the dialog. */
Modal.alert = (options: AlertOptions = {}) => openAlert(options)

type PromptOptions = Omit<AlertOptions, 'children'> &
  Partial<FieldsProps> & {
    values?: TypedValues
  }

/** The actions get what was typed. */
Modal.prompt = ({input = [], placeholder, inputStyle, values, ...options}: PromptOptions = {}) =>
  openAlert(options, {fields: {input, placeholder, inputStyle}, values: {...values}})

function openAlert(
  {maskClosable, onClose, ofApp, duration = 500, ...content}: AlertOptions,
  prompt?: Pick<AlertProps, 'fields' | 'values'>,
) {
  const dismiss = () => {
    close()
    onClose?.()
  }
  const close = openLayer(
    (visible) => (
      <Alert
        {...content}
        {...prompt}
        {...{visible, duration}}
        portal={false}
        close={() => close()}
        dismiss={dismiss}
        onMaskPress={maskClosable ? dismiss : undefined}
      />
    ),
    duration,
    {comesLast: true, ofApp, onLost: onClose},
  )
  return close
}

type OpenOptions = Pick<OverlayProps, 'height' | 'animation' | 'duration'> & {
  render?: () => ReactNode
  openStyle?: StyleProp<ViewStyle>
  maskStyle?: StyleProp<ViewStyle>
  maskClosable?: boolean
}

Modal.open = ({render, openStyle, maskStyle, maskClosable, duration = 500, ...props}: OpenOptions = {}) => {
  const close = openLayer(
    (visible) => (
      <Overlay
        {...props}
        {...{visible, duration}}
        portal={false}
        style={[sheet.normalWrap, maskStyle]}
        onPress={maskClosable ? () => close() : undefined}
      >
        <FreeContent render={render} style={openStyle} />
      </Overlay>
    ),
    duration,
  )
  return close
}

// This is a component, so `render` runs after `open` has returned. That matters because the content often uses the
// returned close function. Without `collapsable={false}` Android would drop a box that paints nothing, and presses on
// the box would reach the mask.
const FreeContent = ({render, style}: {render?: () => ReactNode; style: StyleProp<ViewStyle>}) => (
  <View collapsable={false} style={style}>
    {render?.()}
  </View>
)
