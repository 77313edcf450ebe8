import {createStore} from 'zustand/vanilla'
import {openLayer} from '@/kit/overlay'
import {getAppVersionName} from '@/platform/app-info'
import {UpdateDialog} from './dialog'
import {isOffered} from './rule'
import type {NewVersion} from './rule'

const DURATION = 500

// This is a store because a page's test may end with the dialog open, and only stores are reset between tests.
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
    {ofApp: true},
  )
}
