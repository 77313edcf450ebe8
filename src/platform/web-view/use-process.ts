import {useEffect, useRef, useState} from 'react'
import {AppState} from 'react-native'

/** If the process ends twice within this time, the page itself is to blame, and would load again for ever. */
const SHORT_LIFE_MS = 10_000

/**
 * Phones end the processes of web views to save memory, for example while people pay in another app. Such a view stays
 * white, so it is removed. A new one takes its place once the person sees the page again, or else the phone would end that
 * one too.
 */
export function useProcess(isCovered: boolean) {
  const [state, setState] = useState<'drawn' | 'gone' | 'failed'>('drawn')
  const endedAt = useRef(0)

  const isDue = state === 'gone' && !isCovered
  useEffect(() => {
    if (!isDue) return
    const draw = () => setState('drawn')
    if (AppState.currentState !== 'background') return draw()
    const subscription = AppState.addEventListener('change', (now) => now === 'active' && draw())
    return () => subscription.remove()
  }, [isDue])

  function remove() {
    const now = Date.now()
    setState(now - endedAt.current < SHORT_LIFE_MS ? 'failed' : 'gone')
    endedAt.current = now
  }
  return {isDrawn: state === 'drawn', hasFailed: state === 'failed', restart: () => setState('gone'), remove}
}
