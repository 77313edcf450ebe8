import {View} from 'react-native'
import {PictureField} from '@/components/common/picture-field'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** The address of the stored picture. */
  value?: string[] | null
  onChange?: (addresses: string[]) => void
  /** Called with true when an upload begins, and with false when the picture is stored. */
  onPending?: (isPending: boolean) => void
}

export const LicenceField = ({value, onChange, onPending}: Props) => (
  <View style={styles.licence}>
    <Text style={styles.hint}>{t('merchant.apply.info.companyAttachmentMaxLimit')}</Text>
    <PictureField
      multiple={false}
      maxLength={1}
      rowNum={3}
      {...{value, onChange, onPending}}
      style={styles.pictures}
      imageStyle={styles.picture}
    />
  </View>
)
