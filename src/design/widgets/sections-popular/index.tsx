/*
 * Turns a list of picked products into a header and, below it, one of three things: grey cards
 * while `skeletons` is above zero, a retry if a failure left no products, or a carousel. If the
 * list is empty without a failure, the header stands alone. `measure` sizes the grey cards and the
 * real ones alike, so they take the same places on a page.
 */
import {useMemo} from 'react'
import {View} from 'react-native'
import {chunk} from 'es-toolkit/array/chunk'
import {range} from 'es-toolkit/math/range'
import {Skeleton} from '@/components/common/skeleton'
import {ProductCard} from '@/components/product/product-card'
import {ItemSkeleton} from '@/components/product/product-card/item-skeleton'
import {ItemSmall} from '@/components/product/product-card/item-small'
import {SectionHeader} from '@/design/blocks/section-header'
import type {HeaderSettings} from '@/design/blocks/section-header'
import type {Numeric} from '@/design/blocks/settings'
import {usePickedItems} from '@/design/blocks/use-picked-items'
import type {PickedSettings} from '@/design/blocks/use-picked-items'
import type {DesignWidgetProps} from '@/design/engine/types'
import {ListFooter} from '@/hooks/use-pagination/list-footer'
import {Carousel} from '@/kit/carousel'
import {contentWidth} from '@/utils/scale'
import {measure, styles} from './style'

interface Settings
  extends
    PickedSettings,
    Pick<HeaderSettings, 'showTitle' | 'headerType' | 'sectionTitle' | 'titleText' | 'titleColor' | 'moreLink'> {
  /** The maximum number of products. */
  itemSize: Numeric
  /** With "2" there are two cards in a row, otherwise three. */
  itemInLine: Numeric
}

/**
 * Six divides by both column counts, so a full page has no gap at its end: three rows of two, or
 * two rows of three.
 */
const PAGE = 6

/** Products on pages of six, which turn by themselves. */
export default function SectionsPopular({designContext, shopInfo, gotoPage}: DesignWidgetProps<Settings>) {
  const {showTitle, headerType, sectionTitle, titleText, titleColor, moreLink, itemSize, itemInLine} = designContext
  const {items, skeletons, isError, refetch} = usePickedItems(designContext, shopInfo, itemSize)
  const width = contentWidth(designContext.__styles)
  // `Number` makes "2" and 2 equal. A missing setting becomes NaN, which falls to three columns.
  const columns = Number(itemInLine) === 2 ? 2 : 3
  const {rowHeight, page, card} = useMemo(() => measure(columns, width), [columns, width])
  const Card = columns === 2 ? ProductCard : ItemSmall
  // The cards on the first page, which is the fullest, so the carousel takes its height from them.
  // Eight products in two columns count as 6 and give 3 rows; five give Math.ceil(5 / 2), also 3.
  const count = Math.min(skeletons || items.length, PAGE)

  return (
    <View style={styles.panel}>
      <SectionHeader
        {...{showTitle, headerType, sectionTitle, titleText, titleColor, moreLink, gotoPage}}
        headerWrapStyle={styles.header}
      />
      {skeletons > 0 && (
        <Skeleton fits style={[styles.page, page]}>
          {range(count).map((index) => (
            <ItemSkeleton key={index} itemInLine={`${columns}`} {...card} />
          ))}
        </Skeleton>
      )}
      {!count && isError && <ListFooter onRetry={refetch} />}
      {!skeletons && count > 0 && (
        <Carousel autoplay infinite sliderWidth={width} style={{height: Math.ceil(count / columns) * rowHeight}}>
          {chunk(items, PAGE).map((six, pageIndex) => (
            <View key={pageIndex} style={[styles.page, page]}>
              {six.map((item, index) => (
                <Card key={index} item={item} {...card} />
              ))}
            </View>
          ))}
        </Carousel>
      )}
    </View>
  )
}
