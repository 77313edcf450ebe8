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
  /** A picture to show until the video plays. */
  poster?: string
  paused?: boolean
  /** The phone's own controls. With them the person can play and pause too: see `onPlayingChange`. */
  controls?: boolean
  repeat?: boolean
  muted?: boolean
  /** From 0 to 1. */
  volume?: number
  /** 1 is the normal speed. */
  rate?: number
  /** How video and poster fill the view: "cover" unless given. */
  fit?: 'cover' | 'contain'
  style?: StyleProp<ViewStyle>
  /** Drawn over the video. */
  children?: ReactNode
  /** The first picture can be shown. */
  onReady?(): void
  /** In seconds, as all times here. */
  onLoad?(video: {duration: number}): void
  onProgress?(video: {currentTime: number}): void
  /** Also when the browser refuses to play before the person has pressed anything. */
  onPlayingChange?(isPlaying: boolean): void
  onEnd?(): void
  onError?(error: PlatformError): void
}
