import type {BarcodeType as CodeFormat} from 'expo-camera'
import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {Reason} from '../error'

export type {CodeFormat}

export interface ReadResult {
  data?: string
  /** The picture's file can't be opened. */
  isBroken?: boolean
}

export interface CodeCameraProps {
  formats: CodeFormat[]
  torch?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** Called again and again as long as the code is in the picture. */
  onRead(result: ReadResult): void
  /** Called with the reason why there is no picture, and with undefined once the person has allowed the camera. */
  onProblem(problem: Reason | undefined): void
}

/** Rejects with the reason "failed" if the file is no picture. */
export type ScanImage = (path: string) => Promise<ReadResult>
