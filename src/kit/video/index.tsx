/*
 * Wraps the platform's player with a play button, a choice of speeds and a failure notice with a
 * retry. Whether the video plays is state held here: the `paused` prop, the play button, the ref's
 * methods and the player's own reports all write it, and the player receives the result. While a
 * failure stands, the controls, the play button and the speeds are hidden.
 */
import {useImperativeHandle, useRef, useState} from 'react'
import type {Ref} from 'react'
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native'
import type {DimensionValue} from 'react-native'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {Text} from '@/kit/text'
import {VideoView} from '@/platform/video'
import type {VideoHandle as ViewHandle, VideoViewProps} from '@/platform/video'
import {PlayButton} from './play-button'
import {Rates} from './rates'
import {styles} from './style'

export interface VideoHandle {
  play(): void
  pause(): void
  /** Pauses too, without going back to the beginning. */
  stop(): void
  seek(seconds: number): void
  requestFullScreen(): void
  exitFullScreen(): void
}

export interface VideoProps extends Omit<VideoViewProps, 'ref' | 'source' | 'rate' | 'children'> {
  ref?: Ref<VideoHandle>
  src?: string | undefined
  /** Pauses or plays the video whenever this changes. In between the person decides. */
  paused?: boolean
  loop?: boolean
  /** Lets the person choose the playing speed. */
  speed?: boolean
  width?: DimensionValue
  height?: DimensionValue
  locale?: Partial<KitTexts['Video']>
  testID?: string
}

/**
 * Height over width of the default frame. A window 750 wide gives 750 × 233 / 414 = 422.1, rounded
 * to 422.
 */
const SHAPE = 233 / 414

export function Video({
  ref,
  src = '',
  paused = true,
  controls = true,
  loop = false,
  speed = false,
  ...props
}: VideoProps) {
  const {width, height, style, locale, testID = 'video', onPlayingChange, onError, ...others} = props
  const texts = getComponentLocale({locale}, 'Video')
  const view = useRef<ViewHandle>(null)

  const [isPaused, setPaused] = useState(paused)
  // Holds back the speeds of a video with a poster. A pause doesn't clear it.
  const [hasPlayed, setPlayed] = useState(false)
  const [lastPaused, setLastPaused] = useState(paused)
  // Setting state during render makes React render again before it draws the children, so the
  // player gets no outdated `paused`. The comparison is with the last prop, not with `isPaused`;
  // otherwise any rerender would undo a press on play.
  if (lastPaused !== paused) {
    setLastPaused(paused)
    setPaused(paused)
    // Cleared even by a change to playing; the player's report that it plays sets it again.
    setPlayed(false)
  }
  const setPlaying = (isPlaying: boolean) => {
    setPaused(!isPlaying)
    if (isPlaying) setPlayed(true)
  }

  const [rate, setRate] = useState(1)
  // Holding the source instead of a flag makes the failure lapse by itself once `src` changes.
  const [failedSource, setFailedSource] = useState<string>()
  const [attempt, setAttempt] = useState(0)
  const hasFailed = !!src && failedSource === src
  const retry = () => {
    setFailedSource(undefined)
    // The new key mounts a new player, which loads the same source afresh.
    setAttempt(attempt + 1)
    setPlaying(true)
  }

  // The empty list is enough because the methods use only state setters and the `view` ref. A
  // method that read props or state would keep those of the first render.
  useImperativeHandle(
    ref,
    () => ({
      play: () => setPlaying(true),
      pause: () => setPlaying(false),
      stop: () => setPlaying(false),
      seek: (seconds) => view.current?.seek(seconds),
      requestFullScreen: () => view.current?.enterFullScreen(),
      exitFullScreen: () => view.current?.exitFullScreen(),
    }),
    [],
  )

  const {width: windowWidth} = useWindowDimensions()
  const given = StyleSheet.flatten(style) ?? {}
  // A prop wins over the style, and the style over the window. Because of `||`, a size of 0 counts
  // as not given.
  const size = {
    width: width || given.width || Math.round(windowWidth),
    height: height || given.height || Math.round(windowWidth * SHAPE),
  }

  return (
    <View testID={testID}>
      <VideoView
        key={attempt}
        repeat={loop}
        {...others}
        controls={controls && !hasFailed}
        rate={rate}
        ref={view}
        source={src}
        paused={isPaused}
        style={[styles.view, given, size]}
        onPlayingChange={(isPlaying) => {
          // Follows a start or pause that came from the player, so that the play button matches
          // what it does.
          setPlaying(isPlaying)
          onPlayingChange?.(isPlaying)
        }}
        onError={(error) => {
          setFailedSource(src)
          onError?.(error)
        }}
      >
        {isPaused && controls && !!src && !hasFailed && (
          <PlayButton label={texts.play} onPress={() => setPlaying(true)} />
        )}
        {speed && !hasFailed && (!props.poster || hasPlayed) && <Rates {...{texts, rate}} onChange={setRate} />}
        {hasFailed && (
          <View style={styles.failed}>
            <Text role="alert" style={styles.failedText}>
              {texts.failed}
            </Text>
            {controls && (
              <Pressable role="button" style={({pressed}) => [styles.retry, pressed && styles.pressed]} onPress={retry}>
                <Text style={styles.retryText}>{texts.retry}</Text>
              </Pressable>
            )}
          </View>
        )}
      </VideoView>
    </View>
  )
}
