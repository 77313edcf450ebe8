import {useState} from 'react'
import {useSendOnce} from '@/hooks/use-send-once'
import type {PlatformError} from '@/platform/error'
import {pictures} from '@/platform/pictures'
import {BarcodeType, scanImage} from '@/platform/scanner'
import type {ReadResult} from '@/platform/scanner'

const ALL_FORMATS = Object.values(BarcodeType)

/** Lets the person choose a picture, and reports the code in it, or that there is none. */
export function usePickedCode(onRead: (result: ReadResult) => void) {
  const [isReading, setReading] = useState(false)

  async function read(): Promise<ReadResult | null> {
    try {
      const [picture] = await pictures.pick({quality: 0.5})
      if (!picture) return null
      setReading(true)
      return await scanImage({path: picture.uri, type: ALL_FORMATS})
    } catch (error) {
      return (error as PlatformError).reason === 'cancelled' ? null : {}
    }
  }

  // Phones open the album once.
  const [pick] = useSendOnce(async () => {
    const result = await read()
    setReading(false)
    if (result) onRead(result)
  })

  return {pick, isReading}
}
