import {View} from 'react-native'
import {PictureField} from '@/components/common/picture-field'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** The URLs of the stored pictures, as a list or as one text with commas. */
  value?: readonly string[] | string | null
  onChange?: (value: string[] | string) => void
  resType?: 'array' | 'string'
  maxSelect?: number
  /** The largest file size in megabytes. */
  limit?: number
  /** The allowed file extensions, in lower case. */
  fileTypes?: readonly string[]
  isShowTip?: boolean
  /** Called with `true` while chosen pictures aren't stored yet. A form that is sent now would lack them. */
  onPending?: (isPending: boolean) => void
}

/** A field for pictures in the pharmacy's forms. Large photos are made smaller before `limit` is checked. */
export function PharmacyPictures({value, onChange, resType = 'array', maxSelect = 1, limit = 2, ...props}: Props) {
  const {fileTypes = ['jpg', 'png'], isShowTip = true, onPending} = props
  const addresses = typeof value === 'string' ? value.split(',').filter(Boolean) : value
  return (
    <View style={styles.field}>
      {isShowTip && <Text style={styles.tip}>{t('pharmacy.upload.tip', {limit})}</Text>}
      <PictureField
        multiple={false}
        quality={0}
        limit={limit}
        accept={fileTypes}
        maxLength={maxSelect}
        rowNum={3}
        value={addresses}
        onChange={(next) => onChange?.(resType === 'array' ? next : next.join())}
        onPending={onPending}
        style={styles.pictures}
        imageStyle={styles.picture}
      />
    </View>
  )
}
