/*
 * Offers one save action in two shapes, a button in the corner and an entry with text. Both pass
 * the poster's address to `useSave`, which hands it to `savePictures` or, while the address is
 * empty, says that the poster is pending.
 */
import {View} from 'react-native'
import {IconButton} from '@/components/common/icon-button'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {PanelEntry} from './panel'
import {savePictures} from './save'
import {styles} from './style'

interface Props {
  url: string
}

function useSave(url: string) {
  // Nothing is caught here, because `savePictures` handles its failures and shows the result
  // itself.
  const [save] = useSendOnce(() =>
    url
      ? savePictures([url], t('item.share.alreadyDownload'))
      : Toast.info(t('distribution.shareSheet.posterPending'), 2),
  )
  return save
}

/** A button in the poster's corner. */
export const SavePoster = ({url}: Props) => (
  <View style={styles.save}>
    <IconButton
      type="share-download"
      label={t('common.postersDetail.save')}
      icon={{size: 18}}
      iconColor="white"
      onPress={useSave(url)}
    />
  </View>
)

/** An entry in the panel below the poster. */
export const SavePosterEntry = ({url}: Props) => (
  <Touchable style={styles.channel} onPress={useSave(url)}>
    <PanelEntry icon="save-picture" text={t('distribution.shareSheet.saveLocal')} />
  </Touchable>
)
