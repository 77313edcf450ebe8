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
  /** Without it the words only say how things stand. */
  onPress?: () => void
}

interface Props {
  card: CardData
  /** At the upper right: the way to its code, or a mark to choose it. */
  corner?: ReactNode
  /** Along the lower edge. */
  actions: CardAction[]
}

/** A member card, with what can be done with it. */
export function MemberCardFace({card, corner, actions}: Props) {
  const {merchantId, merchantName, cardNo, storeName, nickname} = card
  const group = CARD_GROUPS.indexOf(Number(merchantId)) + 1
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
