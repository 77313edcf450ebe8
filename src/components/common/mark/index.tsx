/*
 * Draws a product's mark as a picture, because its words are part of the image. The name selects
 * an entry in `MARKS`, the locale selects the file, and the translated text describes the picture
 * to screen readers.
 */
import {CommonImage} from '@/components/common/image'
import type {ImageProps} from '@/kit/image'
import {t, useLocale} from '@/services/intl'

/**
 * The keys are the allowed values of `name`, so a new entry needs no change to `Props`. `as const`
 * keeps each `text` a literal message id.
 */
const MARKS = {
  member: {
    text: 'common.product.mark.member',
    chinese: require('@/images/marks/member.webp'),
    english: require('@/images/marks/member.webp'),
  },
  prescription: {
    text: 'common.product.mark.prescription',
    chinese: require('@/images/marks/prescription.webp'),
    english: require('@/images/marks/en/prescription.webp'),
  },
  medicalInsurance: {
    text: 'common.product.mark.medicalInsurance',
    chinese: require('@/images/marks/medical-insurance.webp'),
    english: require('@/images/marks/en/medical-insurance.webp'),
  },
  crossBorder: {
    text: 'common.product.mark.crossBorder',
    chinese: require('@/images/marks/cross-border.webp'),
    english: require('@/images/marks/en/cross-border.webp'),
  },
  soldOut: {
    text: 'common.product.mark.soldOut',
    chinese: require('@/images/marks/sold-out.webp'),
    english: require('@/images/marks/en/sold-out.webp'),
  },
} as const

interface Props {
  name: keyof typeof MARKS
  style: ImageProps['style']
}

export function Mark({name, style}: Props) {
  const locale = useLocale()
  // Only "en-US" gets the English file. Any other locale falls back to the Chinese one.
  const {text, chinese, english} = MARKS[name]
  // The usual placeholder would look as if a picture were missing, so none shows while the mark loads.
  return (
    <CommonImage source={locale === 'en-US' ? english : chinese} defaultSource={null} alt={t(text)} style={style} />
  )
}
