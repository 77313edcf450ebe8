import {useState} from 'react'
import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {ImageViewer} from '@/kit/image-viewer'
import {t} from '@/services/intl'
import {formatImgOssPath} from '@/utils/picture-url'
import {createStyle} from '@/utils/style'

interface Props {
  urls: readonly string[]
  size: number
}

/** What a doctor or a buyer has sent in. Each opens large. */
export function Pictures({urls, size}: Props) {
  const [shown, setShown] = useState<number>()
  return (
    <View style={styles.pictures}>
      {urls.map((url, index) => (
        <Touchable
          key={index}
          aria-label={t('common.comment.picture', {place: index + 1})}
          onPress={() => setShown(index)}
        >
          <ProductImage src={url} size={size} resizeMode="cover" style={styles.picture} />
        </Touchable>
      ))}
      {shown !== undefined && (
        <ImageViewer
          closeOnPress
          data={urls.map((url) => ({url: formatImgOssPath(url)}))}
          index={shown}
          onClose={() => setShown(undefined)}
        />
      )}
    </View>
  )
}

const styles = createStyle({
  pictures: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  picture: {borderWidth: 1, borderColor: '$colorBorder', borderRadius: '$radius_sm'},
})
