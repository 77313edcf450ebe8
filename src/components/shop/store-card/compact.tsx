import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {StoreLogo, StoreTags} from './parts'
import {styles} from './style'

interface Props extends ShopRecord {
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A store by its picture, name and tags alone. */
export const CompactStoreCard = ({onPress, style, ...store}: Props) => (
  <Touchable style={[styles.compact, style]} onPress={onPress}>
    <StoreLogo src={store.logo} size={88} />
    <View style={styles.beside}>
      <Text numberOfLines={2} style={styles.name}>
        {store.name}
      </Text>
      <StoreTags {...store} />
    </View>
  </Touchable>
)
