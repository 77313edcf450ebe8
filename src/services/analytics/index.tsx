import {useEffect, useRef} from 'react'
import {View} from 'react-native'
import type {ViewInstance, ViewProps} from 'react-native'
import {sendEvent} from '@/platform/event-sender'
import type {AnalyticsEvent} from '@/platform/event-sender'
import {tracker} from '@/platform/tracker'
import {getCommonData, untilStarted} from '@/services/common-data'
import {getEnvAsync} from '@/services/environment'
import {analyticsSession} from './session'

export {analyticsSession}

export async function trackEvent({eventId, args}: AnalyticsEvent) {
  const {enableTrack} = await getEnvAsync()
  if (enableTrack) {
    const stamp = {
      Um_Key_SceneID: analyticsSession.sceneId,
      Um_Key_EventTimestamp: String(Date.now()),
      Um_Key_SessionID: analyticsSession.sessionId,
    }
    // An event at the app's start may come before it is known who is signed in.
    await untilStarted()
    const lacksUser = args.Um_Key_UserID === ''
    const user = lacksUser && {Um_Key_UserID: String(getCommonData().user.id ?? '')}
    sendEvent({eventId, args: {...stamp, ...args, ...user}})
  }
  analyticsSession.updateSessionId()
}

interface ExposeViewProps extends ViewProps {
  isExpose?: boolean
  exposeParams?: {Um_Event_Id?: string} & Record<string, string>
}

/** Reports an event each time that its content comes into sight. */
export function ExposeView({isExpose = false, exposeParams, ...props}: ExposeViewProps) {
  const view = useRef<ViewInstance>(null)
  const {Um_Event_Id: eventId, ...args} = exposeParams ?? {}
  const isNameless = isExpose && !eventId
  // Callers build a new record on every draw, so the effects depend on a text.
  const event = isExpose && eventId && props.nativeID ? JSON.stringify({eventId, args}) : null
  useEffect(() => {
    if (event && view.current) return tracker.watch(view.current, () => void trackEvent(JSON.parse(event)))
    return undefined
  }, [event])
  useEffect(() => {
    if (isNameless) console.error('缺少事件名称')
  }, [isNameless])
  return isNameless ? null : <View {...props} ref={view} />
}
