/*
 * Lets the buyer choose the gift cards that pay for the open checkout. The cards come from the
 * checkout's last answer in `cardCommonData`, and `useCardChoice` puts newer answers in the same
 * place, so a priced change shows up here by itself. Adding a card reprices the same ticks,
 * because a new card can only appear through such an answer. The confirm button waits until no
 * calculation is running.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {CardBenefit} from '@/api/trade/checkout'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {CommonFlatList} from '@/components/common/common-flat-list'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useLeaveWithoutCheckout} from '@/hooks/use-leave-without-checkout'
import {Tabs} from '@/kit/tabs'
import {BindCard} from '@/pages/gift-card/shared/bind-card'
import {CardItem} from '@/pages/gift-card/shared/card-item'
import {styles} from '@/pages/gift-card/shared/style'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {CardToTick} from './card-to-tick'
import {useCardChoice} from './use-card-choice'

export default function ChooseGiftCards() {
  const [tab, setTab] = useState(0)
  const {asTicked, tick, reprice, isPricing, confirm} = useCardChoice()
  const {cardCommonData: checkout} = useCommonData()
  // Without a checkout this page has nothing to show, yet it still renders once, so the reads
  // below have to bear a missing one.
  useLeaveWithoutCheckout(!!checkout)

  const {availableList, unavailableList} = checkout?.preOrderData.benefitInfo ?? {}
  // `benefitUsageInfo` is spread last, so its fields win over those of the same name. A missing
  // list becomes an empty one and shows `NoData`.
  const cards = ((tab ? unavailableList : availableList) ?? []).map((card) => ({...card, ...card.benefitUsageInfo}))
  // The `key` gives each tab a fresh list, so the scroll position of one isn't carried over to the
  // other.
  return (
    <PageContainer title={t('trade.selectCard.pageTitle')}>
      <BindCard onBound={reprice} />
      <Tabs
        tabs={[{title: t('trade.selectCard.tab.canUse')}, {title: t('trade.selectCard.tab.cantUse')}]}
        page={tab}
        onChange={setTab}
      />
      {cards.length ? (
        <CommonFlatList
          key={tab}
          data={cards}
          keyExtractor={({benefitId}: CardBenefit) => String(benefitId)}
          contentContainerStyle={styles.list}
          renderItem={({item}) => (
            <View style={styles.row}>
              {tab ? <CardItem card={item} type="invalid" /> : <CardToTick card={asTicked(item)} onTick={tick} />}
            </View>
          )}
        />
      ) : (
        <NoData kind="cards" />
      )}
      <BottomBar>
        <BarButton disabled={isPricing} onPress={confirm}>
          {t('common.action.confirm')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
