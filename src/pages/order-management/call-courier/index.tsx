/*
 * Collects the sender and the way to call a courier for one parcel, and sends both in one request.
 * The parcel id from the route starts a lookup of the sender, whose answer fills the form. The
 * chosen way decides twice: which fields show, and which of them go into the request.
 */
import {useEffect, useRef, useState} from 'react'
import {callCourier, getDeliveryInfo} from '@/api/order-management/delivery'
import type {Id} from '@/api/types'
import {longText, placeholder, required, withoutBlanks} from '@/components/common/form-section/rules'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import type {FieldDeclaration, FormHandle} from '@/kit/form-builder'
import {callTypeField} from '@/pages/order-management/shared/fields/call-type'
import type {CallType} from '@/pages/order-management/shared/fields/call-type'
import {accountField, carrierField} from '@/pages/order-management/shared/fields/carrier'
import type {ChosenCarrier} from '@/pages/order-management/shared/fields/carrier'
import {HandOverPage} from '@/pages/order-management/shared/fields/hand-over-page'
import {nameField, staffMobileField} from '@/pages/order-management/shared/fields/person'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  // Merges this page's parameters into the shared RouteParams interface, so that useRouteParams
  // can be typed by the page's name.
  interface RouteParams {
    OrderCallExpress: DeskPlace & {roleCategory?: string; allotOrderId: Id<'parcel'>}
  }
}

interface Values extends ChosenCarrier {
  callType: CallType
  senderName: string
  senderMobile: string
  senderAddress: string
  expressOrderCode: string
}

const addressField = (): FieldDeclaration<Values> => ({
  name: 'senderAddress',
  label: t('orderManagement.delivery.address'),
  rules: [required('orderManagement.delivery.addressMissing')],
  fieldProps: {...longText, ...placeholder('orderManagement.delivery.addressMissing')},
})

const codeField = (): FieldDeclaration<Values> => ({
  name: 'expressOrderCode',
  label: t('orderManagement.delivery.code'),
  tidy: withoutBlanks,
  rules: [required('orderManagement.delivery.codeMissing')],
  fieldProps: {...placeholder('orderManagement.delivery.enter'), autoCapitalize: 'characters', autoCorrect: false},
})

export default function CallCourier() {
  // An id that the route lacks becomes 0, which counts as no parcel below. What is left after the
  // two named parameters is the place handed to the page.
  const {
    roleCategory,
    allotOrderId = 0,
    ...place
  } = useRouteParams<'OrderCallExpress'>({allotOrderId: 'number', storeId: 'number'})
  const form = useRef<FormHandle<Values>>(null)
  // Kept outside the form as well, because a change must render the page again with other fields.
  // It starts as BY_RULE, so the account field shows first.
  const [callType, setCallType] = useState<CallType>('BY_RULE')

  // For id 0 there is null instead of a request function, so no sender is looked up.
  const {data: sender} = useAnswer(allotOrderId ? getDeliveryInfo : null, {allotOrderId}, {once: true})
  useEffect(() => {
    if (!sender) return
    const {senderName, senderMobile, senderAddress} = sender
    // There is no form if the desk no longer has the order.
    form.current?.fillIn({senderName, senderMobile}, ['senderName', 'senderMobile'])
    form.current?.fillIn({senderAddress}) // The parcel starts at the store, whoever hands it over.
  }, [sender])

  const wayField = callTypeField({
    byRule: 'orderManagement.delivery.defaultCourier',
    byHand: 'orderManagement.delivery.byHand',
    onChange: setCallType,
  })
  // The form values hold callType too, so it arrives among the sender's details and is then
  // overwritten by the state. For CUSTOM the request has carrier.id and the express code;
  // otherwise it has account.id and neither of those.
  return (
    <HandOverPage
      title={t('orderManagement.action.callCourier')}
      orderId={allotOrderId}
      place={place}
      operation="CALL_COURIER"
      form={form}
      fields={[
        [nameField('senderName', 'orderManagement.delivery.sender'), staffMobileField('senderMobile'), addressField()],
        [wayField],
        callType === 'CUSTOM'
          ? [carrierField({roleCategory}), codeField()]
          : [accountField({roleCategory, allotOrderId})],
      ]}
      send={({carrier, account, expressOrderCode, ...sender}) =>
        callCourier({
          allotOrderId,
          ...sender,
          ...(callType === 'CUSTOM'
            ? {callType, carrierId: carrier.id, expressOrderCode}
            : {callType, carrierAccountId: account.id}),
        })
      }
    />
  )
}
