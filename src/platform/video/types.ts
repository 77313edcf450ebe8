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
  /**
   * Shows the phone's own controls. The person can then play and pause the video too, which `onPlayingChange` reports.
   */
  controls?: boolean
  repeat?: boolean
  muted?: boolean
  /** From 0 to 1. */
  volume?: number
  /** 1 is the normal speed. */
  rate?: number
  /** How the video and the poster fill the view. The default is "cover". */
  fit?: 'cover' | 'contain'
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** Called when the first picture can be shown. */
  onReady?(): void
  /** All times are in seconds. */
  onLoad?(video: {duration: number}): void
  onProgress?(video: {currentTime: number}): void
  /** Also called with false if the browser refuses to play, which it does until the person has pressed something. */
  onPlayingChange?(isPlaying: boolean): void
  onEnd?(): void
  onError?(error: PlatformError): void
}
