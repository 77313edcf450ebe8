/*
 * Calls a rider for an order, either by rule or with a carrier picked by hand. One piece of state,
 * set by the field for the way, picks both the fields and the shape of the request, so the two
 * agree.
 */
import {useRef, useState} from 'react'
import {callDeliveryRider} from '@/api/order-management/delivery'
import type {Id} from '@/api/types'
import {useRouteParams} from '@/hooks/use-route-params'
import type {FormHandle} from '@/kit/form-builder'
import {callTypeField} from '@/pages/order-management/shared/fields/call-type'
import type {CallType} from '@/pages/order-management/shared/fields/call-type'
import {toIds, useCarrierFields} from '@/pages/order-management/shared/fields/carrier'
import type {ChosenCarrier} from '@/pages/order-management/shared/fields/carrier'
import {HandOverPage} from '@/pages/order-management/shared/fields/hand-over-page'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OmsCallRider: DeskPlace & {roleCategory?: string; fulfilmentOrderId: Id<'order'>}
  }
}

interface Values extends ChosenCarrier {
  callType: CallType
}

export default function CallRider() {
  const {
    roleCategory,
    fulfilmentOrderId = 0,
    ...place
  } = useRouteParams<'OmsCallRider'>({fulfilmentOrderId: 'number', storeId: 'number'})
  const form = useRef<FormHandle<Values>>(null)
  const [callType, setCallType] = useState<CallType>('BY_RULE')
  // Called on every render, also when its fields are not shown, because hooks must run in the same
  // order each time.
  const carrierFields = useCarrierFields(form, roleCategory)

  const wayField = callTypeField({
    byRule: 'orderManagement.delivery.callByRule',
    byHand: 'orderManagement.delivery.callByHand',
    onChange: setCallType,
  })
  // By rule, the request is just the order id and the way, even if a carrier was picked before the
  // staff switched back. For CUSTOM, toIds turns the chosen values into what is sent.
  return (
    <HandOverPage
      title={t('orderManagement.action.callRider')}
      orderId={fulfilmentOrderId}
      place={place}
      operation="CALL_DELIVERY_RIDER"
      form={form}
      fields={[[wayField], callType === 'CUSTOM' ? carrierFields : []]}
      send={(chosen) =>
        callDeliveryRider({fulfilmentOrderId, ...(callType === 'CUSTOM' ? {callType, ...toIds(chosen)} : {callType})})
      }
    />
  )
}
