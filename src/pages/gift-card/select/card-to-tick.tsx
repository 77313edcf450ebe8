import {View} from 'react-native'
import type {CardBenefit} from '@/api/trade/checkout'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {useSendOnce} from '@/hooks/use-send-once'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {CardItem} from '@/pages/gift-card/shared/card-item'
import {t} from '@/services/intl'
import {formatPriceNumber} from '@/utils/price'
import {styles} from './style'

interface Props {
  card: CardBenefit
  onTick: (card: CardBenefit, isTicked: boolean) => Promise<unknown>
}

/** A press dims it until the backend has answered, which decides whether the card is used. */
export function CardToTick({card, onTick}: Props) {
  const [tick, isBusy] = useSendOnce(onTick)
  const isTicked = !!card.activity?.checked
  return (
    <Touchable
      role="checkbox"
      aria-checked={isTicked}
      aria-busy={isBusy}
      style={styles.row}
      onPress={() => tick(card, !isTicked)}
    >
      {isTicked ? (
        <KitIcon name="multiple-choice1" size={20} color={[themes.$primaryColor, themes.$white]} />
      ) : (
        <KitIcon name="not-selected" size={20} color={themes.$colorTextNote} />
      )}
      <View style={styles.card}>
        <CardItem
          card={card}
          type="valid"
          extra={
            isTicked && (
              <Text style={styles.use}>
                {`${t('common.cardItem.thisUse')}${formatPriceNumber({price: card.currentUse})}`}
              </Text>
            )
          }
        />
      </View>
    </Touchable>
  )
}
