/*
 * Gathers the tags of a product or shop into one row. Plain words become tags through `toTag`,
 * promotions become a `Chip`, and products from abroad get a picture. The order of the list is the
 * order on the screen, and since the row hides what doesn't fit, the last tags are the first to
 * disappear.
 */
import {Children} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Mark} from '@/components/common/mark'
import {ITEM_BUSINESS_TYPE_DICT, ITEM_COMMERCE_TYPE_DICT} from '@/constants/item'
import {CROSS_BORDER} from '@/constants/shop'
import {Tag} from '@/kit/tag'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {getMedicineLabels} from '@/utils/medicine'
import {styles} from './style'

interface TextTag {
  label: string
}

interface Promotion {
  playType?: string | null
  /** The campaign's own text, such as "满99减10". */
  playTags?: string | number | null
}

interface Props {
  shop?: {tradeType?: string | null}
  shopLabel?: readonly string[] | null
  promotionList?: readonly Promotion[] | null
  medicine?: Parameters<typeof getMedicineLabels>[0]
  /** An `ITEM_BUSINESS_TYPE_DICT`. A service gets a tag that says when it is refunded. */
  businessType?: string | null | undefined
  unshiftTags?: readonly TextTag[]
  appendTags?: readonly TextTag[]
  tagStyle?: StyleProp<ViewStyle>
  /** Only for the shop's labels. */
  homeTagStyle?: {wrapStyle?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle>}
  containerStyle?: StyleProp<ViewStyle>
  /** Returns the tags without a row around them, so that the caller can put them into its own. */
  noWrap?: boolean
}

/**
 * Typed as `unknown` so that `includes` accepts any trade type, also a missing one.
 */
const FROM_ABROAD: readonly unknown[] = [CROSS_BORDER, ITEM_COMMERCE_TYPE_DICT.crossBonded]

/**
 * The labels are translated at each call, not once when the module loads.
 */
export const getMedicineTags = (medicine: Parameters<typeof getMedicineLabels>[0]) =>
  getMedicineLabels(medicine, {
    prescription: t('common.product.medicineTag.prescription'),
    coldChain: t('common.product.medicineTag.coldChain'),
  })

export function NameTags({shop, shopLabel, medicine, unshiftTags = [], appendTags = [], tagStyle, ...props}: Props) {
  // `tagStyle` comes last, so it wins over `homeTagStyle`.
  const toTag = (label: string, look?: Props['homeTagStyle']) => (
    <Tag viewStyle={[styles.label, look?.wrapStyle, tagStyle]} textStyle={[styles.labelText, look?.textStyle]}>
      {label}
    </Tag>
  )
  // Conditions leave `false` or undefined entries behind. They must be filtered out before the
  // length is checked, or the list would never count as empty.
  const tags = [
    ...getMedicineTags(medicine).map(({label}) => toTag(label)),
    ...unshiftTags.map(({label}) => toTag(label)),
    ...(shopLabel ?? []).map((label) => toTag(label, props.homeTagStyle)),
    FROM_ABROAD.includes(shop?.tradeType) && <Mark name="crossBorder" style={styles.crossBorder} />,
    ...(props.promotionList ?? []).filter(isShown).map((promotion, index) => <Chip key={index} {...promotion} />),
    props.businessType === ITEM_BUSINESS_TYPE_DICT.service && toTag(t('trade.cart.productLabel.serviceLabel')),
    ...appendTags.map(({label}) => toTag(label)),
  ].filter(Boolean)
  // An empty row would still take up its fixed height.
  if (!tags.length) return null
  // `Children.map` gives the wrappers their keys, so `toTag` sets none. The picture and the chips
  // get `tagStyle` only through this wrapper.
  const wrapped = Children.map(tags, (tag) => <View style={[styles.tag, tagStyle]}>{tag}</View>)
  return props.noWrap ? wrapped : <View style={[styles.row, props.containerStyle]}>{wrapped}</View>
}

const isCoupon = ({playType}: Promotion) => playType === 'COUPON'
/**
 * A coupon without text still shows its fixed word. Any other promotion has nothing to show then:
 * `{playType: 'PRESELL'}` is left out, and so is a `playTags` of 0.
 */
const isShown = (promotion: Promotion) => isCoupon(promotion) || !!promotion.playTags

/**
 * Only the promotion's own text may shrink, so a long one is cut and the coupon word before it
 * stays whole.
 */
function Chip(promotion: Promotion) {
  return (
    <View style={styles.chip}>
      {isCoupon(promotion) && (
        <Text numberOfLines={1} style={styles.chipText}>
          {t('trade.common.tag.coupon')}
        </Text>
      )}
      {!!promotion.playTags && (
        <Text numberOfLines={1} style={[styles.chipText, {flexShrink: 1}]}>
          {promotion.playTags}
        </Text>
      )}
    </View>
  )
}
