import {View} from 'react-native'
import {PictureField} from '@/components/common/picture-field'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** The addresses of the stored pictures: a list, or a text with commas between them. */
  value?: readonly string[] | string | null
  onChange?: (value: string[] | string) => void
  /** "string": the form holds a text. */
  resType?: 'array' | 'string'
  maxSelect?: number
  /** The largest file, in megabytes. */
  limit?: number
  /** The extensions that are allowed, in lower case. */
  fileTypes?: readonly string[]
  /** Says what is accepted. */
  isShowTip?: boolean
  /** True while chosen pictures are not stored: a form that is sent now would lack them. */
  onPending?: (isPending: boolean) => void
}

/** Pictures as a field of the pharmacy's forms. Large photos are made smaller before they are measured. */
export function UploadSelectImg({value, onChange, resType = 'array', maxSelect = 1, limit = 2, ...props}: Props) {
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
