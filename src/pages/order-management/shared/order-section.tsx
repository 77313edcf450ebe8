import {Answered} from '@/components/common/answered'
import {Section} from '@/components/common/section'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {createStyle} from '@/utils/style'
import {destinationOf, Facts, keyFactsOf} from './facts'
import type {OrderFromDesk} from './find-order'
import {goodsNameOf} from './record-name'

const styles = createStyle({rows: {gap: 12}})

interface Props {
  order: OrderFromDesk
  /** The staff give the goods to somebody, so they also read which goods these are and where they go. */
  isHandedOver?: boolean
}

/** The first card of a page on which staff handle an order. It tells them which one it is. */
export const OrderSection = ({order, isHandedOver}: Props) =>
  order && (
    <Section>
      <Answered answer={order} size="small" skeleton={<Loading />}>
        {(record) => (
          <>
            <Facts facts={keyFactsOf(record)} />
            {isHandedOver && <Facts facts={[['shop.basic.item', goodsNameOf(record)], ...destinationOf(record)]} />}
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
    <SkeletonBlock height={20} />
  </Skeleton>
)
