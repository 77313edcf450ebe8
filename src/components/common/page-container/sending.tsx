import {createContext, use, useLayoutEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Keyboard} from 'react-native'
import {useIsSlow} from '@/hooks/use-is-slow'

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

/** So long a form may take to look through its fields. Of a wrong one it opens the keyboard, which must stay. */
const CHECK_MS = 100

/** For the button. */
export function useTellSending(isBusy: boolean) {
  const setSending = use(SetSending)
  const isSending = useIsSlow(isBusy, CHECK_MS)
  useLayoutEffect(() => {
    if (!isSending) return
    Keyboard.dismiss()
    setSending(true)
    return () => setSending(false)
  }, [isSending, setSending])
}
