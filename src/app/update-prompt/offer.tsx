import {UpdateDialog} from './dialog'
import {isOffered} from './rule'
import type {NewVersion} from './rule'
import {openLayer} from '@/kit/overlay'
import {getAppVersionName} from '@/platform/app-info'

const DURATION = 500

let isShown = false

export function offer(version: NewVersion, declined: string | null, onDecline: () => Promise<void>) {
  if (isShown || !isOffered(version, getAppVersionName(), declined)) return
  isShown = true
  const decline = () => {
    onDecline().catch(console.error)
    isShown = false
    close()
  }
  const close = openLayer(
    (visible) => <UpdateDialog {...{visible, version}} onDecline={version.isForced ? undefined : decline} />,
    DURATION,
  )
}
