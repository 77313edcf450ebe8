import type {ReactNode, Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {PlatformError} from '../error'

export interface VideoHandle {
  seek(seconds: number): void
  enterFullScreen(): void
  exitFullScreen(): void
}

export interface VideoViewProps {
  ref?: Ref<VideoHandle>
  source: string
  poster?: string
  paused?: boolean
  /** The person can then play and pause the video too, which `onPlayingChange` reports. */
  controls?: boolean
  repeat?: boolean
  muted?: boolean
  volume?: number
  rate?: number
  /** The default is "cover". */
  fit?: 'cover' | 'contain'
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  onReady?(): void
  /** All times are in seconds. */
  onLoad?(video: {duration: number}): void
  onProgress?(video: {currentTime: number}): void
  /** Also called with false if the browser refuses to play, which it does until the person has pressed something. */
  onPlayingChange?(isPlaying: boolean): void
  onEnd?(): void
  onError?(error: PlatformError): void
}
