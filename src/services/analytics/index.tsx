import {useEffect, useRef} from 'react'
import {View} from 'react-native'
import type {ViewProps} from 'react-native'
import {sendEvent} from '@/platform/event-sender'
import type {AnalyticsEvent} from '@/platform/event-sender'
import {tracker} from '@/platform/tracker'
import {getCommonData, untilStarted} from '@/services/common-data'
import {getEnvAsync} from '@/services/environment'
import {analyticsSession} from './session'

export {analyticsSession}

/** Reports what a person saw or did. Nobody waits for it. */
export async function trackEvent({eventId, args}: AnalyticsEvent) {
  const {enableTrack} = await getEnvAsync()
  if (enableTrack) {
    const stamp = {
      Um_Key_SceneID: analyticsSession.sceneId,
      Um_Key_EventTimestamp: String(Date.now()),
      Um_Key_SessionID: analyticsSession.sessionId,
    }
    // What was seen at once has been seen by somebody who was not known yet.
    await untilStarted()
    const lacksUser = args.Um_Key_UserID === ''
    const user = lacksUser && {Um_Key_UserID: String(getCommonData().user.id ?? '')}
    sendEvent({eventId, args: {...stamp, ...args, ...user}})
  }
  analyticsSession.updateSessionId()
}

interface ExposeViewProps extends ViewProps {
  isExpose?: boolean
  /** The event's name, and what it says. */
  exposeParams?: {Um_Event_Id?: string} & Record<string, string>
}

/** Reports that a person has seen it, each time that it comes into sight. */
export function ExposeView({isExpose = false, exposeParams, ...props}: ExposeViewProps) {
  const view = useRef<View>(null)
  const {Um_Event_Id: eventId, ...args} = exposeParams ?? {}
  const isNameless = isExpose && !eventId
  // As a text, since callers build the record anew whenever they draw.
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
