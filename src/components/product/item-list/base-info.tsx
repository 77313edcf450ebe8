/*
 * Lays out the text part of a product tile: name and stock, then price, then tags, with the cart
 * button in at most one of the last two rows. `shape` and `look` alone decide which blocks appear,
 * and the item only fills them. A tile without an item therefore has the same blocks, grey or
 * empty, and changes little when the item arrives.
 */
import {View} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {FormerPrice} from '@/components/common/former-price'
import {Money} from '@/components/common/money'
import {ProductName} from '@/components/common/product-name'
import {SkeletonBlock} from '@/components/common/skeleton'
import {nameAsLink} from '@/components/common/touchable/card'
import {itemNameOf} from '@/components/product/card-parts/name'
import {ButtonRow, CardPrice} from '@/components/product/card-parts/price-row'
import {styles as parts} from '@/components/product/card-parts/style'
import {TagRow} from '@/components/product/card-parts/tag-row'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {isNarrow} from './layouts'
import type {Shape} from './layouts'
import {styles} from './style'
import type {TileLook} from './types'

interface Props {
  /** Without an item, grey shapes take the same room. */
  item?: FrontItem
  /**
   * 'row' uses the `beside` style and other shapes use `below`. It also decides on the lines of
   * the name and the place of the button.
   */
  shape: Shape
  look: TileLook
}

export function BaseInfo({item, shape, look}: Props) {
  const {showName, showLowPrice = false, showHighPrice = false, isInHouse, isPointsMall, hasButton, hasTagRow} = look
  // In-house tiles in the points mall show no price, even if `look` asks for one.
  const showsPrice = (showLowPrice || showHighPrice) && !(isInHouse && isPointsMall)
  // This decides on the line, not on its text. At an inventory of 0, or without an item, the line
  // is drawn with empty text.
  const showsStock = look.showInventory && !isInHouse
  // A narrow card needs its whole width for the price, so the button stands in the row of tags.
  const isButtonBelow = isNarrow(shape) || !showsPrice
  // `ButtonRow` passes this on to the default `AddCart`.
  const source = isInHouse ? 'InternalPurchase' : undefined
  // A single line would cut most names, or the dose at their end.
  const hasTwoLines = isInHouse || shape !== 'big'
  // The name and its grey shape share this box, so both take the same room.
  const nameBox = hasTwoLines ? styles.twoLines : styles.oneLine

  // A wide tile with a price has its button beside the price. A narrow one, or one without a
  // price, has it in the tag row, so there it also depends on `hasTagRow`.
  return (
    <View style={shape === 'row' ? styles.beside : styles.below}>
      <View style={[styles.words, !showsPrice && (showName || showsStock) && styles.aboveTags]}>
        {showName &&
          (item ? (
            <ProductName
              {...(hasButton && nameAsLink)}
              name={itemNameOf(item)}
              size={item.specification}
              lines={hasTwoLines ? 2 : 1}
              style={[styles.name, nameBox]}
            />
          ) : (
            <View style={nameBox}>
              <SkeletonBlock height={16} />
            </View>
          ))}
        {showsStock && (
          <Text numberOfLines={1} style={styles.stock}>
            {item?.inventory ? t('design.product.inventory', {inventory: item.inventory}) : ''}
          </Text>
        )}
      </View>

      {showsPrice &&
        (item ? (
          <ButtonRow item={item} hasButton={hasButton && !isButtonBelow} source={source}>
            {isInHouse ? (
              <StaffPrice {...item} />
            ) : (
              <CardPrice
                item={item}
                points={isPointsMall && 'xs'}
                style={isNarrow(shape) && styles.stackedPrices}
                {...{showLowPrice, showHighPrice}}
              />
            )}
          </ButtonRow>
        ) : (
          <View style={parts.priceRow}>
            <SkeletonBlock width="40%" height={18} />
          </View>
        ))}

      {hasTagRow &&
        (item ? (
          <ButtonRow
            item={item}
            hasButton={hasButton && isButtonBelow}
            source={source}
            style={styles.tagLine}
            buttonStyle={styles.buttonOfTags}
          >
            {isInHouse ? <StaffTag /> : <TagRow item={item} hidesCampaigns style={styles.tags} />}
          </ButtonRow>
        ) : (
          <View style={styles.tagLine} />
        ))}
    </View>
  )
}

/**
 * Takes the item's fields as props, since the caller spreads the item. The two prices are stacked
 * and share the 37 that the price row leaves below its padding (40 - 3).
 */
const StaffPrice = ({salePrc, originalPrc, medicineType}: FrontItem) => (
  <View>
    <Money amount={salePrc} />
    <FormerPrice former={originalPrc} price={salePrc} medicineType={medicineType} />
  </View>
)

/**
 * Replaces `TagRow` on in-house tiles, so those show no delivery or medicine tags in this row.
 */
const StaffTag = () => (
  <View style={styles.staffTag}>
    <Text style={styles.staffTagText}>{t('common.product.employeePrice')}</Text>
  </View>
)
