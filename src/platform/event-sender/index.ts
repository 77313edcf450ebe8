/*
 * Hands analytics events to the native module, and silently drops them where the module or its
 * method is missing.
 */
import {getNativeModule} from '../native-module'

export interface AnalyticsEvent {
  /** Begins with "Um_Event_". */
  eventId: string
  /** Keys begin with "Um_Key_". */
  args: Record<string, string | number>
}

const native = getNativeModule<{onEvent(eventId: string, args: Record<string, string | number>): void}>(
  'AnalyticsModule',
)

export const sendEvent = ({eventId, args}: AnalyticsEvent) => native?.onEvent?.(eventId, args)
