import {useCallback, useState} from 'react'
import {putApiBasicNoticeStationLetterReadById as markRead} from '@/api/basic/station-letter'
import type {StationLetter} from '@/api/basic/station-letter'

/**
 * Remembers which letters have been read. The list can't: it forgets rows that are scrolled away, and doesn't load
 * again after a letter has been read.
 */
export function useReadMarks() {
  const [readHere, setReadHere] = useState<readonly StationLetter['id'][]>([])
  const isRead = useCallback((letter: StationLetter) => !!letter.isRead || readHere.includes(letter.id), [readHere])
  const read = useCallback(
    (letter: StationLetter) => {
      if (isRead(letter)) return
      markRead(letter).then(
        () => setReadHere((now) => [...now, letter.id]),
        () => {}, // The letter keeps its dot.
      )
    },
    [isRead],
  )
  return {isRead, read}
}
