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

  async function read(getPictures: () => Promise<Picture[]>): Promise<ReadResult | null> {
    try {
      const [picture] = await getPictures()
      if (!picture) return null
      setReading(true)
      return await scanImage(picture.uri)
    } catch (error) {
      return (error as PlatformError).reason === 'cancelled' ? null : {isBroken: true}
    }
  }

  const [handle] = useSendOnce(async (getPictures: () => Promise<Picture[]>) => {
    const result = await read(getPictures)
    setReading(false)
    if (result) onRead(result)
  })

  const pick = async () => handle(await pictures.open('album', {quality: 0.5}))
  return {pick, isReading}
}
