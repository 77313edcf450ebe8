import {View} from 'react-native'
import type {ColorValue} from 'react-native'
import {EBaoTag} from '@/components/common/ebao-tag'
import {ProductImage} from '@/components/common/product-image'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  src: string | null | undefined
  size: number
  /** The medical insurance pays for it. */
  isInsured?: boolean | null | undefined
  /** In the lower corner: how it is sold. */
  tag?: {text: MessageId; colour: ColorValue} | null | undefined
}

/** The picture of something bought, with its marks. */
export const LinePicture = ({src, size, isInsured, tag}: Props) => (
  <View style={[styles.picture, {width: size, height: size}]}>
    <ProductImage src={src ?? ''} size={size} />
    {isInsured && <EBaoTag styles={styles.insured} />}
    {tag && (
      <Text numberOfLines={1} style={[styles.corner, {backgroundColor: tag.colour}]}>
        {t(tag.text)}
      </Text>
    )}
  </View>
)
