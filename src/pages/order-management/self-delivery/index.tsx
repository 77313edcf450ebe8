/*
 * Takes down who delivers an order and sends it through the shared hand-over page. The route
 * decides which of two requests is made, and the form's values are sent together with the order's
 * id.
 */
import {useRef} from 'react'
import {selfDelivery, toSelfDelivery} from '@/api/order-management/delivery'
import type {Deliverer} from '@/api/order-management/delivery'
import type {Id} from '@/api/types'
import {useRouteParams} from '@/hooks/use-route-params'
import type {FormHandle} from '@/kit/form-builder'
import {HandOverPage} from '@/pages/order-management/shared/fields/hand-over-page'
import {nameField, staffMobileField} from '@/pages/order-management/shared/fields/person'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {t} from '@/services/intl'

/**
 * Adds this page's parameters to the app's shared route types, so that useRouteParams knows them
 * by the route's name.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    OmsSelfDistribution: DeskPlace & {
      id: Id<'order'>
      toSelf?: boolean
    }
  }
}

export default function SelfDelivery() {
  // `place` is whatever remains after `id` and `toSelf`, and a missing id becomes 0.
  const {
    id = 0,
    toSelf,
    ...place
  } = useRouteParams<'OmsSelfDistribution'>({id: 'number', toSelf: 'flag', storeId: 'number'})
  const form = useRef<FormHandle<Deliverer>>(null)
  // The same flag chooses `operation` below, and the two must go together, so that the operation
  // named is the one sent.
  const send = toSelf ? toSelfDelivery : selfDelivery
  return (
    <HandOverPage
      title={t('orderManagement.action.selfDelivery')}
      orderId={id}
      place={place}
      operation={toSelf ? 'TO_SELF_EMP' : 'SELF_EMP'}
      form={form}
      fields={[
        [nameField('expressDriverName', 'orderManagement.delivery.deliverer'), staffMobileField('expressDriverPhone')],
      ]}
      send={(deliverer) => send({fulfilmentOrderId: id, ...deliverer})}
    />
  )
}
