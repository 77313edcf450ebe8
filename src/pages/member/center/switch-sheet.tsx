/*
 * Lists the user's cards in a bottom sheet so that another one can be shown in the member centre.
 * The rows come from the same request as the card list page, with the area and its merchant as the
 * query. A press passes the whole card to onChoose and closes the sheet; if there are no cards,
 * the sheet offers to open one instead.
 */
import {View} from 'react-native'
import {boundCards} from '@/api/member/card'
import {Answered} from '@/components/common/answered'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {NoData} from '@/components/common/no-data'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {MemberCardFace} from '@/pages/member/shared/card'
import type {CardData} from '@/pages/member/shared/card'
import {CardsSkeleton} from '@/pages/member/shared/card/skeleton'
import {areaQueryOf} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  visible: boolean
  onClose: () => void
  /**
   * Marks the row that is already on the page, which gets a label without a handler. While it is
   * undefined, no row matches and each card can be chosen.
   */
  shownCardNo: string | undefined
  onChoose: (card: CardData) => void
}

export function SwitchSheet({shownCardNo, onChoose, ...sheet}: Props) {
  const {merchantId} = useCommonData().merchantInfo
  const {location} = useCommonPosition()
  const cards = useAnswer(boundCards, {...areaQueryOf(location), stationMerchantId: merchantId ?? ''}, {once: true})

  // The whole card is handed over, not just its number, so the page can show it before its
  // balances have loaded.
  const choose = (card: CardData) => {
    onChoose(card)
    sheet.onClose()
  }
  const openCard = () => {
    NavigationService.navigate('MemberChooseRegisterStore')
    sheet.onClose()
  }
  return (
    <BottomSheet {...sheet} title={t('member.card.switch')}>
      <Answered
        answer={cards}
        skeleton={<CardsSkeleton />}
        empty={
          <NoData
            kind="cards"
            text={t('member.card.noneToSwitch')}
            actions={[{text: t('member.card.open'), onPress: openCard}]}
          />
        }
      >
        {(rows) => (
          <View style={styles.choices}>
            {rows.map((card) => (
              <MemberCardFace
                key={card.cardNo}
                card={card}
                actions={[
                  card.cardNo === shownCardNo
                    ? {text: t('member.card.isShown')}
                    : {text: t('member.card.switch'), onPress: () => choose(card)},
                ]}
              />
            ))}
          </View>
        )}
      </Answered>
    </BottomSheet>
  )
}
