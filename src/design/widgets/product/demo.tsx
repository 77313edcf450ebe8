/*
 * Shows the product strip on a plain colour with its header, and on a picture without one, from
 * one common set of settings.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import Product from '.'

const settings = {
  showTitle: true,
  titleText: '店长推荐',
  VARIETY: '501,706,505,801,304',
  showName: true,
  showPrice: true,
  showSmallPrice: true,
}

/**
 * The second demo leaves backgroundType out, which is enough to get the picture.
 */
export default {
  底色: () => <Product {...demoProps({...settings, backgroundType: 'bgColor', bgColor: '#E6F8F6'})} />,
  '底图，没有标题': () => (
    <Product
      {...demoProps({
        ...settings,
        showTitle: false,
        showSmallPrice: false,
        bgImage: {src: '/sandbox/pictures/member-card/1.svg'},
      })}
    />
  ),
} satisfies Demos
