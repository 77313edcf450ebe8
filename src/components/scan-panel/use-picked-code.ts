/*
 * Opens the album, scans the picture and passes the result to `onRead`. `isReading` turns true
 * only once a picture has been chosen, so it doesn't cover the time in the album.
 */
import {useState} from 'react'
import {useSendOnce} from '@/hooks/use-send-once'
import type {PlatformError} from '@/platform/error'
import {pictures} from '@/platform/pictures'
import type {Picture} from '@/platform/pictures/types'
import {scanImage} from '@/platform/scanner'
import type {ReadResult} from '@/platform/scanner'

/** Lets the person choose a picture, and reports the code in it, or that there is none. */
export function usePickedCode(onRead: (result: ReadResult) => void) {
  const [isReading, setReading] = useState(false)

  const [read] = useSendOnce(async (getPictures: () => Promise<Picture[]>) => {
    let result: ReadResult | undefined
    try {
      const [{uri}] = await getPictures()
      setReading(true)
      result = await scanImage(uri)
    } catch (error) {
      // Cancelling leaves `result` undefined, so nothing is reported. An empty list fails in the
      // destructuring above and is reported as broken.
      if ((error as PlatformError).reason !== 'cancelled') result = {isBroken: true}
    }
    setReading(false)
    if (result) onRead(result)
  })

  const pick = async () => read(await pictures.open('album', {quality: 0.5}))
  return {pick, isReading}
}
