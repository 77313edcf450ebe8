import {useEffect, useEffectEvent, useState} from 'react'
import type {PropsWithChildren, ReactElement} from 'react'
import {AccessibilityInfo, KeyboardAvoidingView, Pressable, StyleSheet, View} from 'react-native'
import type {DimensionValue, StyleProp, ViewStyle} from 'react-native'
import {Animation} from '@/kit/animation'
import type {AnimationName} from '@/kit/animation'
import {getComponentLocale} from '@/kit/locale'
import {Portal} from '@/kit/portal'
import type {LayerOptions} from '@/kit/portal'
import {useIsScreenShown} from '@/kit/portal/use-is-screen-shown'
import {GLANCE_MS, useSettled} from '@/kit/use-settled'
import {passedByTab} from '@/platform/keyboard'
import {system} from '@/platform/system'
import {styles} from './style'
import {useBackKey} from './use-back-key'

export type OverlayProps = PropsWithChildren<{
  visible?: boolean
  /** Paints a mask behind the content. Without mask and `onPress`, presses beside the content reach the page. */
  mask?: boolean
  /** A background colour in `style` replaces the black mask. */
  opacity?: number
  width?: DimensionValue
  height?: DimensionValue
  animation?: AnimationName | false | null
  duration?: number
  /** The content comes so many milliseconds later than the mask. */
  delay?: number
  offset?: ViewStyle
  /** If this is false, the layer is drawn inside its parent, and not above the app. */
  portal?: boolean
  /** The layer's role for screen readers. Only a dialog keeps them, and the back key, off the page behind. */
  role?: 'dialog' | 'progressbar' | 'status'
  label?: string
  /** What phones' screen readers say when the layer opens. The default is `label`. */
  announcement?: string
  /** Called by a press beside the content. */
  onPress?: () => void
  /** Called by the phone's back key and the browser's Escape while this is the top layer. The default is `onPress`. */
  onEscape?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}>

/** The layer under all dialogs, sheets and toasts: a mask, and content that comes and goes with an animation. */
export function Overlay({visible = false, animation = 'fadeIn', duration = 500, ...props}: OverlayProps) {
  const {
    mask = true,
    opacity = 0.8,
    width = '100%',
    height = '100%',
    offset,
    delay,
    onPress,
    style,
    testID,
    children,
  } = props
  const {portal = true, role = 'dialog', label, announcement = label, onEscape = onPress} = props
  const [lingers, setLingers] = useState(visible)
  const texts = getComponentLocale({}, 'Overlay')

  if (visible && !lingers) setLingers(true)
  useEffect(() => {
    if (visible) return
    const timer = setTimeout(() => setLingers(false), animation ? duration / 2 : 0)
    return () => clearTimeout(timer)
  }, [visible, animation, duration])

  const coversPage = role === 'dialog' && (mask || !!onPress)
  const isLeaving = !visible && lingers && !!animation
  if (!visible && !isLeaving) return null

  const {backgroundColor = `rgba(0, 0, 0, ${opacity})`, ...contentStyle} = StyleSheet.flatten(style) ?? {}
  const dismiss = onPress && (
    <Pressable style={styles.fill} onPress={onPress} role="button" aria-label={texts.dismiss} {...passedByTab} />
  )
  const layer = (
    <KeyboardAvoidingView
      behavior="padding"
      testID={testID}
      style={[styles.wrapper, {width, height}, offset]}
      pointerEvents="box-none"
      role={role}
      aria-label={label}
      accessibilityViewIsModal={role === 'dialog'}
    >
      {mask ? (
        <Animation
          testID="overlay-mask"
          name={animation && 'fadeIn'}
          duration={duration}
          isLeaving={isLeaving}
          style={[styles.fill, {backgroundColor}]}
        >
          {dismiss}
        </Animation>
      ) : (
        dismiss
      )}
      <Animation
        testID="overlay"
        name={animation}
        duration={duration}
        delay={delay}
        isLeaving={isLeaving}
        inert={isLeaving}
        style={[styles.content, contentStyle]}
        pointerEvents="box-none"
      >
        {children}
      </Animation>
      {visible && coversPage && <WhileOpen {...{announcement, onEscape}} />}
    </KeyboardAvoidingView>
  )
  return portal ? <Portal covers={role === 'dialog'}>{layer}</Portal> : layer
}

const Shield = () => <View collapsable={false} style={styles.fill} />

function shieldPage() {
  const key = Portal.add(<Shield />, {covers: false, ofApp: true})
  setTimeout(() => Portal.remove(key), GLANCE_MS)
}

/**
 * Tells screen readers that the layer is open, handles the back key, and takes the second press of a double tap. When a
 * dialog opens, that press would close it again. When a dialog closes or opens another page, the press would reach
 * whatever is there then. This is a component inside the layer, so that `useBackKey` knows which layer is the top one.
 * Without `onEscape` the back key does nothing, but still doesn't reach what lies below.
 */
function WhileOpen({announcement, onEscape}: Pick<OverlayProps, 'announcement' | 'onEscape'>) {
  useBackKey(() => onEscape?.(), true, true)
  const isSettled = useSettled(true, GLANCE_MS)
  const isShown = useIsScreenShown()
  const announce = useEffectEvent(() => {
    // In the browser the dialog gets the focus, so screen readers say its name by themselves.
    if (system.isBrowser || !announcement) return
    // With `queue`, this follows what an iPhone is still saying about the pressed button.
    AccessibilityInfo.announceForAccessibilityWithOptions(announcement, {queue: true})
  })
  useEffect(() => {
    if (!isShown) return
    announce()
    return shieldPage
  }, [isShown])
  return !isSettled && <Shield />
}

interface Options extends LayerOptions {
  /** Puts the layer above others that the same press opens a moment later, such as a loading layer. */
  comesLast?: boolean
}

/** These layers are raised together. Otherwise the first of two questions would lie on the second for a moment. */
const last: string[] = []

/** Opens a layer from a plain function. Returns a function that closes it with its animation. */
export function openLayer(
  draw: (visible: boolean) => ReactElement,
  duration: number,
  {comesLast, onLost, ...options}: Options = {},
) {
  let isOpen = true
  const key = Portal.add(draw(true), {...options, onLost: () => isOpen && onLost?.()})
  if (comesLast) {
    last.push(key)
    setTimeout(() => Portal.raise(last.splice(0)))
  }
  return () => {
    isOpen = false
    Portal.update(key, draw(false))
    setTimeout(() => Portal.remove(key), duration / 2)
  }
}
