/*
 * Shows the shop list as rows of the nearest shops, as two columns of chosen shops, and without a
 * source, which gives the empty message.
 */
import {demoProps, galleryMargins} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import ShopList from '.'
import type {Settings} from '.'

/**
 * The given settings are spread last, so a demo can replace the title and the margins.
 */
const of = (settings: Partial<Settings>) => () => (
  <ShopList {...demoProps<Settings>({titleWords: '附近药房', __styles: galleryMargins, ...settings})} />
)

export default {
  一行一家: of({listStyle: '0', dataSource: '0'}),
  一行两家: of({listStyle: '1', dataSource: '1', ids: [302, 301]}),
  没有店铺: of({}),
} satisfies Demos
