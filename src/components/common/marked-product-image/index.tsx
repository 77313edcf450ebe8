import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {InsuranceTag} from '@/components/common/insurance-tag'
import {Mark} from '@/components/common/mark'
import {PrescriptionBand} from '@/components/common/prescription-band'
import {ProductImage} from '@/components/common/product-image'
import {PromotionTag} from '@/components/common/promotion-tag'
import type {CampaignItem} from '@/components/common/promotion-tag/campaign'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ImageProps} from '@/kit/image'
import {isInsured, needsPrescription} from '@/utils/medicine'
import type {Insurable} from '@/utils/medicine'
import {offeredPicture} from '@/utils/picture-url'
import {getCornerPicture} from '@/utils/product'
import {flatStyle} from '@/utils/style'
import {MARK_GAP, styles} from './style'

export interface MarkedProduct extends Insurable, CampaignItem {
  mainImage?: string | null
  availableQuantity?: number | null
  medicineType?: string | null
  itemFootMarkType?: string | null
  itemFootMark?: string | null
}

interface Props {
  item: MarkedProduct
  /** The picture's style. Its default size is 172 × 172. */
  style?: ImageProps['style']
  /**
   * Makes the picture as large as its box, such as a width of "100%". `style` then gives the size in which the picture
   * is requested.
   */
  boxStyle?: StyleProp<ViewStyle>
  showSoldout?: boolean
  /** Shows the running campaign. A group purchase always shows, because nobody gets its price alone. */
  showPromotionTag?: boolean
  watermarkSize?: number
  /** Drawn over the picture and below the marks. */
  otherElement?: ReactNode
  hasSmallMarks?: boolean | undefined
}

/**
 * A lower picture has no room for both the sold-out disc and the prescription band. The band is then left out, because
 * the mark in the corner also says "prescription".
 */
const ROOM_FOR_BOTH = 104

/**
 * On narrower pictures, padding would wrap the band's text to a third line, which would reach the marks in the corner.
 */
const ROOM_FOR_PADDING = 84

/** How much of the picture's upper edge the item's marks cover, from the right. */
export function widthOfMarks(item: MarkedProduct, isSmall: boolean) {
  const insurance = isSmall ? styles.smallInsurance : styles.insurance
  const mark = isSmall ? styles.smallMark : styles.prescription
  const hasMark = needsPrescription(item.medicineType) || !!getCornerPicture(item.itemFootMarkType, item.itemFootMark)
  return (isInsured(item) ? Number(insurance.width) + MARK_GAP : 0) + (hasMark ? Number(mark.width) + MARK_GAP : 0)
}

const centred = (size: number) => ({width: size, height: size, marginTop: -size / 2, marginLeft: -size / 2})

/**
 * A product's picture with marks for campaigns, prescriptions and sold-out items. Packages of prescription medicines
 * are blurred.
 */
export function MarkedProductImage({item, style, watermarkSize = 64, hasSmallMarks, ...props}: Props) {
  const isPrescription = needsPrescription(item.medicineType)
  const isSoldOut = !!props.showSoldout && item.availableQuantity === 0
  const hasCampaign = props.showPromotionTag || item.playType === CAMPAIGN_SUB_TYPE.groupPurchasing
  const customMark = getCornerPicture(item.itemFootMarkType, item.itemFootMark)

  const look = [styles.picture, style]
  const {width, height, borderRadius} = flatStyle(look)
  const hasRoomForBoth = typeof height !== 'number' || height >= ROOM_FOR_BOTH
  const isTight = typeof width === 'number' && width < ROOM_FOR_PADDING
  const disc = {width: watermarkSize, height: watermarkSize}
  // The box is as large as the picture, or the marks would move away from it in a wider parent.
  const size = [typeof width === 'number' && {width}, typeof height === 'number' && {height}]
  const picture = (
    <ProductImage
      src={offeredPicture(item.mainImage, item.medicineType)}
      style={look}
      {...(props.boxStyle && {width: Number(width), height: Number(height), style: [style, styles.filling]})}
    />
  )
  const hasCorner = isInsured(item) || isPrescription || !!customMark
  // Most pictures have no marks, and then a box would only slow long lists.
  if (!props.boxStyle && !hasCampaign && !props.otherElement && !isSoldOut && !hasCorner) return picture
  return (
    <View style={props.boxStyle ?? size}>
      {picture}
      {hasCampaign && (
        <PromotionTag
          item={item}
          wrapStyle={[styles.campaign, {borderBottomLeftRadius: borderRadius, borderBottomRightRadius: borderRadius}]}
          textStyle={styles.campaignText}
        />
      )}
      {props.otherElement}
      {isSoldOut && isPrescription ? (
        <View style={[styles.stack, {borderRadius}]}>
          <View style={styles.aboveBand}>
            <Mark name="soldOut" style={[disc, styles.shrinking]} />
          </View>
          {hasRoomForBoth && <PrescriptionBand styles={styles.bandBelow} />}
        </View>
      ) : (
        <>
          {isSoldOut && <Mark name="soldOut" style={[styles.soldOut, centred(watermarkSize)]} />}
          {isPrescription && <PrescriptionBand styles={isTight && styles.tightBand} />}
        </>
      )}
      {hasCorner && (
        <View style={styles.corner}>
          {isInsured(item) && <InsuranceTag styles={hasSmallMarks ? styles.smallInsurance : styles.insurance} />}
          {isPrescription ? (
            <Mark name="prescription" style={[styles.prescription, hasSmallMarks && styles.smallMark]} />
          ) : (
            !!customMark && (
              <ProductImage
                src={customMark}
                defaultSource={null}
                style={[styles.customMark, hasSmallMarks && styles.smallMark]}
              />
            )
          )}
        </View>
      )}
    </View>
  )
}
