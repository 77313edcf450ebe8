import {useEffect} from 'react'
import type {ComponentType} from 'react'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import {later} from '@/platform/later'
import {release} from '@/platform/release'
import {t} from '@/services/intl'
import {useIsScreenShown} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'

interface Sheet {
  /** Sheets that have no `visible` are open as long as their owner draws them. */
  visible?: boolean
  onClose?: (() => void) | undefined
}

/**
 * `later` for sheets and dialogs. If the file can't be loaded, the page keeps what was typed, the sheet counts as
 * closed, and the next press tries again. So the caller mounts the sheet anew for each press, as with `useSheet`.
 */
export const laterSheet = <Props extends Sheet>(load: () => Promise<{default: ComponentType<Props>}>) =>
  later(load, {
    loading: ({visible, onClose}) => <OnItsWay {...{visible, onClose}} />,
    failed: ({visible, onClose}) => <NotLoaded {...{visible, onClose}} />,
  })

/** Whoever opens another page meanwhile doesn't find the sheet open when they return. */
function OnItsWay({visible = true, onClose}: Sheet) {
  const isShown = useIsScreenShown()
  useEffect(() => {
    if (!isShown) onClose?.()
  }, [isShown])
  return <Loading toast visible={visible} />
}

function NotLoaded({visible = true, onClose}: Sheet) {
  const isShown = useIsScreenShown()
  useEffect(() => {
    onClose?.()
    if (isShown && visible) tellNotLoaded()
  }, [])
  return null
}

/** The files of an old release may be gone. The new one empties the page's fields, so people decide when it loads. */
export function tellNotLoaded() {
  const text = t('common.loadFailed.text')
  if (!release.isOutdated()) return Toast.fail(text)
  return showConfirmDialog(text, t('common.loadFailed.outdated'), release.update, {
    cancelText: t('common.appUpdate.later'),
    okText: t('common.appUpdate.now'),
  })
}
