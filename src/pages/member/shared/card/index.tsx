/*
 * Draws the face of a member card: the merchant and a corner element, the card's facts, and a
 * strip of actions. The merchant or the card's weight chooses the colours of CardGround, and
 * missing facts have fallbacks, so a face can be drawn without a chosen card.
 */
import {Fragment} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {MemberCardInfo} from '@/api/member/card'
import {Touchable} from '@/components/common/touchable'
import {CARD_GROUPS} from '@/constants/environments'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {CardGround} from './ground'
import {styles} from './style'

export type CardData = Partial<MemberCardInfo>

interface CardAction {
  text: string
  /** Without `onPress` the text only tells a state. */
  onPress?: () => void
}

interface Props {
  card: CardData
  /** Content for the upper right corner: the button for the card's code, or a mark that the card is chosen. */
  corner?: ReactNode
  /**
   * The texts must differ, as each one is the key of its action.
   */
  actions: CardAction[]
}

export function MemberCardFace({card, corner, actions}: Props) {
  const {merchantId, merchantName, cardNo, storeName, nickname} = card
  // indexOf gives -1 for a merchant outside the list, so adding 1 turns that into 0 and the first
  // group into 1. A missing merchantId becomes NaN, which indexOf never finds, and so gives 0 too.
  const group = CARD_GROUPS.indexOf(Number(merchantId)) + 1
  // A group of 0 is falsy and leaves the choice to card.weight; a merchant at the third place gets
  // 3 whatever its weight.
  return (
    <CardGround weight={group || card.weight}>
      <View style={styles.head}>
        <Text numberOfLines={2} style={styles.merchant}>
          {cardNo ? merchantName : t('member.card.chooseFirst')}
        </Text>
        {corner}
      </View>
      <View style={styles.facts}>
        <Text style={styles.number}>{cardNo || '—'}</Text>
        <Text numberOfLines={2} style={styles.text}>
          {storeName || t('trade.order.none')}
        </Text>
        {!!nickname && (
          <Text numberOfLines={1} style={styles.text}>
            {nickname}
          </Text>
        )}
      </View>
      <View style={styles.strip}>
        {actions.map((action, index) => (
          <Fragment key={action.text}>
            {index > 0 && <View style={styles.rule} />}
            <Action {...action} />
          </Fragment>
        ))}
      </View>
    </CardGround>
  )
}

/**
 * The handler is wrapped so that it is called without the press event as an argument.
 */
const Action = ({text, onPress}: CardAction) =>
  onPress ? (
    <Touchable style={styles.action} onPress={() => onPress()}>
      <Text style={styles.actionText}>{text}</Text>
    </Touchable>
  ) : (
    <View style={styles.action}>
      <Text style={[styles.actionText, styles.inactive]}>{text}</Text>
    </View>
  )
