import {clamp} from 'es-toolkit/math/clamp'
import {useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import type {GestureResponderEvent} from 'react-native'
import {PlatformError, withReason} from '../error'
import {later} from '../later'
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
  const {onError} = props

  useEffect(() => {
    withReason(permissions.request('camera')).then((granted) => {
      if (granted) setAllowed(true)
      else onError?.(new PlatformError('denied'))
    }, onError)
  }, [])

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
