import {useEffect, useState} from 'react'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {clearCache, getCacheSize} from '@/platform/cache'
import {t} from '@/services/intl'

/** The size of the pictures and other files that the app can load again, and a function that deletes them. */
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
