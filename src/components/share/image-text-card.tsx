/*
 * Previews the card for the mini program as a strip with texts beside a small picture.
 */
import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import {lanmuLogo} from '@/constants/pictures'
import {Text} from '@/kit/text'
import {styles} from './style'
import type {ShareInfo, ShareKind} from './vocabulary'

interface Props {
  /**
   * A missing or empty `image` is replaced by the logo, just as `contentOf` does for the card that
   * is sent.
   */
  shareInfo: ShareInfo
  /**
   * An item's title may take two lines. The other kinds keep it to one and show `desc` below, if
   * there is any.
   */
  type: ShareKind
}

/** Shows the card as it will look in the other app. */
export const ImageTextCard = ({shareInfo: {title, desc, image}, type}: Props) => (
  <View style={styles.card}>
    <View style={styles.strip}>
      <View style={styles.stripTexts}>
        <Text numberOfLines={type === 'item' ? 2 : 1} style={styles.stripTitle}>
          {title}
        </Text>
        {type !== 'item' && !!desc && (
          <Text numberOfLines={1} style={styles.stripText}>
            {desc}
          </Text>
        )}
      </View>
      <ProductImage src={image || lanmuLogo} size={36} />
    </View>
  </View>
)
