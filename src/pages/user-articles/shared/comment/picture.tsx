/*
 * Shows a link in place of a comment's picture, and the picture itself in a viewer after a press.
 */
import {useState} from 'react'
import {Touchable} from '@/components/common/touchable'
import {ImageViewer} from '@/kit/image-viewer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

export function CommentPicture({url}: {url: string}) {
  const [isOpen, setOpen] = useState(false)
  // The viewer is mounted only while it is open, so closing it has to reset the state.
  return (
    <>
      <Touchable style={styles.picture} onPress={() => setOpen(true)}>
        <Text style={styles.link}>{t('article.articleComment.picture')}</Text>
      </Touchable>
      {isOpen && <ImageViewer data={[{url}]} onClose={() => setOpen(false)} />}
    </>
  )
}
