/*
 * Reports an order together with the element that was pressed last, whose fields go out as empty
 * texts if there is none.
 */
import {getCommonData} from '@/services/common-data'
import {analyticsSession, trackEvent} from '.'

export function trackOrder(eventId: 'Um_Event_OrderSubmit' | 'Um_Event_OrderPay', contractId?: number | string) {
  const {element} = analyticsSession
  // If the user's id is still empty, `trackEvent` looks it up again after the start.
  void trackEvent({
    eventId,
    args: {
      Um_Key_UserID: String(getCommonData().user.id ?? ''),
      Um_Key_ComponentType: element.Um_Key_ComponentType ?? '',
      Um_Key_ElementInfo: element.Um_Key_ElementInfo ?? '',
      Um_Key_OrderContractID: String(contractId ?? ''),
    },
  })
}
