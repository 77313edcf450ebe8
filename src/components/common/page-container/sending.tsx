import {createContext, use, useEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Animated, Keyboard} from 'react-native'
import {useFade} from '@/hooks/use-fade'
import {createStyle} from '@/utils/style'

const IsSending = createContext(false)
const SetSending = createContext((_isSending: boolean) => {})

/**
 * What the main button of a page or a sheet sends is what its sections show: they take no press and no text until it is
 * done.
 */
export function WhileSending({children}: PropsWithChildren) {
  const [isSending, setSending] = useState(false)
  return (
    <SetSending value={setSending}>
      <IsSending value={isSending}>{children}</IsSending>
    </SetSending>
  )
}

export const useIsSending = () => use(IsSending)

/** The last child of what takes no press while something is sent. Turns it as pale as the rows of an outdated list. */
export function Veil() {
  const opacity = useFade(true)
  return <Animated.View style={[styles.veil, {opacity: Animated.subtract(1, opacity)}]} />
}

/**
 * Before a form is sent, it checks its fields, and opens the keyboard for a wrong one. That takes less time, so the keyboard
 * stays.
 */
const CHECK_MS = 100

/** For the button. */
export function useTellSending(isBusy: boolean) {
  const setSending = use(SetSending)
  useEffect(() => {
    if (!isBusy) return
    const timer = setTimeout(() => {
      Keyboard.dismiss()
      setSending(true)
    }, CHECK_MS)
    return () => {
      clearTimeout(timer)
      setSending(false)
    }
  }, [isBusy, setSending])
}

const styles = createStyle({
  veil: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
})
