import {View} from 'react-native'
import {PictureField} from '@/components/common/picture-field'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** The address of the stored picture. */
  value?: string[] | null
  onChange?: (addresses: string[]) => void
  /** True while the chosen picture is not stored. */
  onPending?: (isPending: boolean) => void
}

/** A scan of the business licence. */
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
