/*
 * Draws one row of the card list: the card's face with two actions, and in its corner either the
 * code button or a radio mark. The presence of onChoose alone decides between the two, and a press
 * on the mark hands the whole card back to the list. Both actions use the card's own merchant, not
 * the merchant of the area.
 */
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {RadioIcon} from '@/kit/radio/radio'
import {MemberCardFace} from '@/pages/member/shared/card'
import type {CardData} from '@/pages/member/shared/card'
import {CodeButton} from '@/pages/member/shared/card/code-button'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'
import type {Programme} from './use-exchange'

interface Props {
  card: CardData
  programme: Programme
  isChosen?: boolean
  /** Shows a mark in place of the card's code, to choose the card whose points are exchanged. */
  onChoose?: (card: CardData) => void
}

export function ListedCard({card, programme, isChosen = false, onChoose}: Props) {
  const {merchantId: selectedMerchant} = card
  const {pointTypeId, ownerId} = programme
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
          onPress: () => NavigationService.navigate('ChangeMainCard', {selectedMerchant}),
        },
        {
          text: t('member.card.pointsAndDetails'),
          // MemberCenter takes chosenCard as the initial value of its state, so a centre that is
          // already open would keep its earlier card; push adds a new one that starts with this
          // card.
          onPress: () =>
            NavigationService.push('MemberCenter', {selectedMerchant, chosenCard: card, pointTypeId, ownerId}),
        },
      ]}
    />
  )
}
