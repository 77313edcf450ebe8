/*
 * Hands an order to a carrier that the staff choose. There is one way to do it, so the request has
 * a constant callType and the form holds just the carrier fields, which get the form handle and
 * the role from the route.
 */
import {useRef} from 'react'
import {selfToExpressDelivery} from '@/api/order-management/delivery'
import type {Id} from '@/api/types'
import {useRouteParams} from '@/hooks/use-route-params'
import type {FormHandle} from '@/kit/form-builder'
import {toIds, useCarrierFields} from '@/pages/order-management/shared/fields/carrier'
import type {ChosenCarrier} from '@/pages/order-management/shared/fields/carrier'
import {HandOverPage} from '@/pages/order-management/shared/fields/hand-over-page'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OmsSelfToExpress: DeskPlace & {roleCategory?: string; fulfilmentOrderId: Id<'order'>}
  }
}

/** Riders take over an order from the store's own staff. */
export default function CrowdDelivery() {
  // Without an order id in the route the page works with 0, and the leftover parameters become the
  // place.
  const {
    roleCategory,
    fulfilmentOrderId = 0,
    ...place
  } = useRouteParams<'OmsSelfToExpress'>({fulfilmentOrderId: 'number', storeId: 'number'})
  const form = useRef<FormHandle<ChosenCarrier>>(null)
  const fields = useCarrierFields(form, roleCategory)
  return (
    <HandOverPage
      title={t('orderManagement.action.toCrowd')}
      orderId={fulfilmentOrderId}
      place={place}
      operation="TO_SELF_ZHONGBAO"
      form={form}
      fields={[fields]}
      send={(chosen) => selfToExpressDelivery({callType: 'CUSTOM', fulfilmentOrderId, ...toIds(chosen)})}
    />
  )
}
