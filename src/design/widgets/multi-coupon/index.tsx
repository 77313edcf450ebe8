import {View} from 'react-native'
import {SideScroller} from '@/components/common/side-scroller'
import {SkeletonBlock} from '@/components/common/skeleton'
import {couponIdOf, getOffers} from '@/components/coupon/offers'
import {Backdrop} from '@/design/blocks/backdrop'
import type {BackdropSettings} from '@/design/blocks/backdrop'
import {SectionHeader} from '@/design/blocks/section-header'
import {listOf} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {ListFooter} from '@/hooks/use-pagination/list-footer'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {lengthOf} from '@/utils/scale'
import {CouponCard} from './coupon-card'
import {styles} from './style'

const ROW = '多张优惠券'
const STRIP = '横向滑动优惠券'
const MAX_IN_ROW = 3

export interface Settings extends BackdropSettings {
  /** The ids of campaigns. */
  couponList: (number | string)[]
  listType: string
  /** The maximum number of coupons. */
  rows: Numeric
  /** The space between the cards of a row. */
  lineSpacing: Numeric
  /** The space between the cards of a strip. */
  spacing: Numeric
  radius: Numeric
  moreLink: string
}

const open = (path: string) => NavigationService.openLink(path)

export default function MultiCoupon({designContext: settings}: DesignWidgetProps<Settings>) {
  const {couponList, listType = ROW, bgSelBtn, bgImg, bgColor, moreLink} = settings
  const campaignIds = listOf(couponList)
  // The offers are loaded again on each return: the shopper may have signed in, or received a coupon elsewhere.
  const answer = useAnswer(campaignIds.length ? getOffers : null, {campaignIds})

  const isRow = listType === ROW
  const rows = lengthOf(settings.rows)
  const limit = rows > 0 ? Math.min(rows, isRow ? MAX_IN_ROW : rows) : Infinity
  const radius = lengthOf(settings.radius ?? 4)
  const gap = lengthOf((isRow ? settings.lineSpacing : settings.spacing) ?? 10)

  const shape = [isRow ? styles.rowCard : styles.stripCard, {borderRadius: radius}]
  const offers = (answer.data ?? []).slice(0, limit)
  const cards = answer.isPending
    ? campaignIds.slice(0, limit).map((_, place) => <SkeletonBlock key={place} style={shape} />)
    : offers.map((offer) => (
        <CouponCard
          key={`${offer.promotionCampaignID} ${couponIdOf(offer)}`}
          offer={offer}
          look={!isRow ? 'strip' : offers.length > MAX_IN_ROW ? 'tight' : 'row'}
          style={shape}
          reload={answer.refetch}
        />
      ))

  return (
    <Backdrop {...{bgSelBtn, bgImg, bgColor}} style={{borderRadius: radius}}>
      <SectionHeader
        showTitle
        titleText={t('design.multiCoupon.title')}
        moreWords={t('design.listCarousel.toViewMore')}
        moreLink={moreLink}
        gotoPage={open}
      />
      {!cards.length && answer.isError && <ListFooter onRetry={answer.refetch} />}
      {cards.length > 0 && isRow && <View style={[styles.row, {gap, paddingHorizontal: gap}]}>{cards}</View>}
      {cards.length > 0 && listType === STRIP && (
        <SideScroller contentContainerStyle={[styles.strip, {gap}]}>{cards}</SideScroller>
      )}
    </Backdrop>
  )
}
