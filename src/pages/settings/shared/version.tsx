/*
 * Shows the app's version name inside a translated sentence, in the shared settings style.
 */
import {Text} from '@/kit/text'
import {getAppVersionName} from '@/platform/app-info'
import {t} from '@/services/intl'
import {styles} from './style'

export const Version = () => (
  <Text style={styles.version}>{t('user.userSetting.versionNumber', {version: getAppVersionName()})}</Text>
)
