/*
 * Plays a video on phones through expo-video. Effects carry the props over to the player object,
 * its events go back out through the callbacks, and two states decide about the poster and about
 * how the picture fits in full screen.
 */
import {useEventListener} from 'expo'
import {VideoView, useVideoPlayer} from 'expo-video'
import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {Image, StyleSheet} from 'react-native'
import {PlatformError} from '../error'
import {system} from '../system'
import type {VideoViewProps} from './types'

const PROGRESS_S = 0.25

export default function Player({
  ref,
  source,
  poster,
  paused = false,
  controls = false,
  repeat = false,
  muted = false,
  volume = 1,
  rate = 1,
  fit = 'cover',
  onReady,
  onLoad,
  onProgress,
  onPlayingChange,
  onEnd,
  onError,
}: VideoViewProps) {
  const view = useRef<VideoView>(null)
  // An empty source becomes null, which gives a player without a video.
  const player = useVideoPlayer(source || null, (created) => {
    // Without an interval, expo-video sends no `timeUpdate` events.
    created.timeUpdateEventInterval = PROGRESS_S
  })
  // Never returns to false: a pause doesn't bring the poster back.
  const [hasPlayed, setPlayed] = useState(false)
  const [isFullScreen, setFullScreen] = useState(false)

  useEffect(() => {
    Object.assign(player, {loop: repeat, muted, volume, playbackRate: rate})
  }, [player, repeat, muted, volume, rate])

  useEffect(() => {
    if (paused) player.pause()
    else if (player.duration && player.currentTime >= player.duration) player.replay()
    else player.play()
  }, [player, paused])

  useEventListener(player, 'sourceLoad', ({duration}) => onLoad?.({duration}))
  useEventListener(player, 'timeUpdate', ({currentTime}) => onProgress?.({currentTime}))
  useEventListener(player, 'playToEnd', () => onEnd?.())
  useEventListener(player, 'statusChange', ({error}) => {
    if (error) onError?.(new PlatformError('failed', error.message))
  })
  useEventListener(player, 'playingChange', ({isPlaying}) => {
    // A stop while loading is kept from the callback, so a short wait for data doesn't look like a
    // pause.
    if (isPlaying) setPlayed(true)
    else if (player.status === 'loading') return // Android also stops playing while it waits for the network.
    onPlayingChange?.(isPlaying)
  })

  // Depends on the player, so that `seek` never moves one that has been replaced.
  useImperativeHandle(
    ref,
    () => ({
      seek(seconds) {
        player.currentTime = seconds
      },
      enterFullScreen: () => void view.current?.enterFullscreen(),
      exitFullScreen: () => void view.current?.exitFullscreen(),
    }),
    [player],
  )

  return (
    <>
      <VideoView
        ref={view}
        player={player}
        nativeControls={controls}
        contentFit={isFullScreen ? 'contain' : fit}
        style={StyleSheet.absoluteFill}
        onFirstFrameRender={onReady}
        // On iPhones "cover" would cut off most of the video in full screen too. Android always shows it whole there,
        // and reports the end of full screen too late.
        onFullscreenEnter={() => setFullScreen(!system.isAndroid)}
        onFullscreenExit={() => setFullScreen(false)}
      />
      {!!poster && !hasPlayed && <Image source={{uri: poster}} resizeMode={fit} style={styles.poster} />}
    </>
  )
}

/**
 * The poster lies over the video, so it must let touches through to the controls.
 */
const styles = StyleSheet.create({poster: {...StyleSheet.absoluteFill, pointerEvents: 'none'}})
