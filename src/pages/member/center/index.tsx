/*
 * Shows one member card with its figures and the points rules, and lets the user switch cards or
 * change the main one. useShownCard decides which card that is and whether the page is loading or
 * has failed; the card then feeds the face, the figures and the pages opened from them. A choice
 * in SwitchSheet goes back through choose into the same hook, so the page keeps no card of its
 * own. The back arrow has its own rule, because the page can also be opened from a link.
 */
import {pick} from 'es-toolkit/object/pick'
import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSheet} from '@/hooks/use-sheet'
import {MemberCardFace} from '@/pages/member/shared/card'
import type {CardData} from '@/pages/member/shared/card'
import {CodeButton} from '@/pages/member/shared/card/code-button'
import {CardsSkeleton} from '@/pages/member/shared/card/skeleton'
import {t} from '@/services/intl'
import {navigatorOf} from '@/services/links'
import {NavigationService} from '@/services/navigation'
import {Figures} from './figures'
import {PointsRules} from './points-rules'
import {styles} from './style'
import {SwitchSheet} from './switch-sheet'
import {useShownCard} from './use-shown-card'

declare module '@/services/navigation/types' {
  interface RouteParams {
    MemberCenter: {
      /** The merchant whose card shows first. */
      selectedMerchant?: number | string | undefined
      /** The card of that merchant that shows first. Without it, the main card shows. */
      chosenCard?: CardData
      pointTypeId?: number | undefined
      ownerId?: number | undefined
      /** The tab to which the back arrow leads. Other pages don't count, because some do something when they open. */
      getBack?: string
    }
  }
}

export default function MemberCenter() {
  const {
    selectedMerchant,
    chosenCard,
    getBack = '',
    pointTypeId,
    ownerId,
  } = useRouteParams<'MemberCenter'>({
    chosenCard: 'object',
    pointTypeId: 'number',
    ownerId: 'number',
  })
  // The card can be an empty object, for example when no merchant serves the area; parts that need
  // a number test card.cardNo first.
  const {card, merchantId, isLoading, isFailed, error, retry, choose} = useShownCard(selectedMerchant, chosenCard)
  // The sheet is mounted only once key is above 0, so its list isn't requested before then. A
  // changed key gives a new sheet with fresh state.
  const {key, open, ...sheet} = useSheet()
  // Carries only the card's identifying fields, not its balances. The merchant comes from the
  // hook, which also knows it while the card itself is still empty.
  const ofCard = {...pick(card, ['cardNo', 'id', 'retailFormatId']), merchantId, pointTypeId, ownerId}
  const changeMain = () => NavigationService.navigate('ChangeMainCard', {selectedMerchant: merchantId})

  function leave() {
    // A link in a text can name a tab too, and must not close the pages below, or end an order for a customer.
    const isAboveTabs = !!navigatorOf(NavigationService.getBelow()?.name ?? '')
    // Both conditions must hold. With tabs below, getBack "UserCenter" leads to that tab, while
    // "OpenGateway" isn't a page of Main and leads one page back, as does an empty getBack.
    if (isAboveTabs && navigatorOf(getBack) === 'Main') NavigationService.navigate('Main', {screen: getBack})
    else NavigationService.goBack()
  }

  return (
    <PageContainer title={t('user.member.centre')} onLeftClick={leave}>
      <Sections>
        {isLoading && <CardsSkeleton count={1} />}
        {isFailed && <LoadFailed error={error} onRetry={retry} />}
        {!isLoading && !isFailed && (
          <>
            <View style={styles.card}>
              <MemberCardFace
                card={card}
                corner={!!card.cardNo && <CodeButton card={card} />}
                actions={[
                  {text: t('member.card.changeMain'), onPress: changeMain},
                  {text: t('member.card.switch'), onPress: open},
                ]}
              />
            </View>
            <Figures
              card={card}
              {...(card.cardNo && {
                // Both handlers exist only if the card has a number; otherwise the tiles stay
                // plain and these pages can't be opened without a card.
                openPoints: () => NavigationService.navigate('PointsRecordPage', ofCard),
                openCoins: () => NavigationService.navigate('ElectronicCurrency', ofCard),
              })}
            />
            {!!merchantId && <PointsRules merchantId={merchantId} />}
          </>
        )}
      </Sections>
      {key > 0 && <SwitchSheet key={key} {...sheet} shownCardNo={card.cardNo} onChoose={choose} />}
    </PageContainer>
  )
}
