import {View} from 'react-native'
import type {ReverseTradeOrderLine} from '@/api/trade/after-sales'
import type {BoughtSku} from '@/api/trade/order'
import {isGift} from '@/components/after-sales/line'
import {InfoRow} from '@/components/common/info-row'
import {QuantityStepper} from '@/components/common/quantity-stepper'
import {Section} from '@/components/common/section'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'
import {useSheet} from '@/hooks/use-sheet'
import {Text} from '@/kit/text'
import {later} from '@/platform/later'
import {t} from '@/services/intl'
import {roundQuantity} from '@/utils/number'
import {Product} from '../shared/product'
import {styles} from './style'

const ExchangeSheet = later(() => import('./exchange-sheet'))

interface Props {
  orderId: number
  line: ReverseTradeOrderLine
  /** The quantity on the screen. `line` still has the one that the backend calculated with last. */
  quantity: number
  /** Without it the quantity can't be changed. */
  onQuantity: ((quantity: number) => void) | undefined
  isFixed: boolean
  exchange: BoughtSku | undefined
  /** Given only when goods are exchanged. */
  onExchange: ((sku: BoughtSku) => void) | undefined
}

export function LineCard({orderId, line, quantity, onQuantity, isFixed, exchange, onExchange}: Props) {
  const {key, open, ...sheet} = useSheet()
  const {shopSku: sku, canReverseQty} = line
  const isWeighed = sku?.businessType === ITEM_BUSINESS_TYPE_DICT.weight
  const unit = (isWeighed && sku?.marketingUnit) || ''
  const most = isWeighed ? roundQuantity(canReverseQty) : (canReverseQty ?? 0)
  const wanted = exchange ?? sku
  return (
    <Section>
      <Product
        sku={sku}
        price={sku?.salePrc}
        quantity={`x${isWeighed ? roundQuantity(line.reverseQty) : (line.reverseQty ?? 0)}`}
        tag={isGift(line) ? 'common.giftItem.gift' : undefined}
      />
      <View style={styles.quantityRow}>
        <Text style={styles.most}>
          {t('trade.asApply.availableApplyQuantity', {
            availableApplyQuantity: isWeighed ? `${most}${unit}` : t('trade.asApply.pieces', {quantity: most}),
          })}
        </Text>
        {onQuantity && (
          <QuantityStepper
            aria-label={sku?.skuName ?? ''}
            value={quantity}
            min={isWeighed ? 10 ** -WEIGHT_DECIMAL_PLACES : 1}
            max={most}
            needIntegerMultiplier={!isWeighed}
            {...(isWeighed && {behindUnit: unit})}
            disabled={isFixed || isGift(line)}
            onChange={onQuantity}
          />
        )}
      </View>
      {onExchange && !sku?.isGroup && !!sku?.attributes?.length && (
        <InfoRow
          label={t('trade.asApply.exchangeItem')}
          value={wanted?.attributes?.map(({attrVal}) => attrVal).join(',')}
          placeholder={t('trade.asApply.pleaseSelect')}
          onPress={open}
        />
      )}
      {onExchange && key > 0 && (
        <ExchangeSheet
          key={key}
          {...sheet}
          query={{id: line.reverseTradeOrderId, orderId, orderLineId: line.tradeOrderLineId}}
          picture={sku?.image}
          chosenId={wanted?.id}
          onChoose={onExchange}
        />
      )}
    </Section>
  )
}
