/*
 * Draws the widget twice for the gallery, once as a horizontal strip with a link and once upright
 * on a coloured ground.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import NearbyStores from '.'
import type {Settings} from '.'

const of = (settings: Partial<Settings>) => () => <NearbyStores {...demoProps<Settings>(settings)} />

export default {
  横向: of({itemListType: 'horizontal', moreLink: '/nearby-stores'}),
  '纵向，有底色': of({bgSelBtn: 'bgColor', bgColor: '#E0F3F1'}),
} satisfies Demos
