/*
 * Shows small pictures in a row and opens them in a full viewer. One flag serves the whole row:
 * pressing any picture opens the viewer with all the urls, each passed through `formatImgOssPath`
 * first.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {ImageViewer} from '@/kit/image-viewer'
import {t} from '@/services/intl'
import {formatImgOssPath} from '@/utils/picture-url'
import {styles} from './style'

/** What a buyer has sent in as proof. */
export function ClaimPictures({urls}: {urls: string[]}) {
  const [isOpen, setOpen] = useState(false)
  // Comes after the hook, because React needs the same hooks in each render even if `urls` becomes
  // empty later. Each url is also a React key, so the urls have to be distinct.
  if (!urls.length) return null
  return (
    <View style={styles.pictures}>
      {urls.map((url, index) => (
        <Touchable key={url} aria-label={t('common.comment.picture', {place: index + 1})} onPress={() => setOpen(true)}>
          <ProductImage src={url} size={80} resizeMode="cover" style={styles.picture} />
        </Touchable>
      ))}
      {isOpen && (
        <ImageViewer
          closeOnPress
          data={urls.map((url) => ({url: formatImgOssPath(url)}))}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  )
}
