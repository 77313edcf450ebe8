/*
 * Shows the account's gift cards in pages of five, below a form that adds another card by its
 * code. One `list` object serves both the tabs and the cards: a tab sets the `history` argument,
 * and the cards are coloured by the arguments that the list reports as shown. The numbers on the
 * tabs come from a request of their own, so adding a card has to reload both. The button in a card
 * leads to its usage record.
 */
import {View} from 'react-native'
import {getCardList, getCardSummary} from '@/api/gift-cards'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {BindCard} from '@/pages/gift-card/shared/bind-card'
import {CardItem} from '@/pages/gift-card/shared/card-item'
import {styles as shared} from '@/pages/gift-card/shared/style'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /**
     * A card that was just bought and can be added to the account. Anybody with its code can spend it, so it is an
     * object, which never appears in an address.
     */
    ShoppingCard: {boughtCard?: {code: string}}
  }
}

/** The user's gift cards. One tab shows valid cards, the other used and expired ones. */
export default function GiftCards() {
  const {boughtCard} = useRouteParams<'ShoppingCard'>({boughtCard: 'object'})
  const {data: counts, refetch: refetchCounts} = useAnswer(getCardSummary)
  // The first request has to agree with the first tab, whose value is `false`.
  const list = usePagination({getData: getCardList, initArgs: {pageSize: 5, history: false}, refreshOnReturn: true})
  // With 2 expired and 3 used cards the second tab says 5. Until the summary has come, it says 0.
  const spentCount = (counts?.expiredCount ?? 0) + (counts?.usedCount ?? 0)
  // `BindCard` awaits the returned reload of the list, but not that of the counts. It asks for the
  // valid cards, whichever tab was chosen before.
  function onBound() {
    void refetchCounts()
    return list.reload({history: false})
  }
  // `CardItem` reads `available`, while these cards carry `balance`, so the amount is passed on
  // under the other name.
  return (
    <PageContainer title={t('member.shoppingCard.myGiftCard')}>
      <BindCard code={boughtCard?.code} onBound={onBound} />
      <ListTabs
        list={list}
        by="history"
        tabs={[
          {title: 'order.preorder.canUse', note: counts?.availableCount ?? 0, value: false},
          {title: 'order.preorder.cantUse', note: spentCount, value: true},
        ]}
      />
      <PagedList
        list={list}
        empty={<NoData kind="cards" />}
        skeleton={<CardsSkeleton />}
        contentContainerStyle={shared.list}
        renderItem={({item}) => (
          <View style={shared.row}>
            <CardItem
              card={{...item, available: item.balance}}
              type={list.shownArgs?.history ? 'invalid' : 'valid'}
              extra={<UsesButton cardId={item.id} />}
            />
          </View>
        )}
      />
    </PageContainer>
  )
}

/**
 * The record page sends this `id` as the `benefitId` of its request.
 */
const UsesButton = ({cardId}: {cardId: number}) => (
  <Touchable style={styles.reach} onPress={() => NavigationService.navigate('ShoppingCardRecord', {id: cardId})}>
    <View style={styles.uses}>
      <Text style={styles.usesText}>{t('common.cardItem.viewUsageDetails')}</Text>
      <KitIcon name="right" size={12} color="#fff" />
    </View>
  </Touchable>
)

const CardsSkeleton = () => (
  <Skeleton style={styles.skeleton}>
    <SkeletonBlock style={styles.cardSkeleton} />
    <SkeletonBlock style={styles.cardSkeleton} />
  </Skeleton>
)
