/*
 * Shows the video component in various settings. Most entries differ just in the props laid over a
 * common source and full width. `Steered` instead turns the controls off and drives playback from
 * its own buttons through the ref.
 */
import {useRef} from 'react'
import {View} from 'react-native'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Video} from '.'
import type {VideoHandle, VideoProps} from '.'

const src = '/sandbox/videos/sample.mp4'
const poster = '/sandbox/pictures/product/monitor-2.svg'

/**
 * The props are spread last, so an entry can replace the common source or width, as those with a
 * missing file do.
 */
const video = (props: VideoProps) => () => <Video src={src} width="100%" {...props} />

function Steered() {
  const player = useRef<VideoHandle>(null)
  return (
    <View style={{gap: 12}}>
      <Video ref={player} src={src} width="100%" controls={false} muted loop />
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>
        <Button onPress={() => player.current?.play()}>播放</Button>
        <Button onPress={() => player.current?.pause()}>暂停</Button>
        <Button onPress={() => player.current?.seek(6)}>到第六秒</Button>
        <Button onPress={() => player.current?.requestFullScreen()}>全屏</Button>
      </View>
    </View>
  )
}

export default {
  视频: video({}),
  有封面: video({poster}),
  可选倍速: video({speed: true}),
  有封面和倍速: video({speed: true, poster}),
  由页面控制: Steered,
  无法加载: video({src: '/sandbox/videos/missing.mp4'}),
  小卡片无法加载: video({src: '/sandbox/videos/missing.mp4', width: 140, height: 140, controls: false}),
} satisfies Demos
