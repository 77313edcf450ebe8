import {useEffect, useState} from 'react'
import {PlatformError} from '@/platform/error'
import {useItemDetail} from '../../data/context'

/** Handed to everything that a press on a button of the sheet does. */
export interface OpenSheet {
  /**
   * Waits for an answer. If the buyer meanwhile closes the sheet, opens the next one or leaves the page, the press ends,
   * as if they had cancelled it. Once the sheet is closed for them, no button shows that something is under way, so the
   * page shows its loading sign.
   */
  wait: <Answer>(answer: Promise<Answer>) => Promise<Answer>
  /** Closes the sheet for the buyer. What the press does goes on. */
  close: () => void
}

/** `leave` is for the buyer's own ways to close the sheet: the cross, the mask and Escape. */
export function useLeaving(close: () => void) {
  const {busyWhile} = useItemDetail()
  const [leaving] = useState(() => {
    let isOpen = true
    let endPress = (_: PlatformError) => {}
    const left = new Promise<never>((_, end) => (endPress = end))
    left.catch(() => {}) // Usually no press waits for it.
    const sheet: OpenSheet = {
      wait(answer) {
        const first = Promise.race([answer, left])
        return isOpen ? first : busyWhile(first)
      },
      close() {
        if (isOpen) close()
        isOpen = false
      },
    }
    function leave() {
      isOpen = false
      endPress(new PlatformError('cancelled'))
    }
    return {leave, sheet}
  })
  useEffect(() => leaving.leave, [leaving]) // The next sheet takes the place of this one.
  return leaving
}
