import {clamp} from 'es-toolkit/math/clamp'
import {useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import type {GestureResponderEvent} from 'react-native'
import {withReason} from '../error'
import type {PlatformError} from '../error'
import {later} from '../later'
import {links} from '../links'
import {getNativeModule} from '../native-module'
import {permissions} from '../permissions'
import {readPicture} from './read-picture'
import type {CodeCameraProps, ReadResult, ScanImage} from './types'

export type {CodeCameraProps, CodeFormat, ReadResult} from './types'

const service = getNativeModule<{scanImage(picture: {path: string; type: number[]}): Promise<ReadResult>}>(
  'CodeScanModule',
)
/** The native module has a bit for each of its 13 kinds of code. */
const ALL_KINDS = Array.from({length: 13}, (_, bit) => 2 ** bit)

export const scanImage: ScanImage = (path) =>
  withReason(service?.scanImage?.({path, type: ALL_KINDS}) ?? readPicture(path))

const Camera = later(() => import('./camera'))

export function CodeCamera({style, children, ...props}: CodeCameraProps) {
  const [isAllowed, setAllowed] = useState(false)
  const {zoom, ...pinch} = usePinch()
  const {onProblem} = props

  const handle = (isGranted: boolean) => {
    setAllowed(isGranted)
    onProblem(isGranted ? undefined : 'denied')
  }

  useEffect(() => {
    permissions.request('camera').then(handle, ({reason}: PlatformError) => onProblem(reason))
  }, [])

  useEffect(() => {
    if (isAllowed) return undefined
    // The person may have allowed the camera in the settings. This must not ask: on Android the question itself counts
    // as leaving the app, so each return from it would bring the next one.
    return links.onReturn(async () => {
      if (await permissions.isGranted('camera').catch(() => false)) handle(true)
    })
  }, [isAllowed])

  return (
    <View style={style} {...pinch}>
      {isAllowed && <Camera {...props} zoom={zoom} />}
      {children}
    </View>
  )
}

/** The distance by which two fingers must part to zoom in as far as possible. */
const PINCH = 400

function usePinch() {
  const [zoom, setZoom] = useState(0)
  const last = useRef(0)
  const onTouchMove = ({nativeEvent: {touches}}: GestureResponderEvent) => {
    const [one, other] = touches
    const distance = other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0
    const step = last.current && distance ? (distance - last.current) / PINCH : 0
    last.current = distance
    if (step) setZoom((now) => clamp(now + step, 0, 1))
  }
  return {zoom, onTouchMove, onTouchStart: () => void (last.current = 0)}
}
