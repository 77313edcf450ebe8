/*
 * Lets the buyer choose which kind of riders brings a store's goods. The options come from the
 * calculated order, the buyer's wish from the slot, and a new choice goes to changeRiders under
 * the shop's id, with 0 standing in for a missing one.
 */
import {uniq} from 'es-toolkit/array/uniq'
import type {CalculatedOrder} from '@/api/trade/checkout'
import {PickerRow} from '@/components/common/picker-row'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {MessageId} from '@/locales/zh-cn'
import type {CheckoutCommonData} from '@/services/checkout'
import {t} from '@/services/intl'
import {useCheckout} from '../context'
import {useSlot} from '../slot'

const {rapid, city, pickup, cold} = ORDER_DELIVERY_METHOD

const names: Partial<Record<string, MessageId>> = {
  [rapid]: 'trade.preorder.riders.rapid',
  [city]: 'trade.preorder.riders.city',
  [pickup]: 'trade.preorder.riders.pickup',
  [cold]: 'trade.preorder.riders.cold',
}

/** Types that the app doesn't know are shown as courier deliveries. */
const knownType = (type: string) => (names[type] ? type : city)

export function RidersRow({order}: {order: CalculatedOrder}) {
  const {choices, changeRiders} = useCheckout()
  const slot = useSlot()
  const {rapidDistributeTypeList, rapidDistributeType, shop} = order
  if (!rapidDistributeTypeList?.length) return null
  // Reads a shop's type from the slot and from the checkout's choices alike, so that the two can
  // be compared.
  const typeIn = ({deliveryTypeChangeInfo}: CheckoutCommonData) =>
    deliveryTypeChangeInfo?.shopIdAndTypeMap?.[shop?.id ?? 0]
  // A wish counts only while it differs from those choices. Once they agree, the type in the order
  // decides.
  const wanted = typeIn(slot)
  // The backend may have answered with other riders than those that were wanted.
  const type = (wanted !== typeIn(choices) && wanted) || rapidDistributeType
  // Several unknown types all turn into the city type, so duplicates are removed after the
  // mapping: a list of city and one unknown type gives a single option.
  const offered = uniq(rapidDistributeTypeList.map(knownType))
  return (
    <PickerRow
      label={t('trade.preorder.table.freightLabel')}
      title={t('trade.preorder.riders.title')}
      placeholder={t('trade.preorder.table.deliveryTimePlaceholder')}
      options={offered.map((value) => ({value, label: t(names[value]!)}))}
      chosen={type && knownType(type)}
      onChoose={(value) => changeRiders(shop?.id ?? 0, value)}
    />
  )
}
