/*
 * Shows a paged list of coupons, one `CouponItem` to a row, with a notice for an empty list and a
 * skeleton for the time of loading. The caller owns both the list and the ids in `received`; this
 * component passes the callbacks on and keeps no state.
 */
import {useCallback} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {CouponItem} from '@/components/coupon/coupon-item'
import {styles} from './style'

interface Props extends Pick<ComponentProps<typeof CouponItem>, 'isOffer' | 'bgType' | 'onReceived' | 'onFailure'> {
  list: ComponentProps<typeof PagedList<MemberCoupon>>['list']
  /** The ids of the coupons that the user has received here, if the list keeps offering them. */
  received?: readonly (number | undefined)[]
}

export function Coupons({list, received, isOffer, bgType, onReceived, onFailure}: Props) {
  // Callers must pass a new `received` array after a change: an id pushed into the old one would
  // leave this function the same, and the rows could stay as they were.
  const renderItem = useCallback(
    ({item}: {item: MemberCoupon}) => (
      <View style={styles.row}>
        <CouponItem
          data={item}
          isOffer={isOffer}
          isReceived={received?.includes(item.coupon?.id)}
          bgType={bgType}
          onReceived={onReceived}
          onFailure={onFailure}
        />
      </View>
    ),
    [received, isOffer, bgType, onReceived, onFailure],
  )
  return (
    <PagedList
      list={list}
      renderItem={renderItem}
      empty={<NoData kind="coupons" />}
      skeleton={<Tickets />}
      contentContainerStyle={styles.list}
    />
  )
}

const Tickets = () => (
  <Skeleton style={styles.skeleton}>
    {Array.from({length: 7}, (_, place) => (
      <SkeletonBlock key={place} style={styles.ticket} />
    ))}
  </Skeleton>
)
