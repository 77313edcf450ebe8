import {createStore} from 'zustand/vanilla'
import {UpdateDialog} from './dialog'
import {isOffered} from './rule'
import type {NewVersion} from './rule'
import {openLayer} from '@/kit/overlay'
import {getAppVersionName} from '@/platform/app-info'

const DURATION = 500

const isShown = createStore(() => false)

export function offer(version: NewVersion, declined: string | null, onDecline: () => Promise<void>) {
  if (isShown.getState() || !isOffered(version, getAppVersionName(), declined)) return
  isShown.setState(true)
  const decline = () => {
    onDecline().catch(console.error)
    isShown.setState(false)
    close()
  }
  const close = openLayer(
    (visible) => <UpdateDialog {...{visible, version}} onDecline={version.isForced ? undefined : decline} />,
    DURATION,
  )
}
