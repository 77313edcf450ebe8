import {Toast} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {getNewVersion} from '@/services/common-data/slots'
import {t} from '@/services/intl'

/** `isAskedFor` makes the app offer the new version even if the user has declined it before. */
export async function checkVersion() {
  const version = await getNewVersion()
  if (!Object.keys(version).length) Toast.info(t('user.appSetting.newestVersion'))
  await refresh('appUpdate', {...version, isAskedFor: true})
}
