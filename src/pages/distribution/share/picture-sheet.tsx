import {useRef} from 'react'
import {Touchable} from '@/components/common/touchable'
import type {Channel} from '@/components/share/channels'
import {CopyLink, PanelEntry, SharePanel} from '@/components/share/panel'
import {savePictures} from '@/components/share/save'
import {send} from '@/components/share/send'
import {styles} from '@/components/share/style'
import {LONG_MS} from '@/hooks/use-read-again'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {sharedPictureUrl} from '@/utils/picture-url'

const pictureFor = (channel: string, url: string) => ({
  channel,
  shareType: 'image' as const,
  image: sharedPictureUrl({src: url, resize: {width: 400}}),
  url: '',
})

interface Props {
  pictures: string[]
  /** The clipboard holds these texts already, so the link is copied together with them. */
  words: string[]
  link: string
  /** Purchases from the cart earn nothing. */
  isCartExcluded: boolean
}

/**
 * Sends the pictures to friends one after the other. WeChat's Moments take no pictures from other apps, so these are
 * saved to the album first.
 *
 * The next picture opens the other app again. After a long absence, or if that app has reported nothing, this waits for
 * another press.
 */
export function PictureSheet({pictures, words, link, isCartExcluded}: Props) {
  const next = useRef(0)
  const [share, isBusy] = useSendOnce(async (to: Channel | 'album') => {
    const isForAlbum = to === 'album'
    if (!pictures.length) {
      return Toast.info(
        t(isForAlbum ? 'distribution.shareSheet.nothingToSave' : 'distribution.shareSheet.nothingToShare'),
      )
    }
    const saved = t('distribution.shareSheet.saved')
    if (isForAlbum) return savePictures(pictures, saved)
    if (to.channel === 'wechat_circle') {
      return savePictures(pictures, `${saved}\n${t('distribution.shareSheet.postThere')}`)
    }
    do {
      const leftAt = Date.now()
      const result = await send(pictureFor(to.channel, pictures[next.current]!), t(to.app))
      if (result === 'missing') return
      next.current = (next.current + 1) % pictures.length
      if (result === 'unknown' || Date.now() - leftAt > LONG_MS) return
    } while (next.current)
  })
  return (
    <SharePanel
      mode="pictures"
      title={t('trade.itemDetail.header.share')}
      hint={isCartExcluded ? t('distribution.share.notFromCart') : undefined}
      isBusy={isBusy}
      onPress={share}
      withoutApps={<CopyLink link={[...words, link].join('\n')} />}
    >
      <Touchable style={styles.channel} onPress={() => share('album')}>
        <PanelEntry icon="save-picture" text={t('distribution.shareSheet.saveLocal')} />
      </Touchable>
    </SharePanel>
  )
}
