/*
 * Shows small pictures side by side, wrapping onto further rows, and lays a full-size viewer over
 * them while `isOpen` is true.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {ImageViewer} from '@/kit/image-viewer'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

interface Props {
  urls: readonly string[]
  /**
   * Only for the small pictures. The viewer gets nothing but the addresses.
   */
  size: number
}

/** A press on any picture opens all of them in full size, starting with the first. */
export function Pictures({urls, size}: Props) {
  // Which picture was pressed isn't kept. The viewer is mounted only while this is true, so
  // closing it drops its state and the next opening begins anew.
  const [isOpen, setOpen] = useState(false)
  return (
    <View style={styles.pictures}>
      {urls.map((url, index) => (
        <Touchable
          key={index}
          aria-label={t('common.comment.picture', {place: index + 1})}
          onPress={() => setOpen(true)}
        >
          <ProductImage src={url} size={size} resizeMode="cover" style={styles.picture} />
        </Touchable>
      ))}
      {isOpen && <ImageViewer closeOnPress data={urls.map((url) => ({url}))} onClose={() => setOpen(false)} />}
    </View>
  )
}

const styles = createStyle({
  pictures: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  picture: {borderWidth: 1, borderColor: '$colorBorder', borderRadius: '$radius_sm'},
})
