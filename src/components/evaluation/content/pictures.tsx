/*
 * Draws pictures in a row that scrolls sideways and opens the viewer at the one that was pressed,
 * with the entry's text as the description of each.
 */
import {useState} from 'react'
import {ProductImage} from '@/components/common/product-image'
import {SideScroller} from '@/components/common/side-scroller'
import {Touchable} from '@/components/common/touchable'
import {ImageViewer} from '@/kit/image-viewer'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  urls: string[]
  size: number
  description: string | null | undefined
}

export function EvaluationPictures({urls, size, description}: Props) {
  // The index of the picture that is open in the viewer. Undefined means closed, and the check has
  // to be against that, because 0 is the first picture.
  const [shown, setShown] = useState<number>()
  return (
    <>
      <SideScroller style={styles.row} contentContainerStyle={styles.pictures}>
        {urls.map((url, index) => (
          <Touchable
            key={index}
            aria-label={t('common.comment.picture', {place: index + 1})}
            onPress={() => setShown(index)}
          >
            <ProductImage src={url} size={size} resizeMode="cover" style={styles.picture} />
          </Touchable>
        ))}
      </SideScroller>
      {shown !== undefined && (
        <ImageViewer data={urls.map((url) => ({url, description}))} index={shown} onClose={() => setShown(undefined)} />
      )}
    </>
  )
}
