import {useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import type {GestureResponderEvent} from 'react-native'
import {PlatformError, withReason} from '../error'
import {later} from '../later'
import {getNativeModule} from '../native-module'
import {permissions} from '../permissions'
import {decode} from './decode'
import type {CodeCameraProps, ScanImage} from './types'

export {BarcodeType, CODE_FORMATS} from './barcode-type'
export type {CodeCameraProps, CodeFormat, ReadResult, ScanImage} from './types'

const service = getNativeModule<{scanImage: ScanImage}>('CodeScanModule')

export const scanImage: ScanImage = (picture) => withReason((service?.scanImage ?? decode)(picture))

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

/** How far two fingers must part to get from the whole picture to the largest. */
const PINCH = 400

function usePinch() {
  const [zoom, setZoom] = useState(0)
  const last = useRef(0)
  const onTouchMove = ({nativeEvent: {touches}}: GestureResponderEvent) => {
    const [one, other] = touches
    const distance = other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0
    const step = last.current && distance ? (distance - last.current) / PINCH : 0
    last.current = distance
    if (step) setZoom((now) => Math.min(Math.max(now + step, 0), 1))
  }
  return {zoom, onTouchMove, onTouchStart: () => void (last.current = 0)}
}
