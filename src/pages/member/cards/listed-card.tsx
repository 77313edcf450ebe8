import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {useSendOnce} from '@/hooks/use-send-once'
import {RadioIcon} from '@/kit/radio/radio'
import {MemberCardFace} from '@/pages/member/shared/card'
import type {CardData} from '@/pages/member/shared/card'
import {CodeButton} from '@/pages/member/shared/card/code-button'
import {t} from '@/services/intl'
import {NavigationService, watchPress} from '@/services/navigation'
import {hasExchangeRule} from '@/pages/member/shared/exchange-rule'
import type {Programme} from '@/pages/member/shared/exchange-rule'
import {styles} from './style'

interface Props {
  card: CardData
  programme: Programme
  isChosen?: boolean
  /** Puts a mark in the place of the code: its points are to be exchanged. */
  onChoose?: (card: CardData) => void
}

/** One card among others, with the ways that lead on from it. */
export function ListedCard({card, programme, isChosen = false, onChoose}: Props) {
  const {merchantId: selectedMerchant, cardNo} = card
  const [openCenter, isOpening] = useSendOnce(async () => {
    const isStillShown = watchPress()
    const healthyBeanExchangeRuleEnable = (await hasExchangeRule(card, programme)) ? 1 : 2
    const {pointTypeId, ownerId} = programme
    if (!(await isStillShown())) return
    NavigationService.navigate('MemberCenter', {
      selectedMerchant,
      pointTypeId,
      ownerId,
      healthyBeanExchangeRuleEnable,
    })
  })
  return (
    <MemberCardFace
      card={card}
      corner={
        onChoose ? (
          <Touchable
            role="radio"
            aria-checked={isChosen}
            aria-label={t('user.member.myHealthyBeansExchange')}
            style={styles.mark}
            onPress={() => onChoose(card)}
          >
            <RadioIcon
              isSelected={isChosen}
              iconSize={22}
              checkedIconColor={themes.$white}
              unCheckIconColor={themes.$white}
            />
          </Touchable>
        ) : (
          <CodeButton card={card} />
        )
      }
      actions={[
        {
          text: t('member.card.changeMain'),
          onPress: () => NavigationService.navigate('ChangeMainCard', {selectedMerchant, cardNo}),
        },
        {text: t('member.card.pointsAndDetails'), onPress: openCenter, isBusy: isOpening},
      ]}
    />
  )
}
