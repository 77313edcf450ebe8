import {useEffect, useRef, useState} from 'react'
import type {CSSProperties} from 'react'
import {View} from 'react-native'
import {askPerson} from '../ask-person'
import {withReason} from '../error'
import type {PlatformError} from '../error'
import {later} from '../later'
import {pictures} from '../pictures'
import {loadDecoder} from './decoder'
import type {CodeCameraProps, ReadResult, ScanImage} from './types'

export type {CodeCameraProps, CodeFormat, ReadResult} from './types'

async function loadCamera() {
  const [camera] = await Promise.all([import('./camera'), loadDecoder()])
  return camera
}

const Camera = later(loadCamera)

// The camera's decoder is quicker here than what phones do.
async function readPicture(path: string): Promise<ReadResult> {
  const {scanFromURLAsync} = await loadCamera()
  const [code] = await scanFromURLAsync(path, ['ean13', 'code128', 'qr'])
  return {data: code?.data}
}

export const scanImage: ScanImage = (path) => withReason(readPicture(path))

/** A computer may have no camera, and nothing to hold in front of it. */
async function askForCode(): Promise<ReadResult | undefined> {
  const reply = await askPerson({
    title: '扫一扫',
    fields: [{name: 'code', label: '条码内容', value: ''}],
    choices: [
      {value: 'code', label: '确定'},
      {value: 'picture', label: '识别图片中的码'},
    ],
  })
  if (reply?.choice === 'code') return {data: reply.fields.code}
  if (reply?.choice !== 'picture') return undefined
  const [{uri}] = await pictures.pick()
  return scanImage(uri)
}

export function CodeCamera({style, children, onRead, onError, ...props}: CodeCameraProps) {
  const [isBroken, setBroken] = useState(false)
  // The camera's browser variant goes on calling the function that it got first.
  const report = useRef(onRead)
  useEffect(() => {
    report.current = onRead
  })

  const enter = () =>
    askForCode().then(
      (result) => result && onRead(result),
      ({reason}: PlatformError) => reason !== 'cancelled' && onRead({isBroken: true}),
    )

  const fail = (error: PlatformError) => {
    setBroken(true)
    onError?.(error)
  }

  return (
    <View style={[{backgroundColor: '#000'}, style]}>
      {!isBroken && <Camera {...props} onRead={(result) => report.current(result)} onError={fail} />}
      {children}
      <button type="button" style={BUTTON} onClick={enter}>
        {isBroken ? '摄像头不可用，手动输入' : '手动输入'}
      </button>
    </View>
  )
}

const BUTTON: CSSProperties = {
  position: 'absolute',
  bottom: 24,
  left: '50%',
  transform: 'translateX(-50%)',
  height: 44,
  padding: '0 20px',
  border: 0,
  borderRadius: 22,
  background: 'rgba(255, 255, 255, 0.9)',
  color: '#222',
  fontSize: 14,
  whiteSpace: 'nowrap',
}
