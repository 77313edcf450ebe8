/*
 * Shows one line of the order in a claim, with the field for its quantity and, for an exchange,
 * the row that opens the sheet of variants. The quantity and the wanted variant belong to the
 * parent: they come in as props, and changes go out through onQuantity and onExchange. Only the
 * first quantity and the state of the sheet are kept here.
 */
import {useState} from 'react'
import type {ReverseTradeOrderLine} from '@/api/trade/after-sales'
import type {BoughtSku} from '@/api/trade/order'
import {ClaimedQuantity} from '@/components/after-sales/claimed-quantity'
import {isGift} from '@/components/after-sales/line'
import {InfoRow} from '@/components/common/info-row'
import {laterSheet} from '@/components/common/later-sheet'
import {Section} from '@/components/common/section'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {WEIGHT_DECIMAL_PLACES} from '@/constants/settings'
import {useSheet} from '@/hooks/use-sheet'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {roundQuantity} from '@/utils/number'
import {getRewardTag, isDelivered} from '@/utils/product'
import {Product} from '../shared/product'
import {styles} from './style'

const ExchangeSheet = laterSheet(() => import('./exchange-sheet'))

interface Props {
  orderId: number
  line: ReverseTradeOrderLine
  /** The quantity on the screen. `line` still has the one that the backend calculated with last. */
  quantity: number
  /** Without it the quantity can't be changed. */
  onQuantity: ((quantity: number) => void) | undefined
  /**
   * Disables the quantity whatever the line is. Gifts are disabled as well unless they are
   * optional.
   */
  isFixed: boolean
  /** The line can be left out, by a quantity of 0. */
  isOptional: boolean
  exchange: BoughtSku | undefined
  /** Given only when goods are exchanged. */
  onExchange: ((sku: BoughtSku) => void) | undefined
}

export function LineCard({orderId, line, quantity, onQuantity, isFixed, isOptional, exchange, onExchange}: Props) {
  // The sheet is mounted only when key is above 0. A new key mounts it afresh, without a variant
  // that was pressed but not confirmed.
  const {key, open, ...sheet} = useSheet()
  // The state is never set again, so the limit holds for lines without canReverseQty: after going
  // from 3 down to 1, the buyer can still go back to 3.
  const [whole] = useState(quantity) // The claim begins with all that can be given back.
  const {shopSku: sku, canReverseQty} = line
  const isWeighed = sku?.businessType === ITEM_BUSINESS_TYPE_DICT.weight
  // With 2 decimal places the least weight would be 0.01. Optional lines go down to 0 instead.
  const least = isWeighed ? 10 ** -WEIGHT_DECIMAL_PLACES : 1
  // The row shows this variant and the sheet starts with it: the bought one until another is
  // chosen.
  const wanted = exchange ?? sku
  return (
    <Section>
      <Product
        sku={sku}
        price={sku?.salePrc}
        quantity={`x${roundQuantity(quantity)}`}
        tag={getRewardTag(line.sourceType)}
      />
      <ClaimedQuantity
        aria-label={sku?.skuName ?? ''}
        value={quantity}
        min={isOptional ? 0 : least}
        most={roundQuantity(canReverseQty ?? whole)}
        isWeighed={isWeighed}
        unit={(isWeighed && sku?.marketingUnit) || ''}
        disabled={isFixed || (isGift(line) && !isOptional)}
        onChange={onQuantity}
      />
      {!isDelivered(sku?.businessType) && <Text style={styles.note}>{t('trade.asApply.codesEnd')}</Text>}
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
