import {createContext, use, useEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Animated, Keyboard, StyleSheet, View} from 'react-native'
import type {ViewProps, ViewStyle} from 'react-native'
import {outOfReach} from '@/kit/out-of-reach'
import {createSheet} from '@/kit/theme'
import {useFade} from '@/kit/use-fade'
import {SLOW_MS} from '@/kit/use-is-slow'

const IsSending = createContext(false)
const CountSending = createContext((_change: 1 | -1) => {})

/**
 * Stands around the content of a page or a sheet. While something is being sent there, each `HeldView` takes no press and
 * no text, so it shows what is sent. Whatever leads away, such as the header, stays outside of them.
 */
export function WhileSending({children}: PropsWithChildren) {
  const [count, setCount] = useState(0)
  const [change] = useState(() => (by: 1 | -1) => setCount((before) => before + by))
  return (
    <CountSending value={change}>
      <IsSending value={count > 0}>{children}</IsSending>
    </CountSending>
  )
}

/** See `WhileSending`. One inside of another doesn't turn paler. */
export function HeldView({style, children, ...props}: ViewProps) {
  const isSending = use(IsSending)
  return (
    <View {...props} style={style} {...outOfReach(isSending)}>
      <IsSending value={false}>{children}</IsSending>
      {isSending && <Veil radius={StyleSheet.flatten(style)?.borderRadius} />}
    </View>
  )
}

/** Makes a card pale. Its corners are as round as the card's. */
function Veil({radius}: {radius: ViewStyle['borderRadius']}) {
  const opacity = useFade(true, SLOW_MS - CHECK_MS)
  return <Animated.View style={[styles.veil, {borderRadius: radius, opacity: Animated.subtract(1, opacity)}]} />
}

/**
 * A form checks its fields before it is sent, and opens the keyboard for a wrong one. The check takes less time than
 * this, so the keyboard stays open.
 */
export const CHECK_MS = 100

/** Whatever sends something calls this to hold the page or the sheet around it. */
export function useTellSending(isBusy: boolean) {
  const change = use(CountSending)
  useEffect(() => {
    if (!isBusy) return
    let isTold = false
    const timer = setTimeout(() => {
      Keyboard.dismiss()
      isTold = true
      change(1)
    }, CHECK_MS)
    return () => {
      clearTimeout(timer)
      if (isTold) change(-1)
    }
  }, [isBusy, change])
}

const styles = createSheet({
  veil: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: '#FFFFFF'},
})
