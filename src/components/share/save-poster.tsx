import {View} from 'react-native'
import {IconButton} from '@/components/common/icon-button'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {files} from '@/platform/files'
import {t} from '@/services/intl'
import {styles} from './style'

async function save(url: string) {
  if (!url) return Toast.info(t('distribution.shareSheet.posterPending'), 2)
  try {
    await files.saveToAlbum(url)
    Toast.info(t('item.share.alreadyDownload'))
  } catch (error) {
    const isDenied = error instanceof PlatformError && error.reason === 'denied'
    Toast.info(t(isDenied ? 'distribution.shareSheet.albumDenied' : 'item.share.saveFailed'))
  }
}

/** Puts the poster into the phone's album. */
export function SavePoster({url}: {url: string}) {
  const [run] = useSendOnce(save)
  return (
    <View style={styles.save}>
      <IconButton
        type="share-download"
        label={t('common.postersDetail.save')}
        icon={{size: 18}}
        iconColor="white"
        onPress={() => run(url)}
      />
    </View>
  )
}
