/*
 * Shows only a store's logo, name and tags, and leaves the press to the caller. `onPress` is split
 * off first, so `StoreTags` receives nothing but the record.
 */
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {StoreLogo, StoreTags} from './parts'
import {styles} from './style'

interface Props extends ShopRecord {
  onPress: () => void
}

export const CompactStoreCard = ({onPress, ...store}: Props) => (
  <Touchable style={styles.compact} onPress={onPress}>
    <StoreLogo src={store.logo} size={88} />
    <View style={styles.beside}>
      <Text numberOfLines={2} style={styles.name}>
        {store.name}
      </Text>
      <StoreTags {...store} />
    </View>
  </Touchable>
)
