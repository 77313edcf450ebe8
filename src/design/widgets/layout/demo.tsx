/*
 * Shows the same two bands once as rows and once as columns.
 */
import {demoBanners} from '@/design/blocks/demo-pictures'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import DesignLayout from '.'

const show = (settings: object) => () => <DesignLayout {...demoProps(settings)} />

const [first, ...others] = demoBanners
/**
 * The first band has one picture and the second shares its length. With "2:1", rows in a height of
 * 240 get 160 and 80, before scaling.
 */
const children = [
  {proportion: '1', images: [first]},
  {proportion: '1:1', images: others},
]

export default {
  两行: show({height: 240, structure: 'x', data: {proportion: '2:1', children}}),
  两列: show({height: 106, structure: 'y', data: {proportion: '2:1', children}}),
} satisfies Demos
