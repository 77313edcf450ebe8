import {useState} from 'react'
import {bindOldCardInfo} from '@/api/member/card'
import type {OldCard} from '@/api/member/card'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendLast} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {BindCard} from '@/pages/member/shared/opening/bind-card'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {replaceMain} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ChangeMainCard: {
      selectedMerchant?: number | string | undefined
      /** Of the card that is the main one now. */
      cardNo?: string | undefined
    }
  }
}

const READING_MS = 3000

const byNumber = ({cardNo}: OldCard) => cardNo
const openCard = () => NavigationService.navigate('MemberChooseRegisterStore')

/** The user's cards at one merchant, of which one counts. */
export default function MainCard() {
  const {selectedMerchant, cardNo} = useRouteParams<'ChangeMainCard'>()
  const {merchantInfo, cardInfo} = useCommonData()
  const merchantId = selectedMerchant || merchantInfo.merchantId || ''
  const cards = useAnswer(bindOldCardInfo, {merchantId})
  const [boundCardNo, setBoundCardNo] = useState(cardNo)
  const mainCardNo = boundCardNo ?? cardInfo?.[merchantId]?.cardNo // an empty member centre names none

  const [change, , isStillShown] = useSendLast(byNumber, async ({cardNo, merchantId, storeCode}: OldCard) => {
    await replaceMain({cardNo, merchantId, posCode: storeCode, oldCardNo: mainCardNo ?? ''})
    setBoundCardNo(cardNo)
    Toast.success(t('member.card.bindSuccess'), READING_MS / 1000)
    if (await isStillShown(READING_MS)) NavigationService.goBack()
  })

  return (
    <PageContainer title={t('member.card.changeMain')}>
      <Answered
        answer={cards}
        skeleton={<Skeleton kind="cards" />}
        empty={
          <NoData
            kind="cards"
            text={t('member.card.noOther')}
            actions={[{text: t('member.card.open'), onPress: openCard}]}
          />
        }
      >
        {(rows) => (
          <Sections>
            {rows.map((card) => (
              <BindCard key={card.cardNo} card={card} boundCardNo={mainCardNo} onBind={change} />
            ))}
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
