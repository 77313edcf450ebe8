import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {PropsWithChildren, ReactElement} from 'react'
import {KeyboardAvoidingView, Pressable, StyleSheet, View} from 'react-native'
import type {DimensionValue, StyleProp, ViewStyle} from 'react-native'
import {Animation} from '@/kit/animation'
import type {AnimationName} from '@/kit/animation'
import {getComponentLocale} from '@/kit/locale'
import {Portal} from '@/kit/portal'
import {keyboard} from '@/platform/keyboard'
import {styles} from './style'
import {useBackKey} from './use-back-key'

export type OverlayProps = PropsWithChildren<{
  visible?: boolean
  /** Paints the layer. Without a mask and without `onPress`, touches beside the content go through to the page. */
  mask?: boolean
  /** Of the black mask. A background colour in `style` paints the mask instead. */
  opacity?: number
  width?: DimensionValue
  height?: DimensionValue
  animation?: AnimationName | false | null
  duration?: number
  /** Moves the whole layer. */
  offset?: ViewStyle
  /** False: drawn where it stands, not above the app. */
  portal?: boolean
  /** False: the phone's back key does nothing while the layer shows. */
  allowGoBack?: boolean
  /** What a screen reader takes the layer for. Only a dialog keeps it off the page behind. */
  role?: 'dialog' | 'progressbar' | 'status'
  /** The layer's name for screen readers. */
  label?: string
  /** A press beside the content. */
  onPress?: () => void
  /** The browser's Escape key, while this is the top layer. Unless given, it is a press beside the content. */
  onEscape?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}>

/** The kit's one layer: a mask over its host, and content that comes and goes with an animation. */
export function Overlay({visible = false, animation = 'fadeIn', duration = 500, ...props}: OverlayProps) {
  const {mask = true, opacity = 0.8, width = '100%', height = '100%', offset, onPress, style, testID, children} = props
  const {portal = true, allowGoBack = true, role = 'dialog', label, onEscape = onPress} = props
  const [lingers, setLingers] = useState(visible)
  const texts = getComponentLocale({}, 'Overlay')

  if (visible && !lingers) setLingers(true)
  useEffect(() => {
    if (visible) return
    const timer = setTimeout(() => setLingers(false), animation ? duration / 2 : 0)
    return () => clearTimeout(timer)
  }, [visible, animation, duration])

  const coversPage = mask || !!onPress
  const isSettled = useSettled(visible && role === 'dialog')
  useBackKey(() => {}, visible && !allowGoBack)

  const isLeaving = !visible && lingers && !!animation
  if (!visible && !isLeaving) return null

  const {backgroundColor = `rgba(0, 0, 0, ${opacity})`, ...contentStyle} = StyleSheet.flatten(style) ?? {}
  const dismiss = onPress && (
    <Pressable style={styles.fill} onPress={onPress} role="button" aria-label={texts.dismiss} />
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
        isLeaving={isLeaving}
        inert={isLeaving}
        style={[styles.content, contentStyle]}
        pointerEvents="box-none"
      >
        {children}
      </Animation>
      {visible && coversPage && <EscapeKey onPress={onEscape} />}
      {/* Takes the second tap of a double one: it would close a dialog that comes in, or act twice in one that leaves. */}
      {role === 'dialog' && coversPage && !isSettled && <View collapsable={false} style={styles.fill} />}
    </KeyboardAvoidingView>
  )
  return portal ? <Portal covers={role === 'dialog'}>{layer}</Portal> : layer
}

// The second tap of a double one is over by then, and nobody has yet seen the layer and aimed at something in it.
const DOUBLE_TAP_MS = 350

function useSettled(isShown: boolean) {
  const [isSettled, setSettled] = useState(false)
  if (isSettled && !isShown) setSettled(false)
  useEffect(() => {
    if (!isShown) return
    const timer = setTimeout(() => setSettled(true), DOUBLE_TAP_MS)
    return () => clearTimeout(timer)
  }, [isShown])
  return isSettled
}

/** Marks a layer's place among those that take Escape. Without `onPress` it still keeps the key from those below. */
function EscapeKey({onPress}: {onPress?: () => void}) {
  const place = useRef<View>(null)
  const press = useEffectEvent(() => onPress?.())
  useEffect(() => keyboard.onEscape(place.current!, () => press()), [])
  return <View ref={place} />
}

interface LayerOptions {
  /** Off for what leaves the page below to keyboard and screen reader. */
  covers?: boolean
  /** Above what the same press makes the page show, such as a loading layer: that is drawn a moment later. */
  comesLast?: boolean
}

/** Opens a layer from a plain function. Returns what closes it: the layer leaves, then it is taken away. */
export function openLayer(
  draw: (visible: boolean) => ReactElement,
  duration: number,
  {covers, comesLast}: LayerOptions = {},
) {
  const key = Portal.add(draw(true), covers)
  if (comesLast) setTimeout(() => Portal.raise(key))
  return () => {
    Portal.update(key, draw(false))
    setTimeout(() => Portal.remove(key), duration / 2)
  }
}
