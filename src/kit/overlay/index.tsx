import {useEffect, useState} from 'react'
import type {PropsWithChildren, ReactElement} from 'react'
import {BackHandler, KeyboardAvoidingView, Pressable, StyleSheet, View} from 'react-native'
import type {DimensionValue, StyleProp, ViewStyle} from 'react-native'
import {Animation} from '@/kit/animation'
import type {AnimationName} from '@/kit/animation'
import {getComponentLocale} from '@/kit/locale'
import {hasNativeModules} from '@/kit/platform'
import {Portal} from '@/kit/portal'
import {styles} from './style'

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
  style?: StyleProp<ViewStyle>
  testID?: string
}>

/** The kit's one layer: a mask over its host, and content that comes and goes with an animation. */
export function Overlay({visible = false, animation = 'fadeIn', duration = 500, ...props}: OverlayProps) {
  const {mask = true, opacity = 0.8, width = '100%', height = '100%', offset, onPress, style, testID, children} = props
  const {portal = true, allowGoBack = true, role = 'dialog', label} = props
  const [lingers, setLingers] = useState(visible)
  const texts = getComponentLocale({}, 'Overlay')

  if (visible && !lingers) setLingers(true)
  useEffect(() => {
    if (visible) return
    const timer = setTimeout(() => setLingers(false), animation ? duration / 2 : 0)
    return () => clearTimeout(timer)
  }, [visible, animation, duration])

  useEffect(() => {
    if (allowGoBack || !visible || !hasNativeModules) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => true)
    return () => listener.remove()
  }, [allowGoBack, visible])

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
        style={[styles.content, contentStyle]}
        pointerEvents="box-none"
      >
        {children}
      </Animation>
      {/* A second press on a button of a dialog that is on its way out would act twice. */}
      {isLeaving && (mask || onPress) && <View style={styles.fill} />}
    </KeyboardAvoidingView>
  )
  return portal ? <Portal covers={role === 'dialog'}>{layer}</Portal> : layer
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
