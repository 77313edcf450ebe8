import {Answered} from '@/components/common/answered'
import {Section} from '@/components/common/section'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {createStyle} from '@/utils/style'
import {Facts, keyFactsOf} from './facts'
import type {OrderFromDesk} from './find-order'
import {goodsNameOf} from './record-name'

const styles = createStyle({rows: {gap: 12}})

interface Props {
  order: OrderFromDesk
  /** The page lists the goods itself. */
  hidesGoods?: boolean
}

/** The first card of a page on which staff handle an order. It tells them which one it is. */
export const OrderSection = ({order, hidesGoods}: Props) =>
  order && (
    <Section>
      <Answered answer={order} size="small" skeleton={<Loading />}>
        {(record) => (
          <>
            <Facts facts={keyFactsOf(record)} />
            {!hidesGoods && <Facts facts={[['shop.basic.item', goodsNameOf(record)]]} />}
          </>
        )}
      </Answered>
    </Section>
  )

const Loading = () => (
  <Skeleton fits style={styles.rows}>
    <SkeletonBlock height={20} />
    <SkeletonBlock height={20} />
    <SkeletonBlock height={20} />
  </Skeleton>
)
