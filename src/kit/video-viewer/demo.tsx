/*
 * Builds sandbox entries that each show a button and mount a viewer only while their own open
 * state is true. Closing unmounts the viewer, so each opening starts again from the given `index`.
 */
import {useState} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {VideoViewer} from '.'
import type {MediaItem} from '.'

const clip: MediaItem = {
  type: 'video',
  url: '/sandbox/videos/sample.mp4',
  describeContent: '三分钟学会在家量血压',
}
const picture = (name: string, describeContent: string): MediaItem => ({
  type: 'image',
  url: `/sandbox/pictures/product/${name}.svg`,
  describeContent,
})
const long = '测量前请静坐五分钟，双脚平放，手臂与心脏同高，测量时不要说话。每天早晚各测一次，记录三次的平均值。'

/**
 * Returns a component and not an element, since the open state is a hook and each entry needs its
 * own.
 */
const viewer = (props: Parameters<typeof VideoViewer>[0]) =>
  function ViewerDemo() {
    const [isOpen, setOpen] = useState(false)
    return (
      <>
        <Button onPress={() => setOpen(true)}>打开</Button>
        {isOpen && <VideoViewer {...props} onClose={() => setOpen(false)} />}
      </>
    )
  }

export default {
  一个视频: viewer({data: [clip], isShowPageNum: false}),
  图片和视频: viewer({
    data: [picture('monitor-3', '上臂式电子血压计'), clip, {...clip, describeContent: long.repeat(12)}],
    index: 1,
  }),
  全屏播放: viewer({data: [picture('box-5', '家庭药箱'), clip, clip], index: 1, isFullScreen: true}),
  无法加载: viewer({data: [{...clip, url: '/sandbox/videos/missing.mp4'}]}),
} satisfies Demos
