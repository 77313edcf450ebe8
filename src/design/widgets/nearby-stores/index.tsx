/*
 * Shows the stores around the phone's common position under a header, as full store cards or as a
 * strip of small ones. The outer component turns the operator's settings into a count and a
 * layout, and the inner one makes two requests in turn: first the names of the shop labels, then
 * the stores. Until both have answered, grey shapes hold the place, and a failure or an empty
 * answer ends in a notice.
 */
import {View} from 'react-native'
import {range} from 'es-toolkit/math/range'
import {postApiItemSearchShop} from '@/api/item/shop'
import {SideScroller} from '@/components/common/side-scroller'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {labelNames, useShopLabels} from '@/components/shop/labels'
import {shopsAround} from '@/components/shop/nearby'
import {StoreCard} from '@/components/shop/store-card'
import {SHOP_TYPE} from '@/constants/shop'
import {Backdrop} from '@/design/blocks/backdrop'
import type {BackdropSettings} from '@/design/blocks/backdrop'
import {SectionHeader} from '@/design/blocks/section-header'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {ListFooter} from '@/hooks/use-pagination/list-footer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {HorizontalCard} from './horizontal-card'
import {styles} from './style'

export interface Settings extends BackdropSettings {
  /** "horizontal" makes a strip of small cards. */
  itemListType: string
  /**
   * How many stores to ask for. It may come as text: "1" gives 1, while an unset value, 0 or a
   * word gives 2.
   */
  number: Numeric
  moreLink: string
}

export default function NearbyStores({designContext}: DesignWidgetProps<Settings>) {
  const {itemListType, number, moreLink, bgSelBtn, bgImg, bgColor} = designContext
  return (
    <Backdrop {...{bgSelBtn, bgImg, bgColor}} style={styles.backdrop}>
      <SectionHeader
        showTitle
        titleText={t('item.store.nearby')}
        moreWords={t('design.listCarousel.toViewMore')}
        moreLink={moreLink}
        gotoPage={(path) => NavigationService.openLink(path)}
      />
      <View style={(bgSelBtn === 'bgImg' || bgSelBtn === 'bgColor') && styles.framed}>
        <Stores count={Number(number) || 2} isStrip={itemListType === 'horizontal'} />
      </View>
    </Backdrop>
  )
}

/**
 * Has to render inside the backdrop and not decide about it, so the header stays while the stores
 * load, fail or are absent.
 */
function Stores({count, isStrip}: {count: number; isStrip: boolean}) {
  const {location} = useCommonPosition()
  const {data: labels, ...labelAnswer} = useShopLabels()
  // The count is also the page size, and only page 1 is requested, so the list never grows by
  // scrolling.
  const query = {...shopsAround(location), pageNo: 1, pageSize: count, type: SHOP_TYPE.o2o}
  // A null endpoint holds the search back until the label names and a position are there. When the
  // labels arrive after a retry, the search therefore starts without further help.
  const answer = useAnswer(labels && location.longitude ? postApiItemSearchShop : null, query, {once: 'half-hourly'})
  // The labels come first because the search waits for them: if they failed, theirs is the request
  // that a retry must repeat.
  const failed = [labelAnswer, answer].find(({isError}) => isError)

  // Without a longitude no search is under way, so the code goes on to the notice instead of
  // showing grey shapes without end.
  if (answer.data === undefined && !failed && location.longitude) return <Waiting count={count} isStrip={isStrip} />
  const stores = answer.data?.data ?? []
  // The notice is as high as the strip, so that nothing below it moves.
  if (!stores.length) {
    return (
      <View style={styles.notice}>
        {failed ? (
          <ListFooter onRetry={failed.refetch} />
        ) : (
          <Text style={styles.noticeText}>{t('design.shopList.emptyText')}</Text>
        )}
      </View>
    )
  }
  // A failure matters only when there is nothing to show: stores that are already there are drawn
  // even if a later request failed.
  if (!isStrip) {
    return stores.map((store) => (
      <StoreCard key={store.id} {...store} shopLabel={labelNames(store.shopLabel, labels)} />
    ))
  }
  return (
    <SideScroller contentContainerStyle={styles.strip}>
      {stores.map((store) => (
        <HorizontalCard key={store.id} {...store} />
      ))}
    </SideScroller>
  )
}

/**
 * Limits the grey shapes however many stores are asked for: a count of 10 draws 3, a count of 2
 * draws 2.
 */
const MAX_SKELETONS = 3

const Waiting = ({count, isStrip}: {count: number; isStrip: boolean}) => (
  <Skeleton fits style={isStrip && styles.strip}>
    {range(Math.min(count, MAX_SKELETONS)).map((index) => (
      <SkeletonBlock key={index} style={isStrip ? styles.smallShape : styles.largeShape} />
    ))}
  </Skeleton>
)
