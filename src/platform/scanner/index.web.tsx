/*
 * Scans codes in the browser with the camera, from a picture, or from what a person types. Camera
 * and pictures share one lazily loaded package, and the decoder is set up along with it.
 * `CodeCamera` shows the camera until it reports a problem, and its button offers the other two
 * ways throughout. All three ways end in `onRead`.
 */
import {useEffect, useRef, useState} from 'react'
import type {CSSProperties} from 'react'
import {View} from 'react-native'
import {askPerson} from '../ask-person'
import {withReason} from '../error'
import type {PlatformError} from '../error'
import {later} from '../later'
import {say} from '../page-language/index.web'
import {pictures} from '../pictures'
import {loadDecoder} from './decoder'
import type {CodeCameraProps, ReadResult, ScanImage} from './types'

export type {CodeCameraProps, CodeFormat, ReadResult} from './types'

async function loadCamera() {
  // Waits for the decoder too, so that its own file location is set before anything is decoded.
  const [camera] = await Promise.all([import('./camera'), loadDecoder()])
  return camera
}

const Camera = later(loadCamera, {failed: ({onProblem}) => <NoCamera onProblem={onProblem} />})

function NoCamera({onProblem}: Pick<CodeCameraProps, 'onProblem'>) {
  // The report makes `CodeCamera` set its state, which must not happen while React renders, hence
  // the effect.
  useEffect(() => onProblem('failed'), [])
  return null
}

// In the browser the camera's decoder is faster than the search that phones use.
async function readPicture(path: string): Promise<ReadResult> {
  const {scanFromURLAsync} = await loadCamera()
  const [code] = await scanFromURLAsync(path, ['ean13', 'code128', 'qr'])
  return {data: code?.data}
}

/**
 * `type` is ignored here: a picture is searched for the three formats above.
 */
export const scanImage: ScanImage = (path) => withReason(readPicture(path))

/** A computer may have no camera, so the code can also be typed or read from a picture. */
async function askForCode(): Promise<ReadResult | undefined> {
  const reply = await askPerson({
    title: say('common.scan.title'),
    fields: [{name: 'code', label: say('standIn.code'), value: ''}],
    choices: [
      {value: 'code', label: say('common.action.confirm')},
      {value: 'picture', label: say('standIn.code.picture')},
    ],
  })
  if (reply?.choice === 'code') return {data: reply.fields.code}
  if (reply?.choice !== 'picture') return undefined
  // Leaving the picker without a picture is expected to reject with "cancelled", which `enter`
  // passes over.
  const [{uri}] = await pictures.pick()
  return scanImage(uri)
}

export function CodeCamera({style, children, onRead, onProblem, ...props}: CodeCameraProps) {
  const [isBroken, setBroken] = useState(false)
  // In the browser, the camera's component keeps calling the first `onRead` that it got.
  const report = useRef(onRead)
  // Runs after each render, so the function that the camera keeps, which reads `report.current`,
  // reaches the newest `onRead`.
  useEffect(() => {
    report.current = onRead
  })

  // A closed question gives undefined and reports nothing. Errors other than "cancelled" count as
  // an unreadable code.
  const enter = () =>
    askForCode().then(
      (result) => result && onRead(result),
      ({reason}: PlatformError) => reason !== 'cancelled' && onRead({isBroken: true}),
    )

  const fail: CodeCameraProps['onProblem'] = (problem) => {
    // Nothing sets this back, so the camera stays away until the component is mounted anew. The
    // button remains, with another text.
    setBroken(true)
    onProblem(problem)
  }

  return (
    <View style={[{backgroundColor: '#000'}, style]}>
      {!isBroken && <Camera {...props} onRead={(result) => report.current(result)} onProblem={fail} />}
      {children}
      <button type="button" style={BUTTON} onClick={enter}>
        {say(isBroken ? 'standIn.code.noCamera' : 'standIn.code.enter')}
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
