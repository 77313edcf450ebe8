import {useEffect, useState} from 'react'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {clearCache, getCacheSize} from '@/platform/cache'
import {t} from '@/services/intl'

/** Pictures and other files that the app can fetch again. */
export function useCache() {
  const [bytes, setBytes] = useState(0)
  useEffect(() => void getCacheSize().then(setBytes, console.error), [])

  const [clear] = useSendOnce(async () => {
    await clearCache()
    setBytes(0)
    Toast.info(t('user.appSetting.clearLocalStorageSuccessfully'))
  })
  return {bytes, clear}
}
