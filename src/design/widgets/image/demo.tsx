/*
 * Shows the image widget with a banner and with no settings, where it has to cope without a
 * picture.
 */
import {demoBanners} from '@/design/blocks/demo-pictures'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import DesignImage from '.'

const show = (settings: object) => () => <DesignImage {...demoProps(settings)} />

export default {
  按图片比例: show({image: demoBanners[0]}),
  没有图片: show({}),
} satisfies Demos
