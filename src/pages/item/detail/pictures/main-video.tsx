/*
 * Plays an item's video inside the carousel, with the poster, the play sign and a progress bar
 * laid over it. `isStarted` decides whether the player is mounted at all, and `isPlaying` whether
 * it runs. The player reports its time and state back, and these reports drive the poster, the
 * sign and the bar.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {getComponentLocale} from '@/kit/locale'
import {Toast} from '@/kit/toast'
import {PlaySign} from '@/kit/video/play-button'
import {VideoView} from '@/platform/video'
import {playedShare} from './picture-list'
import {styles} from './style'

interface Props {
  src: string
  poster: string
  width: number
  /** False pauses the video, which then stays paused until the next press. */
  isInSight: boolean
}

/** A press plays or pauses the video. Nothing of it is loaded before the first press. */
export function MainVideo({src, poster, width, isInSight}: Props) {
  const [isStarted, setStarted] = useState(false)
  const [isPlaying, setPlaying] = useState(false)
  const [duration, setDuration] = useState(0)
  // While this is 0 the poster shows, so setting it back to 0 also brings the poster back.
  const [seconds, setSeconds] = useState(0)
  const texts = getComponentLocale({}, 'Video')
  // State is set while drawing, so React draws again at once with the video paused. The condition
  // is false by then, which prevents a loop.
  if (isPlaying && !isInSight) setPlaying(false)

  const press = () => {
    setStarted(true)
    setPlaying(!isPlaying)
  }
  // Takes the player off the page, so the next press mounts a new one that starts from the
  // beginning.
  const end = () => {
    setStarted(false)
    setPlaying(false)
    setSeconds(0)
  }
  const fail = () => {
    end()
    Toast.info(texts.failed)
  }
  // The bar moves in whole seconds: 15.7 of 60.2 seconds count as 15 of 60 and give a width of
  // 25%. Before the duration is known, the width is 0%.
  return (
    <Touchable
      aria-label={texts.play}
      aria-pressed={isPlaying}
      style={[styles.video, {width, height: width}]}
      onPress={press}
    >
      {isStarted && (
        <VideoView
          source={src}
          paused={!isPlaying}
          fit="contain"
          style={styles.cover}
          onLoad={(video) => setDuration(video.duration)}
          onProgress={({currentTime}) => setSeconds(currentTime)}
          onPlayingChange={setPlaying}
          onEnd={end}
          onError={fail}
        />
      )}
      {/* The poster covers the video until it has begun to play. */}
      {!seconds && <ProductImage src={poster} size={width} style={styles.cover} />}
      {!isPlaying && (
        <View style={[styles.cover, styles.centre]}>
          <PlaySign />
        </View>
      )}
      <View style={[styles.progress, {width: `${playedShare(seconds, duration) * 100}%`}]} />
    </Touchable>
  )
}
