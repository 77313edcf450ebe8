import type {BarcodeType as CodeFormat} from 'expo-camera'
import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {PlatformError} from '../error'

export type {CodeFormat}

/** `data` is the code's text. It is undefined if no code was found. */
export interface ReadResult {
  data?: string
  /** The picture's file can't be opened. */
  isBroken?: boolean
}

export interface CodeCameraProps {
  /** Codes of other formats are ignored. */
  formats: CodeFormat[]
  torch?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** Called again and again as long as the code is in the picture. */
  onRead(result: ReadResult): void
  /** Called if the person refuses access to the camera, or if there is none. */
  onError?(error: PlatformError): void
}

/** Looks for a code in a picture's file. A file that is no picture rejects with the reason "failed". */
export type ScanImage = (path: string) => Promise<ReadResult>
