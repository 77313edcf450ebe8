/*
 * Samples of the image component: the ways to fit a picture into a box, a picture that fails to
 * load, and a missing source.
 */
import type {ComponentProps} from 'react'
import type {Demos} from '@/kit/demo'
import {Image} from '.'

const PICTURE = require('@/images/upgrading.webp')
const STAND_IN = require('@/images/not-found.webp')

/**
 * `style` comes last, so the box is the same in each sample. An entry's `source` replaces
 * `PICTURE`, even when it is null.
 */
const demo = (props: ComponentProps<typeof Image>) => () => (
  <Image source={PICTURE} {...props} style={{width: 160, height: 80, backgroundColor: '#E5E5E5'}} />
)

export default {
  完整显示: demo({}),
  填满: demo({resizeMode: 'cover'}),
  拉伸: demo({resizeMode: 'stretch'}),
  居中: demo({resizeMode: 'center'}),
  加载失败: demo({source: {uri: '/no/such/picture.png'}, defaultSource: STAND_IN}),
  没有图片: demo({source: null, defaultSource: STAND_IN}),
} satisfies Demos
