import {View} from 'react-native'
import {IconButton} from '@/components/common/icon-button'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {savePictures} from './save'
import {styles} from './style'

export function SavePoster({url}: {url: string}) {
  const [save] = useSendOnce(() =>
    url
      ? savePictures([url], t('item.share.alreadyDownload'))
      : Toast.info(t('distribution.shareSheet.posterPending'), 2),
  )
  return (
    <View style={styles.save}>
      <IconButton
        type="share-download"
        label={t('common.postersDetail.save')}
        icon={{size: 18}}
        iconColor="white"
        onPress={save}
      />
    </View>
  )
}
