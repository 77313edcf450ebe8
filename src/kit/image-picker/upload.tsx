import {cloneElement, useEffectEvent, useImperativeHandle, useRef, useState} from 'react'
import type {ReactElement, Ref} from 'react'
import {Linking, Pressable, TouchableHighlight, TouchableOpacity} from 'react-native'
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native'
import {chooseAction} from '@/kit/action-sheet'
import {Button} from '@/kit/button'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {Modal} from '@/kit/modal'
import {hasNativeModules} from '@/kit/platform'
import type {PlatformError} from '@/platform/error'
import {pictures} from '@/platform/pictures'
import type {Picture} from '@/platform/pictures/types'
import {checkFileSize, checkFileTypes} from './check'
import type {MediaType} from './check'

/** Ready to be a part of a form: see `pictures.toFormPart`. */
export interface PickedFile extends Omit<Picture, 'fileName'> {
  name: string
}

type Source = 'album' | 'camera'

export type Send<Answer> = (files: PickedFile[]) => Promise<Answer>

/** The owner gets the files. If it has said how to send them, it gets instead a function that does so. */
export type UploadHandover<Answer> =
  | {upload?: undefined; onUpload?: (files: PickedFile[]) => void}
  | {upload: Send<Answer>; onUpload?: (send: () => Promise<Answer>) => void}

export interface PickingOptions {
  /** Where pictures may come from. With a choice, the person is asked. */
  sourceType?: readonly Source[]
  mediaType?: MediaType
  /** From 0 to 1. With 1, `limit` is for pictures as they were chosen, else for what is sent. */
  quality?: number
  /** The largest file, in megabytes. */
  limit?: number
  /** The extensions that are allowed, in lower case. */
  fileTypes?: readonly string[]
  multiple?: boolean
  /** How many at once, when there may be several. */
  maxCount?: number
  /**
   * "file size exceeds limit", "file type does not match", or why the phone gave nothing. One wrong file, and none of
   * those that were chosen with it is handed on.
   */
  onError?: (error: Error) => void
  /** Told true when the person begins to choose, and false when the pictures are ready and handed on, or none come. */
  onBusy?: (isBusy: boolean) => void
  locale?: Partial<KitTexts['Upload']>
}

type Press = (event: GestureResponderEvent) => void
type Trigger = ReactElement<{onPress?: Press; testID?: string}>

interface TriggerProps {
  ref?: Ref<{onPress: () => void}>
  /** What opens the picker. While pictures are being made ready, a function is told so. */
  children: Trigger | ((isBusy: boolean) => Trigger)
  style?: StyleProp<ViewStyle>
  'aria-label'?: string
}

type UploadProps<Answer> = PickingOptions & UploadHandover<Answer> & TriggerProps

const WRONG_TYPE = 'file type does not match'
const PRESSABLE: unknown[] = [Button, Pressable, TouchableOpacity, TouchableHighlight]

/** Opens camera or album, and checks what the person brings. */
export function Upload<Answer>(props: UploadProps<Answer>) {
  const {ref, children, style, 'aria-label': label} = props
  const {pick, isBusy} = usePicking(props)
  useImperativeHandle(ref, () => ({onPress: () => void pick()}))
  const trigger = typeof children === 'function' ? children(isBusy) : children
  if (PRESSABLE.includes(trigger.type)) {
    const onPress: Press = (event) => {
      void pick()
      trigger.props.onPress?.(event)
    }
    return cloneElement(trigger, {testID: 'upload-wrapper', onPress})
  }
  return (
    <Pressable
      testID="upload-wrapper"
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      style={({pressed}) => [style, pressed && {opacity: 0.8}]}
      onPress={() => void pick()}
    >
      {trigger}
    </Pressable>
  )
}

function usePicking<Answer>(props: PickingOptions & UploadHandover<Answer>) {
  const {sourceType = ['album', 'camera'], mediaType, quality, limit = 5, fileTypes, multiple, maxCount = 9} = props
  const texts = getComponentLocale(props, 'Upload')
  const isPicking = useRef(false)
  const [isBusy, setIsBusy] = useState(false)

  // While the person looks through the album, the form may change.
  const onUpload = useEffectEvent((files: PickedFile[]) =>
    props.upload ? props.onUpload?.(() => props.upload(files)) : props.onUpload?.(files),
  )
  const onError = useEffectEvent((error: Error) => props.onError?.(error))
  const setBusy = useEffectEvent((now: boolean) => {
    setIsBusy(now)
    props.onBusy?.(now)
  })

  const askSource = () => {
    const actions = {camera: texts.photograph, album: texts.photoalbum}
    return sourceType.length === 1 ? sourceType[0] : chooseAction({title: texts.choose, actions, cancel: texts.cancel})
  }

  async function getPictures() {
    const source = await askSource()
    if (!source) return []
    setBusy(true)
    const wanted = {media: mediaType ?? ('mixed' as const), quality}
    return source === 'camera'
      ? [await pictures.take(wanted)]
      : pictures.pick({...wanted, limit: multiple ? maxCount : 1})
  }

  function check({fileSize, originalFileSize, fileName}: Picture) {
    if (!checkFileSize(quality === 1 ? originalFileSize : fileSize, limit)) throw new Error('file size exceeds limit')
    if (!checkFileTypes(fileName, fileTypes, mediaType)) throw new Error(WRONG_TYPE)
  }

  async function pick() {
    if (isPicking.current) return // phones open the album once
    isPicking.current = true
    try {
      const picked = await getPictures()
      if (!picked.length) return
      picked.forEach(check)
      onUpload(picked.map(({fileName: name, ...file}) => ({...file, name})))
    } catch (error) {
      const {reason} = error as PlatformError
      if (reason === 'denied') explainDenial(texts)
      else if (reason === 'failed') onError(new Error(WRONG_TYPE, {cause: error})) // it is no picture at all
      else if (reason !== 'cancelled') onError(error as Error)
    } finally {
      isPicking.current = false
      setBusy(false)
    }
  }
  return {pick, isBusy}
}

function explainDenial({fail, prompt, cancel, setting}: KitTexts['Upload']) {
  const openSettings = (close: () => void) => {
    close()
    void Linking.openSettings()
  }
  Modal.alert({
    title: fail,
    remark: prompt,
    actions: [
      {text: cancel, cancel: true, onPress: (close) => close()},
      // A browser has none; it asks again the next time.
      ...(hasNativeModules ? [{text: setting, confirm: true, onPress: openSettings}] : []),
    ],
  })
}
