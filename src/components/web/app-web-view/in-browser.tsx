import {useEffect, useEffectEvent, useState} from 'react'
import {LoadFailed} from '@/components/common/load-failed'
import {useStillShown} from '@/hooks/use-still-shown'
import {links} from '@/platform/links'
import {NavigationService} from '@/services/navigation'

/** Shows a site in the phone's browser, and closes the page that was opened for it. */
export function InBrowser({uri}: {uri: string}) {
  const [isFailed, setFailed] = useState(false)
  const isStillShown = useStillShown()

  async function open() {
    try {
      await links.open(uri)
    } catch {
      return setFailed(true)
    }
    if (await isStillShown()) NavigationService.goBack()
  }
  const begin = useEffectEvent(open)
  useEffect(() => void begin(), [])

  return isFailed && <LoadFailed onRetry={open} />
}
