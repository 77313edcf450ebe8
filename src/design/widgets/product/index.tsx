/*
 * Shows the operator's picked products as cards in a sideways strip, under an optional header and
 * on a coloured or pictured background. The picked-items hook supplies either products or a number
 * of grey cards to draw meanwhile, and with neither the whole widget disappears. The same settings
 * object feeds the hook, the header and each card, which takes from it what to show. In the points
 * mall the cards show point prices instead of money.
 */
import {Pressable, View} from 'react-native'
import {range} from 'es-toolkit/math/range'
import type {FrontItem} from '@/api/item/search'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {PointPrice} from '@/components/common/point-price'
import {Price} from '@/components/common/price'
import {ProductName} from '@/components/common/product-name'
import {SideScroller} from '@/components/common/side-scroller'
import {SkeletonBlock} from '@/components/common/skeleton'
import {itemNameOf} from '@/components/product/card-parts/name'
import {openItem} from '@/components/product/card-parts/open-item'
import {Backdrop} from '@/design/blocks/backdrop'
import {SectionHeader} from '@/design/blocks/section-header'
import type {HeaderSettings} from '@/design/blocks/section-header'
import {usePickedItems} from '@/design/blocks/use-picked-items'
import type {PickedSettings} from '@/design/blocks/use-picked-items'
import type {DesignWidgetProps, Picture} from '@/design/engine/types'
import {useShoppingMode} from '@/services/shopping-mode'
import {styles} from './style'

interface CardSettings {
  /**
   * If the name is hidden, the card still carries it as its label for screen readers.
   */
  showName?: boolean
  /**
   * This also governs the crossed-out price, which is drawn as part of the price and so needs both
   * settings.
   */
  showPrice?: boolean
  /** Shows the higher price too, crossed out. */
  showSmallPrice?: boolean
}

interface Settings extends HeaderSettings, PickedSettings, CardSettings {
  /** With "bgColor" the background is a colour, otherwise a picture. */
  backgroundType: string
  bgColor: string
  /**
   * Used for each backgroundType other than "bgColor", an unset one included.
   */
  bgImage: Picture
}

/** No phone is wide enough for more. */
const MAX_SKELETONS = 4

/** A strip of products that scrolls sideways. */
export default function Product({designContext, shopInfo, gotoPage}: DesignWidgetProps<Settings>) {
  const {backgroundType, bgColor, bgImage} = designContext
  // A skeleton count above zero means that products are still awaited, and it wins over the items
  // when the strip is drawn.
  const {items, skeletons} = usePickedItems(designContext, shopInfo)
  const {isPointsMall} = useShoppingMode()
  // This has to come after the hooks, which React needs to run in the same order on each render.
  // It takes the header away too, so no title stands above an empty strip.
  if (!items.length && !skeletons) return null

  return (
    <Backdrop bgSelBtn={backgroundType === 'bgColor' ? 'bgColor' : 'bgImg'} bgColor={bgColor} bgImg={bgImage}>
      <SectionHeader {...designContext} gotoPage={gotoPage} headerWrapStyle={styles.header} />
      <SideScroller contentContainerStyle={[styles.strip, !designContext.showTitle && styles.withoutHeader]}>
        {skeletons
          ? range(Math.min(skeletons, MAX_SKELETONS)).map((index) => <GreyCard key={index} />)
          : items.map((item, index) => <Card key={index} {...designContext} item={item} isPointsMall={isPointsMall} />)}
      </SideScroller>
    </Backdrop>
  )
}

/**
 * The card gets all of the widget's settings spread into it, and `shows` collects what is left
 * after item and isPointsMall. Only the three show settings are read from it. In the points mall
 * showSmallPrice has no effect, as PointPrice isn't given it.
 */
const Card = ({item, isPointsMall, ...shows}: CardSettings & {item: FrontItem; isPointsMall: boolean}) => (
  <Pressable
    role="link"
    aria-label={shows.showName ? undefined : itemNameOf(item)}
    style={styles.card}
    onPress={() => openItem(item)}
  >
    <MarkedProductImage item={item} showSoldout watermarkSize={64} hasSmallMarks style={styles.picture} />
    <View style={styles.words}>
      {shows.showName && <ProductName name={itemNameOf(item)} size={item.specification} style={styles.name} />}
      {shows.showPrice &&
        (isPointsMall ? (
          <View style={styles.points}>
            <PointPrice
              size="xs"
              pointPriceType={item.pointPriceType}
              pointPrc={item.pointPrc}
              cashPrc={item.cashPrc}
            />
          </View>
        ) : (
          <Price item={item} showHighPrice={!!shows.showSmallPrice} />
        ))}
    </View>
  </Pressable>
)

/**
 * Uses the real card's frame and picture height, so the strip doesn't change its size when the
 * products arrive.
 */
const GreyCard = () => (
  <View style={styles.card}>
    <SkeletonBlock height={styles.picture.height} />
    <View style={[styles.words, styles.greyWords]}>
      <SkeletonBlock />
      <SkeletonBlock width="50%" />
    </View>
  </View>
)
