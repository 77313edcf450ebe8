import {useEffect} from 'react'
import {
  postApiCouponWebCouponPagingMemberCoupon,
  postApiCouponWebCouponQueryMemberCouponInfo as getCounts,
} from '@/api/coupon'
import type {MemberCouponQuery, MemberCouponStats} from '@/api/coupon'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {HeaderButton} from '@/components/common/header/header-button'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {Tabs} from '@/kit/tabs'
import type {MessageId} from '@/locales/zh-cn'
import {Coupons} from '@/pages/coupon/shared/coupons'
import {t} from '@/services/intl'
import {NavigationService, useIsScreenShownDeferred} from '@/services/navigation'
import {styles} from './style'

type Query = Pick<MemberCouponQuery, 'couponStatus'> & PageArgs

interface Tab {
  name: MessageId
  count: keyof MemberCouponStats
  couponStatus: MemberCouponQuery['couponStatus']
}

const tabs: [Tab, ...Tab[]] = [
  {
    name: 'member.coupon.received',
    count: 'availableQty',
    couponStatus: {values: ['NOTUSE', 'PART_USE'], type: 'Collection'},
  },
  {name: 'common.couponItem.used', count: 'usedQty', couponStatus: {value: 'USE', type: 'One'}},
  {name: 'common.couponItem.disable', count: 'invalidQty', couponStatus: {value: 'INVALID', type: 'One'}},
]

const [{couponStatus: toUse}] = tabs

const getCoupons = ({couponStatus, pageNo: no = 1, pageSize: size = 10}: Query) =>
  postApiCouponWebCouponPagingMemberCoupon({couponStatus, queryParams: {page: {no, size}}})

export default function MyCoupon() {
  const {data: counts} = useAnswer(getCounts)
  const list = usePagination({getData: getCoupons, initArgs: {couponStatus: toUse}, refreshOnReturn: true})
  const {args, reload} = list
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
      <Tabs
        tabs={tabs.map(({name, count}) => ({
          title: t('common.withNote', {text: t(name), note: counts?.[count] ?? 0}),
        }))}
        page={tabs.findIndex(({couponStatus}) => couponStatus === args.couponStatus)}
        onChange={(index) => reload({couponStatus: tabs[index]?.couponStatus})}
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
