/*
 * Links each widget key that a page may name to the component that draws it. `DesignPage` puts
 * both maps of this file into `RegistryContext`, so the page view below it can look widgets up by
 * key. Four widgets are imported directly and belong to the registry's own module graph, while the
 * others are wrapped in `widget()` with an `import()` that names their file. The article center,
 * which loads that way, has a default export, but the directly imported widgets have named ones,
 * so moving a widget from one group to the other also means changing its export. Two keys, for
 * goods and for shop goods, lead to the same file.
 */
import {widget} from './engine/widgets'
import type {Registry} from './engine/widgets'
import {ActivityShare} from './widgets/activity-share'
import {Announcement} from './widgets/announcement'
import {DesignCarousel} from './widgets/carousel'
import {Lead} from './widgets/lead'

/**
 * The widgets by the keys that pages use. A widget without `import()` loads at the app's start, so only those at the
 * top of Home may do that.
 */
export const componentsMap: Registry['componentsMap'] = {
  'design/activity-share': ActivityShare, // This widget draws nothing, so no page should wait for its file.
  'design/announcement': Announcement,
  'design/article-center': widget(() => import('./widgets/article-center')),
  'design/carousel': DesignCarousel,
  'design/category': widget(() => import('./widgets/category')),
  'design/distribution-section': widget(() => import('./widgets/distribution-section')),
  'design/flash-sale': widget(() => import('./widgets/flash-sale')),
  'design/goods': widget(() => import('./widgets/goods')),
  'design/goods-article-list': widget(() => import('./widgets/goods-article-list')),
  'design/image': widget(() => import('./widgets/image')),
  'design/image-group': widget(() => import('./widgets/image-group')),
  'design/layout': widget(() => import('./widgets/layout')),
  'design/lead': Lead,
  'design/lead-container': widget(() => import('./widgets/lead-container')),
  'design/list-carousel': widget(() => import('./widgets/list-carousel')),
  'design/live-section': widget(() => import('./widgets/live-section')),
  'design/map': widget(() => import('./widgets/map')),
  'design/multi-coupon': widget(() => import('./widgets/multi-coupon')),
  'design/multi-spikes': widget(() => import('./widgets/multi-spikes')),
  'design/nearby-stores': widget(() => import('./widgets/nearby-stores')),
  'design/product': widget(() => import('./widgets/product')),
  'design/ranking-list': widget(() => import('./widgets/ranking-list')),
  'design/sections-popular': widget(() => import('./widgets/sections-popular')),
  'design/shop-goods': widget(() => import('./widgets/goods')),
  'design/shop-list': widget(() => import('./widgets/shop-list')),
  'design/shop-tab': widget(() => import('./widgets/shop-tab')),
  'design/shop/shop-info': widget(() => import('./widgets/shop-info')),
  'design/text': widget(() => import('./widgets/text')),
  'design/video': widget(() => import('./widgets/video')),
  'design/water-flow': widget(() => import('./widgets/water-flow')),
  'design/water-sections': widget(() => import('./widgets/water-sections')),
}

/**
 * Uses the same keys as `componentsMap`, so a renamed widget must be renamed in both. A widget
 * that needs no special treatment by its page has no entry here.
 */
export const componentOptionsMap: Registry['componentOptionsMap'] = {
  'design/category': {page: 'fixed'},
  'design/lead-container': {page: 'scrolling'},
}
