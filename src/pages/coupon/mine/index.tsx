/*
 * Shows the user's own coupons under three tabs: usable, used and invalid. The `couponStatus` of
 * the chosen tab is an argument of the list, so a change of tab loads other rows through
 * `getCoupons`, while the numbers on the tabs come from a request of their own. Buttons lead on to
 * the code exchange and the coupon centre.
 */
import {useEffect} from 'react'
import {
  postApiCouponWebCouponPagingMemberCoupon,
  postApiCouponWebCouponQueryMemberCouponInfo as getCounts,
} from '@/api/coupon'
import type {MemberCouponQuery, MemberCouponStats} from '@/api/coupon'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {HeaderButton} from '@/components/common/header/header-button'
import {ListTabs} from '@/components/common/list-tabs'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import type {MessageId} from '@/locales/zh-cn'
import {Coupons} from '@/pages/coupon/shared/coupons'
import {t} from '@/services/intl'
import {NavigationService, useIsScreenShownDeferred} from '@/services/navigation'
import {styles} from './style'

type Query = Pick<MemberCouponQuery, 'couponStatus'> & PageArgs

interface Tab {
  title: MessageId
  /**
   * Names the field of the statistics that holds this tab's number. Until they arrive, the tab
   * shows 0.
   */
  count: keyof MemberCouponStats
  value: MemberCouponQuery['couponStatus']
}

/**
 * The type promises at least one tab, so the first can be taken below without a check for
 * undefined. A partly used coupon still counts as usable, which is why the first tab asks for two
 * states.
 */
const tabs: [Tab, ...Tab[]] = [
  {
    title: 'member.coupon.received',
    count: 'availableQty',
    value: {values: ['NOTUSE', 'PART_USE'], type: 'Collection'},
  },
  {title: 'common.couponItem.used', count: 'usedQty', value: {value: 'USE', type: 'One'}},
  {title: 'common.couponItem.disable', count: 'invalidQty', value: {value: 'INVALID', type: 'One'}},
]

/**
 * Both the first load and the reset on leaving use this same object, so the two can't drift apart.
 */
const [{value: toUse}] = tabs

/**
 * The list counts pages in flat arguments, while the backend expects them nested under
 * `queryParams`.
 */
const getCoupons = ({couponStatus, pageNo: no = 1, pageSize: size = 10}: Query) =>
  postApiCouponWebCouponPagingMemberCoupon({couponStatus, queryParams: {page: {no, size}}})

export default function MyCoupon() {
  const {data: counts} = useAnswer(getCounts)
  const list = usePagination({getData: getCoupons, initArgs: {couponStatus: toUse}, refreshOnReturn: true})
  const {reload} = list
  // The effect below returns its reload as a cleanup. It therefore runs when the page stops being
  // shown, not when it appears, and the first tab is already chosen when the user comes back.
  const isShown = useIsScreenShownDeferred()
  // Buyers who return have received or used a coupon, and look for coupons to use.
  useEffect(() => (isShown ? () => reload({couponStatus: toUse}) : undefined), [isShown, reload])

  return (
    <PageContainer
      title={t('member.coupon.myCoupon')}
      rightContent={
        <HeaderButton
          label={t('member.coupon.exchangeCoupon')}
          style={styles.exchange}
          onPress={() => NavigationService.navigate('CouponExchange')}
        />
      }
    >
      <ListTabs
        list={list}
        by="couponStatus"
        tabs={tabs.map(({count, ...tab}) => ({...tab, note: counts?.[count] ?? 0}))}
      />
      <Coupons list={list} />
      <BottomBar>
        <BarButton type="secondary" onPress={() => NavigationService.navigate('CouponCenter')}>
          {t('member.coupon.toCenter')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
