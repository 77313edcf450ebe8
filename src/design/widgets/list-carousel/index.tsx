/*
 * Shows picked products in a panel, two to a page. usePickedItems tells both the products and how
 * many placeholders to draw: as long as there are placeholders, one grey page stands in for the
 * carousel, and if there are no products afterwards only the header remains. The grey page and the
 * real ones use the same sizes, so the panel doesn't jump when the products arrive.
 */
import {Pressable, View} from 'react-native'
import {chunk} from 'es-toolkit/array/chunk'
import {range} from 'es-toolkit/math/range'
import type {FrontItem} from '@/api/item/search'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {ProductName} from '@/components/common/product-name'
import {SkeletonBlock} from '@/components/common/skeleton'
import {itemNameOf} from '@/components/product/card-parts/name'
import {openItem} from '@/components/product/card-parts/open-item'
import {SectionHeader} from '@/design/blocks/section-header'
import type {HeaderSettings} from '@/design/blocks/section-header'
import {usePickedItems} from '@/design/blocks/use-picked-items'
import type {PickedSettings} from '@/design/blocks/use-picked-items'
import type {DesignWidgetProps} from '@/design/engine/types'
import {Carousel} from '@/kit/carousel'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {contentWidth} from '@/utils/scale'
import {AROUND_PICTURE, MARGIN, PICTURE_HEIGHT, styles} from './style'

interface PillSettings {
  textColor?: string
  buttonColor?: string
}

interface Settings extends HeaderSettings, PickedSettings, PillSettings {
  autoPlay: boolean
  bgColor: string
}

/** A coloured panel that shows its products two at a time. */
export default function ListCarousel({designContext, shopInfo, gotoPage}: DesignWidgetProps<Settings>) {
  const {autoPlay, bgColor, textColor, buttonColor, __styles} = designContext
  const {items, skeletons} = usePickedItems(designContext, shopInfo)
  // The panel has a margin on both sides, and each page has a padding of the same size inside it,
  // which is why MARGIN is taken off twice.
  const pageWidth = contentWidth(__styles) - 2 * MARGIN
  // For a content width of 375 the page is 351 wide and 327 inside its padding, so a cell gets
  // about 155. Two cells take 95%, and the rest stays between them.
  const width = (pageWidth - 2 * MARGIN) * 0.475
  // The carousel needs its height in advance, so it is worked out from the picture: about 155 +
  // 128 = 283 in the same example.
  const height = pictureIn(width).height + AROUND_PICTURE

  // With an odd number of products the last page has a single cell, which space-between puts at
  // the left.
  return (
    <View style={[styles.panel, {backgroundColor: bgColor}]}>
      <SectionHeader {...designContext} gotoPage={gotoPage} headerWrapStyle={styles.header} />
      {skeletons > 0 && (
        <View style={[styles.page, {height}]}>
          {range(Math.min(skeletons, 2)).map((index) => (
            <GreyCell key={index} width={width} />
          ))}
        </View>
      )}
      {!skeletons && items.length > 0 && (
        <Carousel
          infinite
          dots
          autoplay={!!autoPlay}
          sliderWidth={pageWidth}
          style={{height}}
          dotStyle={styles.dot}
          dotActiveStyle={styles.currentDot}
        >
          {chunk(items, 2).map((pair, page) => (
            <View key={page} style={[styles.page, {height}]}>
              {pair.map((item, index) => (
                <Cell key={index} {...{item, width, textColor, buttonColor}} />
              ))}
            </View>
          ))}
        </Carousel>
      )}
    </View>
  )
}

/** The picture is a square, so that no pack is cut off. */
function pictureIn(width: number) {
  // On wide screens the side stops at 160, and the picture is then narrower than its cell. Cells,
  // grey cells and the page height all rely on this one size.
  const side = Math.min(width, PICTURE_HEIGHT)
  return {width: side, height: side}
}

/**
 * The whole cell is the link. The pill only looks like a button and has no press handler of its
 * own, so a press on it opens the product too.
 */
const Cell = ({item, width, textColor, buttonColor}: PillSettings & {item: FrontItem; width: number}) => (
  <Pressable role="link" style={[styles.cell, {width}]} onPress={() => openItem(item)}>
    <MarkedProductImage item={item} style={[styles.picture, pictureIn(width)]} />
    <ProductName name={itemNameOf(item)} size={item.specification} style={styles.name} />
    <View style={[styles.pill, !!buttonColor && {backgroundColor: buttonColor}]}>
      <Text style={[styles.pillText, !!textColor && {color: textColor}]}>{t('design.listCarousel.toViewMore')}</Text>
    </View>
  </Pressable>
)

/**
 * Mirrors Cell with the same picture size and pill size; a change to the layout of one needs the
 * same change in the other.
 */
const GreyCell = ({width}: {width: number}) => (
  <View style={[styles.cell, {width}]}>
    <SkeletonBlock style={pictureIn(width)} />
    <SkeletonBlock width="80%" style={styles.greyName} />
    <SkeletonBlock round width={96} height={28} style={styles.greyPill} />
  </View>
)
