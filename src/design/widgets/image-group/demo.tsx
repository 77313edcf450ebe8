/*
 * Shows the four arrangements with demo pictures, a row of icons that isn't full, and a carousel
 * that gets its pictures from a launch plan.
 */
import {FullWidth} from '@/design/blocks/demo-full-width'
import {demoBanners, demoIcons} from '@/design/blocks/demo-pictures'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import ImageGroup from '.'

const show = (settings: object) => () => (
  <FullWidth>
    <ImageGroup {...demoProps(settings)} />
  </FullWidth>
)

/**
 * Without titles, the wide pictures are drawn without the caption strip.
 */
const untitled = demoBanners.map(({src, link}) => ({src, link}))

/**
 * The three icons need one line, so their page is one line high although two rows are set. The
 * last case has no `imageItems`, because the plan supplies them.
 */
export default {
  '上下排列，圆角，有标题': show({imageType: 'single', imageItems: demoBanners.slice(0, 2), chamfer: 'circle'}),
  轮播: show({imageType: 'carousel', imageItems: untitled}),
  大图横向滑动: show({imageType: 'bigImageScroll', imageItems: untitled}),
  小图两行四列: show({imageType: 'smallImageScroll', imageItems: demoIcons, rowCount: 2, columnCount: 4}),
  小图不满一行: show({imageType: 'smallImageScroll', imageItems: demoIcons.slice(0, 3), rowCount: 2, columnCount: 4}),
  投放计划: show({imageType: 'carousel', isLaunchSchedule: '1', launchScheduleId: 701, listHeight: 140}),
} satisfies Demos
