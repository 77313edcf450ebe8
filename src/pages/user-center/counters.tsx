/*
 * Draws one gradient bar with a row of numbers, each of which opens the list that it counts. The
 * page passes the numbers as separate props; they are gathered into `counts` and handed one by one
 * to the local `draw`, so all cells share the same layout and the same handling of missing values.
 */
import {memo} from 'react'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Touchable} from '@/components/common/touchable'
import type {RouteName} from '@/constants/routes'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

const TEALS = [themes.$linearStart, themes.$linearEnd] as const
const BRONZES = ['#59492F', '#7D6640'] as const

interface Props {
  isPaid: boolean
  /**
   * While this is false, the cells show a dash. Once it is true, a count that is still undefined
   * reads 0.
   */
  isLoaded: boolean
  favoriteItemCount?: number
  concernShopCount?: number
  couponCount?: number
  footPrintCount?: number
}

export const Counters = memo(function Counters({isPaid, isLoaded, ...counts}: Props) {
  // Only the two cells that lead to `MyCollection` pass `params`, because that route serves both
  // goods and shops and the `type` tells them apart.
  const draw = (label: MessageId, count: number | undefined, to: RouteName, params?: object) => (
    <Touchable style={styles.counter} onPress={() => NavigationService.navigate(to, params)}>
      <Text style={styles.count}>{isLoaded ? (count ?? 0) : '-'}</Text>
      <Text numberOfLines={1} style={styles.countLabel}>
        {t(label)}
      </Text>
    </Touchable>
  )
  const [start, end] = isPaid ? BRONZES : TEALS
  return (
    <GradientWrapper isDiagonal start={start} end={end} style={styles.counters}>
      {draw('user.home.favoriteProduct', counts.favoriteItemCount, 'MyCollection', {type: 'goods'})}
      {draw('user.home.followedStores', counts.concernShopCount, 'MyCollection', {type: 'shops'})}
      {draw('user.userCenter.coupon', counts.couponCount, 'MyCoupon')}
      {draw('user.home.browseFootprint', counts.footPrintCount, 'BrowseRecord')}
    </GradientWrapper>
  )
})
