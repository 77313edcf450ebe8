import {View} from 'react-native'
import type {CardBenefit} from '@/api/trade/checkout'
import {useSendOnce} from '@/hooks/use-send-once'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {CardItem} from '@/pages/gift-card/shared/card-item'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

interface Props {
  card: CardBenefit
  onTick: (card: CardBenefit, isTicked: boolean) => Promise<unknown>
}

/**
 * A gift card with a checkbox. The backend decides whether the card is used, so a press dims it until the answer comes.
 */
export function CardToTick({card, onTick}: Props) {
  const [tick, isBusy] = useSendOnce(onTick)
  const isTicked = !!card.activity?.checked
  return (
    <Checkbox checked={isTicked} aria-busy={isBusy} onChange={(isOn) => tick(card, isOn)}>
      <View style={styles.card}>
        <CardItem
          card={card}
          type="valid"
          extra={
            isTicked && (
              <Text style={styles.use}>
                {`${t('common.cardItem.thisUse')}${formatPrice({price: card.currentUse})}`}
              </Text>
            )
          }
        />
      </View>
    </Checkbox>
  )
}
