/*
 * Draws nothing, but fetches the newest version if the common data lacks it, and passes one that
 * has a number to `offer`, which is loaded only then.
 */
import {useEffect} from 'react'
import {storage} from '@/platform/storage'
import {useCommonData} from '@/services/common-data'
import type {NewVersion} from './rule'

const DECLINED_VERSION = 'appUpdateCancelVersion'

async function consider({isAskedFor, ...version}: NewVersion & {isAskedFor?: boolean}) {
  // With `isAskedFor` the stored refusal isn't read, so a version that was declined before can be
  // offered again.
  const [declined, {offer}] = await Promise.all([isAskedFor ? null : storage.get(DECLINED_VERSION), import('./offer')])
  offer(version, declined, () => storage.set(DECLINED_VERSION, version.num))
}

export function UpdatePrompt() {
  const {appUpdate, refresh} = useCommonData()

  useEffect(() => {
    if (!appUpdate) void refresh('appUpdate')
    else if (appUpdate.num) consider({...appUpdate, num: appUpdate.num}).catch(console.error)
  }, [appUpdate, refresh])

  return null
}
