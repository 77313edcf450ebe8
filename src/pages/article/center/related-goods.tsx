/*
 * Shows goods that belong to a category in a carousel that moves by itself. The request depends on
 * the category and on the user's position, and asks only for goods in stock. The block is a
 * skeleton while it waits, and takes no room if there is nothing to show.
 */
import {getApiCategoryRelationCommodity} from '@/api/item/article'
import {SkeletonBlock} from '@/components/common/skeleton'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {Carousel} from '@/kit/carousel'
import {styles} from './style'

export function RelatedGoods({categoryId}: {categoryId: number}) {
  const {longitude: lon, latitude: lat} = useCommonPosition().location
  const goods = useAnswer(getApiCategoryRelationCommodity, {id: categoryId, lon, lat, inStock: true}, {once: true})
  // This has to come before the check for data, or the block would be missing while the request
  // runs.
  if (goods.isPending) return <SkeletonBlock style={[styles.product, styles.goodsSkeleton]} />
  // A missing answer and an empty list end alike.
  if (!goods.data?.length) return null
  return (
    <Carousel
      infinite
      autoplay
      autoplayInterval={2500}
      dots={goods.data.length > 1}
      style={styles.goods}
      dotStyle={styles.dot}
      dotActiveStyle={styles.activeDot}
    >
      {goods.data.map((item) => (
        <ProductHorizontal
          key={item.id}
          item={item}
          isShowTag={false}
          wrapStyle={styles.product}
          imageStyle={styles.picture}
        />
      ))}
    </Carousel>
  )
}
