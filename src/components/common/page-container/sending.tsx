import {createContext, use, useEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Animated, Keyboard} from 'react-native'
import {useFade} from '@/hooks/use-fade'
import {createStyle} from '@/utils/style'

const IsSending = createContext(false)
const SetSending = createContext((_isSending: boolean) => {})

/**
 * While the main button of a page or a sheet is sending, its sections take no presses and no text. So they show what is
 * sent.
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

/** Makes a section pale while something is sent. It has to be the section's last child. */
export function Veil() {
  const opacity = useFade(true)
  return <Animated.View style={[styles.veil, {opacity: Animated.subtract(1, opacity)}]} />
}

/**
 * A form checks its fields before it is sent, and opens the keyboard for a wrong one. The check takes less time than
 * this, so the keyboard stays open.
 */
const CHECK_MS = 100

/** The main button calls this to block the sections of its page or sheet. */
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
