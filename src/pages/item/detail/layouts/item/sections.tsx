/*
 * Lays out the scrolling part of the item page and keeps the tabs in step with it. Each section
 * that has a tab writes its height into a ref when it is laid out. A scroll hands its offset to
 * `FollowedTabs`, which finds the active tab from those heights. A press on a tab goes the other
 * way, from the heights to an offset. None of this sets state here, so scrolling doesn't redraw
 * the sections.
 */
import {memo, useDeferredValue, useMemo, useRef} from 'react'
import {View} from 'react-native'
import type {LayoutChangeEvent, ScrollViewInstance} from 'react-native'
import {Scroller} from '@/components/common/scroller'
import {RecommendItems} from '@/components/product/recommend-items'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {createStyle} from '@/utils/style'
import {EvaluationBar} from '../../evaluations/bar'
import {useItemDetail} from '../../data/context'
import type {OpenSkuSheet} from '../../data/context'
import {DeliveryBars} from '../../delivery'
import {Description} from '../../description'
import {EarnButton} from '../../earn-button'
import {ItemHeader} from '../../header'
import {TABS_HEIGHT} from '../../header/style'
import type {ItemTab} from '../../header/tab-strip'
import {NotesBar} from '../../notes-bar'
import {Images} from '../../pictures'
import {BaseInfo} from '../../price'
import {LastPrice} from '../../price/last-price'
import {PromotionBanner} from '../../promotions/banner'
import {PromotionExtra} from '../../promotions/banner/extra'
import {CouponBar} from '../../promotions/coupon-bar'
import {GroupBar} from '../../promotions/group-bar'
import {PromotionBar} from '../../promotions/promotion-bar'
import {ShopBar} from '../../shop-bar'
import {FollowedTabs} from './followed-tabs'
import {SteadyContent} from './steady-content'
import {topOf} from './tabs'
import type {Heights} from './tabs'

const styles = createStyle({belowHeader: {flex: 1}})

/**
 * The two list props aren't read here. They travel on to `GroupBar` as `groups`.
 */
interface Props {
  openSkuSheet: OpenSkuSheet
  isListOpen: boolean
  setListOpen: (isOpen: boolean) => void
}

/**
 * `memo` spares the sections a redraw when the layout around them changes, for example because the
 * sheet opens. That holds only while `openSkuSheet` and `setListOpen` keep their identity from one
 * draw to the next.
 */
export const Sections = memo(function Sections({openSkuSheet, ...groups}: Props) {
  const {isInternal, isPointsMall, hasPaid, showEvaluations} = useItemDetail()
  // Internal and points mall items go without promotions, coupons, notes and recommendations.
  const isPublic = !isInternal && !isPointsMall
  // The lower sections are drawn after the buyer can see the upper ones.
  const hasRest = useDeferredValue(true, false)

  const scroller = useRef<ScrollViewInstance>(null)
  const followScroll = useRef<(offset: number) => void>(null)
  // A section counts as 0 high until it is laid out. While only the upper part is there, `tabAt`
  // therefore goes from "item" straight to "recommend".
  const heights = useRef<Heights>({item: 0, evaluation: 0, detail: 0})
  const measure = (section: keyof Heights) => (event: LayoutChangeEvent) => {
    heights.current[section] = event.nativeEvent.layout.height
  }
  // The tabs cover the top of the scroller, so the page stops that much earlier and the section
  // begins right below them. For "item" the top is 0 and the difference negative, which `Math.max`
  // turns into 0.
  const scrollToTab = (tab: ItemTab) =>
    scroller.current?.scrollTo({y: Math.max(topOf(tab, heights.current) - TABS_HEIGHT, 0), animated: true})

  return (
    <>
      <ItemHeader />
      <EarnButton />
      <View style={styles.belowHeader}>
        <FollowedTabs ref={followScroll} heights={heights} onTab={scrollToTab} />
        <Scroller
          ref={scroller}
          overScrollMode="never"
          onScroll={(event) => followScroll.current?.(event.nativeEvent.contentOffset.y)}
        >
          <SteadyContent>
            <View onLayout={measure('item')}>
              <Images />
              {isPublic && (
                <LastPrice>
                  <PromotionBanner />
                </LastPrice>
              )}
              <BaseInfo />
              {isPublic && (
                <>
                  <LastPrice>
                    <PromotionExtra />
                  </LastPrice>
                  <CouponBar />
                  <PromotionBar />
                </>
              )}
              <GroupBar {...groups} openSkuSheet={openSkuSheet} />
              <DeliveryBars openSkuSheet={openSkuSheet} />
            </View>
            {hasRest && (
              <>
                <View onLayout={measure('evaluation')}>
                  {!hasPaid && <EvaluationBar onPress={() => showEvaluations(true)} />}
                  <ShopBar />
                </View>
                <View onLayout={measure('detail')}>
                  <Description />
                </View>
                {isPublic && (
                  <>
                    <NotesBar />
                    <Recommended />
                  </>
                )}
              </>
            )}
          </SteadyContent>
        </Scroller>
      </View>
    </>
  )
})

function Recommended() {
  const {shopId} = useItemDetail().staticData.itemInfo
  const {url} = useCurrentRoute()
  // The same object is passed on until the address changes, so a redraw alone doesn't look like
  // new expose data.
  const exposeProps = useMemo(
    () => ({Um_Key_ComponentType: '推荐板块', Um_Key_ElementInfo: '类似商品', Um_Key_Url: url}),
    [url],
  )
  return <RecommendItems isExpose nativeID="page-item-detail-layout-origin" {...{shopId, exposeProps}} />
}
