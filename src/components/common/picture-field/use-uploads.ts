import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react'
import {once} from 'es-toolkit/function/once'
import {RequestError} from '@/api/request'
import {deviceWidth} from '@/constants/settings'
import type {GridFile, PickedFile} from '@/kit/image-picker'
import {Toast} from '@/kit/toast'
import {markUnderWay} from '@/platform/under-way'
import {t} from '@/services/intl'
import {pictureUrl} from '@/utils/picture-url'
import {uploadPictures} from './upload-pictures'

const LARGEST_TILE = deviceWidth / 3

interface Waiting extends GridFile {
  file: PickedFile
  upload: AbortController
  /** Calls `onStored`, but only once for all pictures that were chosen together. */
  tellStored: () => void
}

export interface UploadsProps {
  value?: readonly string[] | null
  onChange?: (addresses: string[]) => void
  /** True until all chosen pictures are stored. A form that is sent before would lack some of them. */
  onPending?: (isPending: boolean) => void
  /** Called once for all pictures that were chosen together, when the first of them is stored. */
  onStored?: () => void
}

/**
 * Uploads pictures one after the other. If the network fails, those that are stored stay, and the others can be
 * retried.
 */
export function useUploads({value, onChange, onPending, onStored}: UploadsProps) {
  const stored = value ?? []
  const latest = useRef(stored) // Two pictures may be stored before the form has rendered the first.
  useLayoutEffect(() => {
    latest.current = value ?? []
  }, [value])
  const [waiting, setWaiting] = useState<Waiting[]>([])
  const [isChoosing, setChoosing] = useState(false)
  // The files of pictures that were just uploaded, by address, so that they aren't downloaded to be shown.
  const [own] = useState(() => new Map<string, string>())
  const queue = useRef(Promise.resolve())

  const drop = (file: PickedFile) => setWaiting((now) => now.filter((one) => one.file !== file))
  const mark = (file: PickedFile, status: GridFile['status']) =>
    setWaiting((now) => now.map((one) => (one.file === file ? {...one, status} : one)))

  const change = useEffectEvent((addresses: string[]) => {
    latest.current = addresses
    onChange?.(addresses)
  })

  async function send({file, upload: {signal}, tellStored}: Waiting) {
    if (signal.aborted) return
    try {
      const [address] = await uploadPictures([file], signal)
      own.set(address, file.uri)
      drop(file)
      change([...latest.current, address])
      tellStored()
    } catch (error) {
      mark(file, 'failed')
      if (error instanceof RequestError) return // The request has already shown its message.
      Toast.fail(t('common.helper.uploadFail'))
    }
  }
  const enqueue = (picture: Waiting) => {
    queue.current = queue.current.then(() => markUnderWay(() => send(picture)))
  }

  const cancelAll = useEffectEvent(() => waiting.forEach(({upload}) => upload.abort()))
  useEffect(() => cancelAll, [])

  const isPending = isChoosing || waiting.length > 0
  const tellPending = useEffectEvent(() => onPending?.(isPending))
  useEffect(tellPending, [isPending])

  const view = (address: string): GridFile => {
    const uri = own.get(address)
    return uri ? {url: uri} : {url: address, thumbnail: pictureUrl({src: address, width: LARGEST_TILE})}
  }

  return {
    files: [...stored.map(view), ...waiting],
    /**
     * True from the moment when the user opens the picker until `add` gets the photos. They are converted first, which
     * takes time.
     */
    setChoosing,
    add(files: PickedFile[]) {
      const tellStored = once(() => onStored?.())
      const added = files.map((file): Waiting => ({
        file,
        url: file.uri,
        status: 'uploading',
        upload: new AbortController(),
        tellStored,
      }))
      setWaiting((now) => [...now, ...added])
      added.forEach(enqueue)
    },
    remove(index: number) {
      const left = waiting[index - stored.length]
      if (left) {
        left.upload.abort()
        drop(left.file)
      } else change(latest.current.filter((_, at) => at !== index))
    },
    retry(index: number) {
      const failed = waiting[index - stored.length]!
      mark(failed.file, 'uploading')
      enqueue(failed)
    },
  }
}
