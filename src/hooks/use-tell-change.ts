import {useCallback, useLayoutEffect, useState} from 'react'
import {notifyManager} from '@tanstack/react-query'
import {tellMore} from '@/services/failures'
import {t} from '@/services/intl'
import {useStillShown} from './use-still-shown'

/** Counts each change of what people press or read on a page, such as the rows of a list. */
let changes = 0

/**
 * Every list calls this with the keys of its rows. What stands in place of an empty list passes `true`. A button that takes
 * back its last press, such as a favourite, passes a word for its state.
 */
export function useCountChanges(shown: unknown) {
  // React ends the old effects before it runs any new one. So `useTellChange` finds the changes of all lists counted.
  useLayoutEffect(() => (shown ? () => void changes++ : undefined), [shown])
}

/**
 * After a press that has failed, people press again. They must know if something else has come under their finger
 * since. Call the function that this returns as soon as the page has read its content again. Once that is drawn, the
 * function tells people if anything has changed.
 */
export function useTellChange() {
  const [tellDrawn, setTellDrawn] = useState<() => void>()
  useLayoutEffect(() => tellDrawn?.(), [tellDrawn])
  const isStillShown = useStillShown()
  return useCallback(async () => {
    const before = changes
    // Pages hear of answers through `notifyManager`, so this draws after them.
    await new Promise<void>((resolve) => notifyManager.schedule(() => setTellDrawn(() => resolve)))
    if (changes > before && (await isStillShown())) tellMore(t('common.request.pageChanged'))
  }, [isStillShown])
}
