/*
 * Lists the user's old cards at one merchant and makes one of them the main card. Cards and main
 * card are loaded together, and two states are laid over that answer: the number bound last, and
 * the places in which the cards first appeared. A press on a card runs change, which either
 * replaces the main card and leaves the page or, if there is none yet, leads on to a store.
 */
import {useState} from 'react'
import {sortBy} from 'es-toolkit/array/sortBy'
import {union} from 'es-toolkit/array/union'
import {getOldCards} from '@/api/member/card'
import type {OldCard} from '@/api/member/card'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Rows} from '@/components/common/rows'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendLast} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {BindCard} from '@/pages/member/shared/opening/bind-card'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {getMemberCard, replaceMainCard} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ChangeMainCard: {
      selectedMerchant?: number | string | undefined
    }
  }
}

/**
 * Toast takes seconds and isStillShown gets milliseconds, so the page is left after the 3 seconds
 * given to the toast.
 */
const TOAST_SECONDS = 3

const byNumber = ({cardNo}: OldCard) => cardNo
const openCard = () => NavigationService.navigate('MemberChooseRegisterStore')

/**
 * Both requests run at once, and the failure of either one fails the whole answer. A merchant
 * without a main card gives an undefined mainCardNo, which change below has to handle.
 */
async function getCards(merchantId: number | string) {
  const [cards, main] = await Promise.all([getOldCards({merchantId}), getMemberCard(merchantId)])
  return {cards: cards ?? [], mainCardNo: main?.cardNo}
}

/** The user's cards at one merchant. One of them can be made the main card. */
export default function MainCard() {
  const {selectedMerchant} = useRouteParams<'ChangeMainCard'>()
  const {merchantInfo} = useCommonData()
  // The merchant of the route comes first, then the one in the common data.
  const answer = useAnswer(getCards, selectedMerchant || merchantInfo.merchantId || '')
  const [boundCardNo, setBoundCardNo] = useState<string>()
  // The number bound here wins over the loaded one, which may still be that of the former main
  // card.
  const mainCardNo = boundCardNo ?? answer.data?.mainCardNo

  // The backend begins with the main card. Once that has changed, the button of the last one would lie under the finger.
  const [places, setPlaces] = useState<string[]>([])
  // The union keeps the order of places and appends what is new. With places A, B an answer of B,
  // A still gives A, B.
  const known = union(places, answer.data?.cards.map(byNumber) ?? [])
  // Known begins with all of places, so a greater length means new cards. Setting the state during
  // rendering is bounded by this: in the next pass both are equally long. Numbers that vanish from
  // the answer stay in places, where they affect nothing but the order.
  if (known.length > places.length) setPlaces(known)

  const [change, , isStillShown] = useSendLast(byNumber, async ({cardNo, merchantId, storeCode}: OldCard) => {
    // Without a main card the user first opens a card at a store. That page offers to bind an old card too.
    if (!mainCardNo) return NavigationService.navigate('MemberChooseRegisterShop', {merchantId})
    // This must succeed before anything else happens. If it rejects, the handler ends here,
    // without a new main number, a toast or a step back.
    await replaceMainCard({cardNo, merchantId, posCode: storeCode, oldCardNo: mainCardNo})
    setBoundCardNo(cardNo)
    Toast.success(t('member.card.bindSuccess'), TOAST_SECONDS)
    // A user who has left the page during the wait must not be taken back one page further.
    if (await isStillShown(TOAST_SECONDS * 1000)) NavigationService.goBack()
  })

  // The rows are sorted by places instead of the answer's order, and the card number serves as the
  // id of a row.
  return (
    <PageContainer title={t('member.card.changeMain')}>
      <Answered
        answer={answer}
        isEmpty={({cards}) => !cards.length}
        skeleton={<Skeleton kind="cards" />}
        empty={
          <NoData
            kind="cards"
            text={t('member.card.noOther')}
            actions={[{text: t('member.card.open'), onPress: openCard}]}
          />
        }
      >
        {({cards}) => (
          <Sections>
            <Rows
              rows={sortBy(cards, [({cardNo}) => places.indexOf(cardNo)]).map((card) => ({...card, id: card.cardNo}))}
            >
              {(card) => <BindCard card={card} boundCardNo={mainCardNo} onBind={change} />}
            </Rows>
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
