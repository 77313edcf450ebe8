/*
 * Plays a video with the browser's own element and translates its events into the callbacks that
 * phones use too. The layout effect sets the address first; the later effects then set volume and
 * speed and start or pause the video.
 */
import {useEffect, useImperativeHandle, useLayoutEffect, useRef} from 'react'
import {View} from 'react-native'
import {PlatformError} from '../error'
import {loadable} from '../own-endpoints'
import type {VideoViewProps} from './types'

export type {VideoHandle, VideoViewProps} from './types'

export function VideoView({
  ref,
  source: address,
  poster,
  paused = false,
  controls = false,
  repeat = false,
  muted = false,
  volume = 1,
  rate = 1,
  fit = 'cover',
  style,
  children,
  onReady,
  onLoad,
  onProgress,
  onPlayingChange,
  onEnd,
  onError,
}: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null)
  const source = loadable(address)

  // The address is set here and not as an attribute: the video would load before it is on the page, and nobody would
  // hear of a failure.
  useLayoutEffect(() => {
    // An empty `src` would count as a failed load, so the attribute goes away entirely.
    if (source) video.current!.src = source
    else video.current!.removeAttribute('src')
  }, [source])

  // The source is among the dependencies because the browser resets the speed whenever it loads
  // another one.
  useEffect(() => {
    Object.assign(video.current!, {volume, playbackRate: rate})
  }, [volume, rate, source])

  // A new source has to be started again. Only a refusal by the browser is reported as not
  // playing; other rejections, such as that of a start cut short by a pause, are dropped.
  useEffect(() => {
    if (paused) video.current?.pause()
    else video.current?.play().catch((error) => error.name === 'NotAllowedError' && onPlayingChange?.(false))
  }, [paused, source])

  // The element is looked up at each call, so the handle never needs to be rebuilt.
  useImperativeHandle(
    ref,
    () => ({
      seek(seconds) {
        if (video.current) video.current.currentTime = seconds
      },
      enterFullScreen: () => void video.current?.requestFullscreen().catch(() => {}),
      exitFullScreen: () => void document.exitFullscreen().catch(() => {}),
    }),
    [],
  )

  // At the end of a video that doesn't repeat, the browser fires `pause` before `ended`, so
  // `onPlayingChange(false)` comes before `onEnd`.
  return (
    <View style={style}>
      <style href="video" precedence="default">
        {'video:fullscreen {object-fit: contain !important}' /* "cover" would cut off most of the video. */}
      </style>
      <video
        ref={video}
        poster={poster && loadable(poster)}
        controls={controls}
        loop={repeat}
        muted={muted}
        playsInline
        style={{position: 'absolute', width: '100%', height: '100%', objectFit: fit}}
        onLoadedMetadata={({currentTarget}) => onLoad?.({duration: currentTarget.duration})}
        onLoadedData={onReady}
        onTimeUpdate={({currentTarget}) => onProgress?.({currentTime: currentTarget.currentTime})}
        onPlay={() => onPlayingChange?.(true)}
        onPause={() => onPlayingChange?.(false)}
        onEnded={onEnd}
        onError={({currentTarget}) => onError?.(new PlatformError('failed', currentTarget.error?.message))}
      />
      {children}
    </View>
  )
}
