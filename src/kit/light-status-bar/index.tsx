import {useEffect} from 'react'
import {useIsScreenShown} from '@/kit/portal/use-is-screen-shown'
import {lightenStatusBar} from '@/platform/status-bar'

/**
 * White text in the status bar, for a page or a layer with a dark top. Both stay mounted while another page covers
 * them, so this checks whether they are shown.
 */
export function LightStatusBar() {
  const isShown = useIsScreenShown()
  useEffect(() => (isShown ? lightenStatusBar() : undefined), [isShown])
  return null
}
