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
import type {Picture, PictureSource} from '@/platform/pictures/types'
import {markUnderWay} from '@/platform/under-way'
import {checkFileSize, checkFileTypes} from './check'
import type {MediaType} from './check'

/** `pictures.toFormPart` makes this a part of a form. */
export interface PickedFile extends Omit<Picture, 'fileName'> {
  name: string
}

export type Send<Answer> = (files: PickedFile[]) => Promise<Answer>

/** `onUpload` gets the chosen files. With `upload` it gets a function that sends them instead. */
export type UploadHandover<Answer> =
  | {upload?: undefined; onUpload?: (files: PickedFile[]) => void}
  | {upload: Send<Answer>; onUpload?: (send: () => Promise<Answer>) => void}

export interface PickingOptions {
  sourceType?: readonly PictureSource[]
  mediaType?: MediaType
  /** From 0 to 1, the default. */
  quality?: number
  /** In megabytes. A larger photo is made smaller. Only GIFs and videos are refused for their size. */
  limit?: number
  /** The extensions that are allowed, in lower case. */
  fileTypes?: readonly string[]
  multiple?: boolean
  /** This is ignored without `multiple`. */
  maxCount?: number
  /**
   * Gets an error with the message "file size exceeds limit" or "file type does not match", or the phone's own error.
   * If one of several files is wrong, all of them are refused.
   */
  onError?: (error: Error) => void
  /**
   * Called with true when the album opens, or in a browser when something was chosen. Called with false when `onUpload`
   * gets the files or none were chosen.
   */
  onBusy?: (isBusy: boolean) => void
  locale?: Partial<KitTexts['Upload']>
}

type Press = (event: GestureResponderEvent) => void
type Trigger = ReactElement<{onPress?: Press; testID?: string}>

interface TriggerProps {
  ref?: Ref<{onPress: () => void}>
  /** A function is told whether the chosen files are still being prepared. */
  children: Trigger | ((isBusy: boolean) => Trigger)
  style?: StyleProp<ViewStyle>
  'aria-label'?: string
}

type UploadProps<Answer> = PickingOptions & UploadHandover<Answer> & TriggerProps

const WRONG_TYPE = 'file type does not match'
const PRESSABLE: unknown[] = [Button, Pressable, TouchableOpacity, TouchableHighlight]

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

  // The form may change while the person looks through the album, so these always call its newest handlers.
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

  function check({fileSize, fileName}: Picture) {
    if (!checkFileSize(fileSize, limit)) throw new Error('file size exceeds limit')
    if (!checkFileTypes(fileName, fileTypes, mediaType)) throw new Error(WRONG_TYPE)
  }

  async function pick() {
    if (isPicking.current) return // A phone opens only one album at a time.
    isPicking.current = true
    const source = await askSource()
    isPicking.current = false
    if (!source) return
    const wanted = {media: mediaType ?? ('mixed' as const), quality, maxBytes: limit * 1024 ** 2}
    // In some browsers this never ends if the album is closed, so the button takes presses meanwhile.
    const getPictures = await pictures.open(source, {...wanted, limit: multiple ? maxCount : 1})
    isPicking.current = true
    setBusy(true)
    try {
      const picked = await markUnderWay(getPictures)
      picked.forEach(check)
      onUpload(picked.map(({fileName: name, ...file}) => ({...file, name})))
    } catch (error) {
      const {reason} = error as PlatformError
      if (reason === 'denied') explainDenial(texts)
      else if (reason === 'failed') onError(new Error(WRONG_TYPE, {cause: error})) // The file is not a picture at all.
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
      // A browser has no settings to open. It asks again the next time.
      ...(hasNativeModules ? [{text: setting, confirm: true, onPress: openSettings}] : []),
    ],
  })
}
