import {createContext, use, useLayoutEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Keyboard} from 'react-native'

const IsSending = createContext(false)
const SetSending = createContext((_isSending: boolean) => {})

/** What a page's main button sends is what its sections show: they take no press and no text until it is done. */
export function WhileSending({children}: PropsWithChildren) {
  const [isSending, setSending] = useState(false)
  return (
    <SetSending value={setSending}>
      <IsSending value={isSending}>{children}</IsSending>
    </SetSending>
  )
}

export const useIsSending = () => use(IsSending)

/** For the button. */
export function useTellSending(isSending: boolean) {
  const setSending = use(SetSending)
  useLayoutEffect(() => {
    if (!isSending) return
    Keyboard.dismiss()
    setSending(true)
    return () => setSending(false)
  }, [isSending, setSending])
}
