import {useCallback, useState} from 'react'
import {putApiBasicNoticeStationLetterReadById as markRead} from '@/api/basic/station-letter'
import type {StationLetter} from '@/api/basic/station-letter'

/** For a list of letters, which forgets a row that is scrolled away, and doesn't load anew when one has been read. */
export function useReadLetters() {
  const [readHere, setReadHere] = useState<readonly StationLetter['id'][]>([])
  const isRead = useCallback((letter: StationLetter) => !!letter.isRead || readHere.includes(letter.id), [readHere])
  /** What the letter leads to opens at the same time. */
  const read = useCallback(
    (letter: StationLetter) => {
      if (isRead(letter)) return
      markRead(letter).then(
        () => setReadHere((now) => [...now, letter.id]),
        () => {}, // its dot stays
      )
    },
    [isRead],
  )
  return {isRead, read}
}
