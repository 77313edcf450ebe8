/*
 * Builds the form fields for a carrier and for one of its accounts, both with the same picker but
 * each with its own loader. The chosen carrier's `listId` goes into the query of the account
 * field, so the accounts follow the carrier. If a parcel is given instead, the accounts are those
 * of the courier found for it. Before sending, the two choices are reduced to their ids.
 */
import {useState} from 'react'
import type {RefObject} from 'react'
import {getCarrierAccountList, getCarrierList, getCourierByAllotOrderId} from '@/api/order-management/delivery'
import {withOptionsOfNow} from '@/api/request'
import {required} from '@/components/common/form-section/rules'
import type {ElementField, FormHandle} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {CarrierPicker} from './carrier-picker'
import type {CarrierPickerProps, CarrierQuery, Choice} from './carrier-picker'

export interface ChosenCarrier {
  carrier: Choice
  account: Choice
}

/**
 * A row {id: 5, entity: {id: 8084}} becomes {id: 8084, listId: 5}. Rows without an entity are
 * dropped, and without a role nothing is requested.
 */
async function getCarriers({roleCategory}: CarrierQuery) {
  const answer = roleCategory ? await getCarrierList({roleCategory}) : null
  return (answer?.data ?? []).flatMap(({id, entity}) =>
    entity ? {id: entity.id, name: entity.entityName ?? '', listId: id} : [],
  )
}

async function getAccounts({roleCategory, listId, allotOrderId}: CarrierQuery) {
  // This stands before the first await on purpose. Further down, "now" would mean the moment when
  // the courier's answer has arrived.
  const ask = withOptionsOfNow(getCarrierAccountList)
  // The parcel wins over `listId`. If no courier is found for it, the list stays empty without a
  // second request.
  const carrierId = allotOrderId ? (await getCourierByAllotOrderId({allotOrderId}))?.id : listId
  const answer = carrierId && roleCategory ? await ask({carrierId, roleCategory}) : null
  return (answer?.data ?? []).map(({id, accountName}) => ({id, name: accountName ?? ''}))
}

export const carrierField = (
  query: CarrierQuery,
  onChange?: (carrier: Choice) => void,
): ElementField<'carrier', Choice> => ({
  name: 'carrier',
  label: t('orderManagement.delivery.carrier'),
  rules: [{...required('orderManagement.delivery.noCarrier'), type: 'object'}],
  element: CarrierPicker,
  ownsRow: true,
  fieldProps: {
    load: getCarriers,
    query,
    title: t('orderManagement.delivery.chooseCarrier'),
    emptyText: t('orderManagement.delivery.nobody'),
    onChange,
  } satisfies Partial<CarrierPickerProps>,
})

/**
 * Asks in the same order as the loader does: parcel first, then carrier. With neither, the empty
 * sheet tells staff to choose a carrier.
 */
function whyNoAccount({allotOrderId, listId}: CarrierQuery): MessageId {
  if (allotOrderId) return 'orderManagement.delivery.noneByRule'
  return listId ? 'orderManagement.delivery.noneForCarrier' : 'orderManagement.delivery.noCarrier'
}

export const accountField = (query: CarrierQuery): ElementField<'account', Choice> => ({
  name: 'account',
  label: t('orderManagement.delivery.account'),
  rules: [{...required('orderManagement.delivery.noAccount'), type: 'object'}],
  element: CarrierPicker,
  ownsRow: true,
  fieldProps: {
    load: getAccounts,
    query,
    title: t('orderManagement.delivery.chooseAccount'),
    emptyText: t(whyNoAccount(query)),
  } satisfies Partial<CarrierPickerProps>,
})

export function useCarrierFields(
  form: RefObject<Pick<FormHandle<ChosenCarrier>, 'setFieldsValue'> | null>,
  roleCategory: string | undefined,
) {
  // Kept as state, because the account field needs a new query, and so a new render, when the
  // carrier changes.
  const [listId, setListId] = useState<number>()
  // The picker doesn't report the same carrier chosen again, so the account survives that.
  const follow = (carrier: Choice) => {
    setListId(carrier.listId)
    form.current!.setFieldsValue({account: undefined}) // The chosen account belongs to the previous carrier.
  }
  return [carrierField({roleCategory}, follow), accountField({roleCategory, listId})]
}

/**
 * The carrier goes out as `id`. Its `listId` only serves to find accounts.
 */
export const toIds = ({carrier, account}: ChosenCarrier) => ({carrierId: carrier.id, carrierAccountId: account.id})
