import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {AppState} from 'react-native'

/** A page whose process ends twice within this time ends it by itself, and would load for ever. */
const SHORT_LIFE_MS = 10_000

/**
 * Phones end the processes of web views to save memory, for example while people pay in another app. Such a view stays
 * white, so it is removed. A new one takes its place once the person sees the page again, or else the phone would end that
 * one too.
 */
export function useProcess(isCovered: boolean) {
  const [{key, state}, setView] = useState({key: 0, state: 'drawn' as 'drawn' | 'gone' | 'failed'})
  const endedAt = useRef(0)

  const restart = () => setView({key: key + 1, state: 'drawn'})
  const begin = useEffectEvent(restart)
  const isDue = state === 'gone' && !isCovered
  useEffect(() => {
    if (!isDue) return
    if (AppState.currentState !== 'background') return begin()
    const subscription = AppState.addEventListener('change', (now) => now === 'active' && begin())
    return () => subscription.remove()
  }, [isDue])

  function end() {
    const now = Date.now()
    setView({key, state: now - endedAt.current < SHORT_LIFE_MS ? 'failed' : 'gone'})
    endedAt.current = now
  }
  return {key, isDrawn: state === 'drawn', hasFailed: state === 'failed', restart, end}
}
