import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react'
import {once} from 'es-toolkit/function/once'
import {RequestError} from '@/api/request'
import {deviceWidth} from '@/constants/settings'
import type {GridFile, PickedFile} from '@/kit/image-picker'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {pictureUrl} from '@/utils/picture-url'
import {uploadPictures} from './upload-pictures'

const LARGEST_TILE = deviceWidth / 3

interface Waiting extends GridFile {
  file: PickedFile
  removal: AbortController
  /** Of the pictures chosen together only the first one tells. */
  tellStored: () => void
}

export interface UploadsProps {
  /** The addresses of the stored pictures. */
  value?: readonly string[] | null
  onChange?: (addresses: string[]) => void
  /** True while chosen pictures are not stored: a form that is sent now would lack them. */
  onPending?: (isPending: boolean) => void
  /** Once for all pictures that were chosen together, when the first of them is stored. */
  onStored?: () => void
}

/**
 * Sends pictures one after the other. When the network goes, those that have arrived stay, and the others can be sent
 * again.
 */
export function useUploads({value, onChange, onPending, onStored}: UploadsProps) {
  const stored = value ?? []
  const latest = useRef(stored) // two pictures may arrive before the form has drawn the first
  useLayoutEffect(() => {
    latest.current = value ?? []
  }, [value])
  const [waiting, setWaiting] = useState<Waiting[]>([])
  const [isChoosing, setChoosing] = useState(false)
  const [own] = useState(() => new Map<string, string>()) // what was just sent need not be fetched to be shown
  const queue = useRef(Promise.resolve())

  const drop = (file: PickedFile) => setWaiting((now) => now.filter((one) => one.file !== file))
  const mark = (file: PickedFile, status: GridFile['status']) =>
    setWaiting((now) => now.map((one) => (one.file === file ? {...one, status} : one)))

  const change = useEffectEvent((addresses: string[]) => {
    latest.current = addresses
    onChange?.(addresses)
  })

  async function send({file, removal: {signal}, tellStored}: Waiting) {
    if (signal.aborted) return
    // An upload has no time-out. One that hangs must not hold up the next after its picture was removed.
    const removed = new Promise<[]>((resolve) => signal.addEventListener('abort', () => resolve([])))
    try {
      const [address] = await Promise.race([uploadPictures([file]), removed])
      if (!address) return
      own.set(address, file.uri)
      drop(file)
      change([...latest.current, address])
      tellStored()
    } catch (error) {
      mark(file, 'failed')
      if (error instanceof RequestError) return // its message has been shown
      Toast.fail(t('common.helper.uploadFail'))
    }
  }
  const enqueue = (picture: Waiting) => {
    queue.current = queue.current.then(() => send(picture))
  }

  const isPending = isChoosing || waiting.length > 0
  const tellPending = useEffectEvent(() => onPending?.(isPending))
  useEffect(tellPending, [isPending])

  const view = (address: string): GridFile => {
    const uri = own.get(address)
    return uri ? {url: uri} : {url: address, thumbnail: pictureUrl({src: address, width: LARGEST_TILE})}
  }

  return {
    files: [...stored.map(view), ...waiting],
    /** Chosen photos are drawn anew before `add` gets them, which takes its time. */
    setChoosing,
    add(files: PickedFile[]) {
      const tellStored = once(() => onStored?.())
      const added = files.map((file): Waiting => ({
        file,
        url: file.uri,
        status: 'uploading',
        removal: new AbortController(),
        tellStored,
      }))
      setWaiting((now) => [...now, ...added])
      added.forEach(enqueue)
    },
    remove(index: number) {
      const left = waiting[index - stored.length]
      if (left) {
        left.removal.abort()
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
