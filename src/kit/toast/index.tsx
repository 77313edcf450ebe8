import {useEffect} from 'react'
import {AccessibilityInfo, ActivityIndicator, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {create} from 'zustand'
import {KitIcon} from '@/kit/icon'
import type {IconName} from '@/kit/icon'
import {openLayer, Overlay} from '@/kit/overlay'
import {isIOS} from '@/kit/platform'
import {Text} from '@/kit/text'
import {ThemeManager} from '@/kit/theme'
import {styles} from './style'

interface Settings {
  content: string
  /** In seconds. With 0 the toast stays until it is closed. */
  duration: number
  /** Called when the time is over, even if the toast was closed before. */
  onClose?: () => void
  /** Darkens the page, which then can't be pressed. */
  mask: boolean
  maskStyle?: StyleProp<ViewStyle>
  numberOfLines: number
  successIcon: IconName
  failIcon: IconName
  /** In milliseconds. The toast disappears in half of this time. */
  animateDuration: number
}

const defaults: Settings = {
  content: '',
  duration: 3,
  mask: false,
  numberOfLines: 4,
  successIcon: 'tick',
  failIcon: 'close',
  animateDuration: 300,
}

let count = 0

/** All toasts are in the same place, so the newest hides the others until it closes. */
export const useOpenToasts = create<readonly {id: number; close: () => void}[]>(() => [])

const show =
  (getIcon?: () => IconName | 'loading') =>
  (
    message = defaults.content,
    duration = defaults.duration,
    onClose = defaults.onClose,
    mask = defaults.mask,
    maskStyle = defaults.maskStyle,
    numberOfLines = defaults.numberOfLines,
    style?: StyleProp<ViewStyle>,
    animateDuration = defaults.animateDuration,
  ) => {
    const icon = getIcon?.()
    const id = ++count
    const closeLayer = openLayer(
      (visible) => (
        <Overlay
          {...{visible, mask}}
          portal={false}
          role="status"
          opacity={0.7}
          duration={animateDuration}
          style={[styles.layer, maskStyle]}
        >
          <ToastBox {...{id, icon, message, numberOfLines, style}} />
        </Overlay>
      ),
      animateDuration,
      {covers: false, ofApp: true}, // A toast often explains why another page opens.
    )
    const close = () => {
      useOpenToasts.setState((toasts) => toasts.filter((toast) => toast.id !== id), true)
      closeLayer()
    }
    useOpenToasts.setState((toasts) => [...toasts, {id, close}], true)
    if (duration > 0) {
      setTimeout(() => {
        close()
        onClose?.()
      }, duration * 1000)
    }
    return close
  }

/** Each function returns another one that closes the toast. */
export const Toast = {
  info: show(),
  offline: show(),
  success: show(() => defaults.successIcon),
  fail: show(() => defaults.failIcon),
  loading: show(() => 'loading'),
  hide: () => useOpenToasts.getState().forEach(({close}) => close()),
  configs: (changes: Partial<Settings>) => Object.assign(defaults, changes),
}

interface ToastBoxProps {
  id: number
  icon?: IconName | 'loading'
  message: string
  numberOfLines: number
  style?: StyleProp<ViewStyle>
}

function ToastBox({id, icon, message, numberOfLines, style}: ToastBoxProps) {
  useEffect(() => {
    if (isIOS) AccessibilityInfo.announceForAccessibility(message) // iOS has no live regions.
  }, [message])

  const isCovered = useOpenToasts((toasts) => toasts.some((toast) => toast.id > id))
  const size = ThemeManager.get('toast_icon_size') as number
  return (
    <View
      testID="toast-box"
      pointerEvents="none"
      aria-live="polite"
      style={[styles.box, icon ? styles.withIcon : styles.withText, style, isCovered && styles.covered]}
    >
      {icon === 'loading' && <ActivityIndicator size={size} color="#fff" style={styles.icon} />}
      {icon && icon !== 'loading' && <KitIcon name={icon} size={size} color="#fff" style={styles.icon} />}
      <Text testID="toast-message" numberOfLines={numberOfLines} style={styles.message}>
        {message}
      </Text>
    </View>
  )
}
