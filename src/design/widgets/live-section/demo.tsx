/*
 * Shows every layout of the live section with made-up rooms, whose start times are relative to the
 * present.
 */
import type {LiveRoom} from '@/api/live'
import {demoProps, galleryMargins} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import LiveSection from '.'
import type {Settings} from '.'

const HOUR = 3_600_000

/**
 * `hours` is counted from now, and negative values lie in the past: 0.1 is a start in six minutes.
 * The id also picks the cover's colour, so room 1 is blue, 2 orange and 3 teal.
 */
const room = (
  id: number,
  name: string,
  status: LiveRoom['status'],
  hours: number,
  closeReplay?: boolean,
): LiveRoom => ({
  id,
  outNo: id,
  name,
  anchorName: '林药师',
  status,
  closeReplay,
  startTime: Date.now() + hours * HOUR,
  shareImg: `/sandbox/pictures/article-cover/video-camera.${['teal', 'blue', 'orange'][id % 3]}.svg`,
})

const rooms = [
  room(1, '换季药箱', 'LIVING', -1),
  room(2, '维生素和鱼油，你真的需要补吗？营养师在线解答', 'WAITING', 0.1),
  room(3, '滋补养生', 'WAITING', 48),
  room(4, '口腔护理', 'COMPLETED', -48),
  room(5, '宝宝护肤', 'COMPLETED', -96, true),
]

/**
 * Makes a demo of the first `count` rooms. `more` is spread last, so it can replace the defaults,
 * as the demo with square corners and no texts does. Five rooms in the hybrid layout show a full
 * group and a group of one.
 */
const of = (liveListType: Settings['liveListType'], count: number, more?: Partial<Settings>) => () => {
  const contentShow = ['showName', 'showAnchorName']
  const settings = {
    showTitle: true,
    titleText: '药师直播间',
    liveListType,
    contentShow,
    borderType: '1',
    __styles: galleryMargins,
    ...more,
  }
  return <LiveSection {...demoProps<Settings, {data: LiveRoom[]}>(settings, {data: rooms.slice(0, count)})} />
}

export default {
  一行一个: of('oneInLine', 1),
  一行两个: of('twoInLine', 5),
  详细列表: of('liveDetail', 2),
  横向滑动: of('horizontalScroll', 5),
  一大三小: of('hybridLine', 5),
  '直角，只有封面': of('twoInLine', 2, {borderType: '2', contentShow: []}),
} satisfies Demos
