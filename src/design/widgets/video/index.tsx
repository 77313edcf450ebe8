import {useEffect, useRef} from 'react'
import {useWindowDimensions} from 'react-native'
import type {Shape} from '@/design/blocks/picture'
import {positiveOr} from '@/design/blocks/settings'
import type {DesignWidgetProps, Picture} from '@/design/engine/types'
import {Video} from '@/kit/video'
import type {VideoHandle} from '@/kit/video'
import {useIsScreenShown} from '@/services/navigation'
import {contentWidth} from '@/utils/scale'

interface Settings extends Shape {
  /** The address of an uploaded file. */
  video: string
  /** An address that the operator has typed in. */
  sourceInput: string
  poster: Picture
}

export default function DesignVideo({designContext}: DesignWidgetProps<Settings>) {
  const {video, sourceInput, poster, _rate, __styles} = designContext
  const {width: windowWidth} = useWindowDimensions()

  // A covered screen stays mounted, so its video would go on playing.
  const player = useRef<VideoHandle>(null)
  const isShown = useIsScreenShown()
  useEffect(() => {
    if (!isShown) player.current?.pause()
  }, [isShown])

  return (
    <Video
      ref={player}
      src={video || sourceInput}
      poster={poster?.src}
      width={contentWidth(__styles)}
      style={{maxWidth: '100%'}}
      height={windowWidth / positiveOr(_rate, 1)}
    />
  )
}
