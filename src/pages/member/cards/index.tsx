/*
 * Lists the user's bound cards for the current area, and turns the same list into a chooser when
 * the route asks for an exchange of points. Position and merchant form the query, Answered shows
 * the skeleton, the empty text or the rows, and each row gets the route's remaining parameters as
 * programme. In the chooser, a press goes from ListedCard to choose in useExchange, and
 * chosenCardNo comes back to mark that row. A second query decides whether the bar for opening
 * more cards appears.
 */
import {boundCards, checkHasMoreCards} from '@/api/member/card'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {CardsSkeleton} from '@/pages/member/shared/card/skeleton'
import {areaQueryOf} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {ListedCard} from './listed-card'
import {styles} from './style'
import {useExchange} from './use-exchange'

declare module '@/services/navigation/types' {
  interface RouteParams {
    MemberCardList: {
      merchantId?: number | string | undefined
      /**
       * Whether the area's merchant offers member cards. Without this parameter the page uses what the app has found
       * out.
       */
      enableMerchant?: boolean | undefined
      /** With "healthyBeansList" the user chooses a card to exchange its points. */
      from?: string
      /**
       * These three values limit an exchange to one kind of points; useExchange passes them on,
       * while ListedCard hands only pointTypeId and ownerId to the member centre.
       */
      pointTypeId?: number | undefined
      ownerId?: number | undefined
      retailFormatId?: number | undefined
    }
  }
}

/** All member cards of the user, or only those whose points can be exchanged. */
export default function MemberCards() {
  // What is left after enableMerchant and from are taken out becomes programme, so a new route
  // parameter ends up there unless it is named here.
  const {enableMerchant, from, ...programme} = useRouteParams<'MemberCardList'>({
    enableMerchant: 'flag',
    pointTypeId: 'number',
    ownerId: 'number',
    retailFormatId: 'number',
  })
  const {merchantInfo, cardInfo} = useCommonData()
  const {merchantId = ''} = merchantInfo
  // A false in the route wins, because ?? falls through only on null or undefined. If neither
  // source has a value the result is undefined, and the notice stays hidden since it needs exactly
  // false: unknown doesn't count as not offered.
  const isOffered = enableMerchant ?? cardInfo?.[merchantId]?.enableMerchant
  const area = areaQueryOf(useCommonPosition().location)
  // The merchant's id is an empty string until common data has it, and the query changes once it
  // arrives.
  const cards = useAnswer(boundCards, {...area, stationMerchantId: merchantId})
  const {data: others} = useAnswer(checkHasMoreCards, area)
  const {chosenCardNo, choose} = useExchange(programme)
  const isForBeans = from === 'healthyBeansList'

  return (
    <PageContainer title={t('user.member.centre')}>
      {isOffered === false && <Text style={styles.notOffered}>{t('member.card.notOffered')}</Text>}
      <Answered
        answer={cards}
        skeleton={<CardsSkeleton />}
        empty={<NoData kind="cards" text={t('member.card.none')} />}
      >
        {(rows) => (
          <Sections contentContainerStyle={styles.cards}>
            {isForBeans && <Text style={styles.hint}>{t('member.card.chooseForBeans')}</Text>}
            {rows.map((card) => (
              <ListedCard
                key={card.cardNo}
                card={card}
                programme={programme}
                {...(isForBeans && {isChosen: card.cardNo === chosenCardNo, onChoose: choose})}
              />
            ))}
          </Sections>
        )}
      </Answered>
      {others?.hasNoMemberCardMerchant && (
        <BottomBar summary={t('member.card.openMore')}>
          <BarButton onPress={() => NavigationService.navigate('MemberChooseRegisterStore')}>
            {t('member.card.open')}
          </BarButton>
        </BottomBar>
      )}
    </PageContainer>
  )
}
