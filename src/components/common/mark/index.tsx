import {CommonImage} from '@/components/common/image'
import {message} from '@/constants/message'
import type {ImageProps} from '@/kit/image'
import {useIntl} from '@/services/intl'

const MARKS = {
  member: {
    text: message('common.product.mark.member', '会员价'),
    chinese: require('@/images/marks/member.webp'),
    english: require('@/images/marks/member.webp'),
  },
  prescription: {
    text: message('common.product.mark.prescription', '处方药'),
    chinese: require('@/images/marks/prescription.webp'),
    english: require('@/images/marks/en/prescription.webp'),
  },
  medicalInsurance: {
    text: message('common.product.mark.medicalInsurance', '可用医保'),
    chinese: require('@/images/marks/medical-insurance.webp'),
    english: require('@/images/marks/en/medical-insurance.webp'),
  },
  crossBorder: {
    text: message('common.product.mark.crossBorder', '跨境商品'),
    chinese: require('@/images/marks/cross-border.webp'),
    english: require('@/images/marks/en/cross-border.webp'),
  },
  soldOut: {
    text: message('common.product.mark.soldOut', '已售罄'),
    chinese: require('@/images/marks/sold-out.webp'),
    english: require('@/images/marks/en/sold-out.webp'),
  },
}

interface Props {
  name: keyof typeof MARKS
  /** Gives the size, in which the whole mark is fitted. */
  style: ImageProps['style']
}

/** A word about a product, drawn as a small picture. */
export function Mark({name, style}: Props) {
  const {formatMessage, locale} = useIntl()
  const {text, chinese, english} = MARKS[name]
  // No stand-in while it loads: that would say that something is missing.
  return (
    <CommonImage
      source={locale === 'en-US' ? english : chinese}
      defaultSource={null}
      alt={formatMessage(text)}
      style={style}
    />
  )
}
