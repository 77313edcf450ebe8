/*
 * Shows one option of a campaign with its tick, picture, price and quantity. It keeps no state:
 * the option comes in merged, and a press hands back just the fields that change, which the page
 * merges and sends down again.
 */
import {View} from 'react-native'
import {FormerPrice} from '@/components/common/former-price'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {Money} from '@/components/common/money'
import {QuantityStepper} from '@/components/common/quantity-stepper'
import {Section} from '@/components/common/section'
import {Checkbox} from '@/kit/checkbox'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {availableOf} from './options'
import type {Option} from './options'
import {styles} from './style'

interface Props {
  option: Option
  isGift: boolean
  /**
   * Gets a partial option, so a tick leaves the quantity alone.
   */
  onChange: (change: Partial<Option>) => void
}

export function OptionRow({option, isGift, onChange}: Props) {
  const {skuName, isChecked, selectedQuantity, joinLimit} = option
  const available = availableOf(option)
  // Either bound can close the option: with 5 pieces in stock and a campaign limit of 0,
  // availableOf gives 0.
  const isOut = available <= 0
  // The cart may hold more pieces than the campaign still allows. The buyer sees their number and can reduce it.
  const most = Math.max(Math.min(joinLimit ?? Infinity, available), selectedQuantity)
  const price = isGift ? 0 : option.businessDiscountPrc
  const grey = isOut && styles.out
  // Passes 0 for a closed option even if stock is left, so that the picture agrees with the
  // disabled controls.
  const picture = {mainImage: option.image, availableQuantity: isOut ? 0 : option.restQuantity}
  // Attributes without a value add nothing, so no empty parts get into the joined texts.
  const values = option.attributes?.flatMap(({attrVal}) => attrVal ?? []) ?? []
  const name = [skuName, ...values].join(' ')
  // The tick is hidden while the option is out, although isChecked may still be true. Raising the
  // quantity from 1 to 2 also ticks the option, while lowering it leaves the tick as it was.
  return (
    <Section style={styles.row}>
      <Checkbox
        aria-label={name}
        style={styles.tick}
        disabled={isOut}
        checked={!isOut && isChecked}
        onChange={(isTicked) => onChange({isChecked: isTicked})}
      />
      <MarkedProductImage item={picture} showSoldout watermarkSize={64} style={styles.picture} />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={[styles.name, grey]}>
          {skuName}
        </Text>
        <Text numberOfLines={1} style={[styles.detail, grey]}>
          {values.join(' ; ')}
        </Text>
        <FormerPrice former={option.salePrc} price={price} style={styles.detail} />
        <View style={styles.foot}>
          <View style={styles.price}>
            {!isGift && <Text style={[styles.label, grey]}>{t('trade.promotion.exchange.exchangePrice')}</Text>}
            <Money amount={price} style={[styles.fee, grey]} />
          </View>
          <QuantityStepper
            aria-label={name}
            min={1}
            max={most}
            value={selectedQuantity}
            disabled={isOut}
            onChange={(quantity) =>
              onChange({selectedQuantity: quantity, isChecked: isChecked || quantity > selectedQuantity})
            }
          />
        </View>
      </View>
    </Section>
  )
}
