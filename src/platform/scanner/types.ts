import type {BarcodeType as CodeFormat} from 'expo-camera'
import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {PlatformError} from '../error'

export type {CodeFormat}

/** `data` is the code's text; without it there was none. */
export interface ReadResult {
  data?: string
  /** There was no picture to look at: the file can't be opened. */
  isBroken?: boolean
}

export interface CodeCameraProps {
  /** Only codes of these formats are reported. */
  formats: CodeFormat[]
  /** Switches the phone's lamp on. */
  torch?: boolean
  style?: StyleProp<ViewStyle>
  /** Drawn over the camera's picture. */
  children?: ReactNode
  /** Called again and again while the code is in the picture. */
  onRead(result: ReadResult): void
  /** The camera shows nothing: refused, or there is none. */
  onError?(error: PlatformError): void
}

/** Looks for a code in a picture file. A file that is no picture rejects with the reason "failed". */
export type ScanImage = (path: string) => Promise<ReadResult>
