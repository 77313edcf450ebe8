/*
 * Draws a video as a tile of the flow, with its length in a corner and its title at the bottom.
 * The picture is a muted video without controls, and its load event brings the length. A press on
 * the tile opens the same source in a viewer, which exists only until it is closed.
 */
import {memo, useState} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {NativeLinearGradient} from '@/kit/gradient'
import {Text} from '@/kit/text'
import {Video} from '@/kit/video'
import {VideoViewer} from '@/kit/video-viewer'
import {styles} from './style'
import type {FlowVideo} from './use-random-pagination'
import {formatVideoTime} from './video-time'

interface Props {
  item: FlowVideo
  width: number
  height: number
}

/**
 * Width and height are passed as plain numbers and not as one object, so that memo can find them
 * unchanged when the flow grows.
 */
export default memo(function VideoCard({item: {src, title}, width, height}: Props) {
  // Zero stands for a length that isn't known yet, and formatVideoTime writes it as "--:--".
  const [duration, setDuration] = useState(0)
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Touchable
        aria-label={title}
        style={[styles.cell, styles.video, {minHeight: height}]}
        onPress={() => setOpen(true)}
      >
        <View style={styles.still}>
          <Video
            src={src}
            {...{width, height}}
            controls={false}
            muted
            onLoad={(video) => setDuration(video.duration)}
          />
        </View>
        <View style={styles.badge}>
          <Icon type="right-fills" size={10} color={themes.$white} />
          <Text style={styles.duration}>{formatVideoTime(duration)}</Text>
        </View>
        {!!title && (
          <NativeLinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,.6)']} style={styles.shade}>
            <Text numberOfLines={1} style={styles.videoTitle}>
              {title}
            </Text>
          </NativeLinearGradient>
        )}
      </Touchable>
      {isOpen && (
        <VideoViewer
          data={[{type: 'video', url: src, describeContent: title}]}
          isShowPageNum={false}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  )
})
