/*
 * Takes the card from the route, loads its merchant's offer and hands both to the form. A null
 * offer means that this merchant exchanges no points, and the page says so. After an exchange the
 * form calls `refetch`, and the new balance reaches it through `offer`.
 */
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useLeaveWithoutCard} from '@/pages/member/shared/use-leave-without-card'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {ExchangeForm} from './exchange-form'
import {getOffer} from './offer'

declare module '@/services/navigation/types' {
  interface RouteParams {
    HealthyBeansExchange: {
      cardNo?: string | undefined
      merchantId?: number | string | undefined
      pointTypeId?: number | undefined
      ownerId?: number | undefined
    }
  }
}

/** Exchanges the points of a member card for health beans. */
export default function BeansExchange() {
  const {memberInfo} = useCommonData()
  const {cardNo, pointTypeId, merchantId} = useRouteParams<'HealthyBeansExchange'>({
    pointTypeId: 'number',
    ownerId: 'number',
  })
  // The route's merchant comes first, because the card may belong to another one than the member's
  // current merchant.
  const card = {
    merchantId: merchantId ?? memberInfo.merchantId,
    cardNo,
    pointTypeId,
    retailFormatId: memberInfo.retailFormatId,
  }
  useLeaveWithoutCard(cardNo, card.merchantId)
  // Without a card number nothing is asked. `exact` matters when the route changes to another
  // card, whose form must not show the last card's offer.
  const offer = useAnswer(cardNo ? getOffer : null, card, {exact: true})
  return (
    <PageContainer title={t('user.member.myHealthyBeansExchange')}>
      <Answered answer={offer} empty={<NoData kind="money" text={t('user.member.exchange.closed')} hasLink />}>
        {(data) => <ExchangeForm card={card} offer={data} onSent={offer.refetch} />}
      </Answered>
    </PageContainer>
  )
}
