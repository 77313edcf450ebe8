import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {OldCard} from '@/api/member/card'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {t} from '@/services/intl'
import {BindCard} from './bind-card'
import {styles} from './style'

interface Props extends Pick<ComponentProps<typeof BindCard>, 'storeName' | 'onBind'> {
  visible: boolean
  onClose: () => void
  cards: OldCard[]
}

/** Users who already have cards at the merchant bind one of them to their account instead of getting a new one. */
export default function OldCardsSheet({visible, onClose, cards, ...card}: Props) {
  return (
    <BottomSheet visible={visible} title={t('member.bindCard.title')} bodyStyle={styles.grey} onClose={onClose}>
      <View style={styles.oldCards}>
        {cards.map((one) => (
          <BindCard key={one.cardNo} card={one} {...card} />
        ))}
      </View>
    </BottomSheet>
  )
}
