import type {FrontItem} from '@/api/item/search'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {Carousel} from '@/kit/carousel'
import {styles} from './style'

const MOST = 9

interface Props {
  items: FrontItem[]
  /** The ids of the person who shared the article, as a user and as a distributor. */
  uid?: number | undefined
  did?: number | undefined
}

export const LinkedGoods = ({items, uid, did}: Props) => (
  <Carousel dots={items.length > 1} cellSpacing={12} style={styles.goods} dotActiveStyle={styles.activeDot}>
    {items.slice(0, MOST).map((item) => (
      <ProductHorizontal
        key={item.id}
        item={item}
        isShowTag={false}
        fromUserId={uid}
        fromUserDid={did}
        wrapStyle={styles.product}
        imageStyle={styles.picture}
        topWrapStyle={styles.words}
      />
    ))}
  </Carousel>
)
