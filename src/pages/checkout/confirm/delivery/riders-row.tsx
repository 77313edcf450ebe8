/*
 * Shows which riders bring a store's goods, and opens a sheet to choose others. The row keeps no
 * choice of its own: it goes to `changeRiders` with the shop's id, and the row shows whatever type
 * the order names.
 */
import type {RenderedOrder} from '@/api/trade/checkout'
import {InfoRow} from '@/components/common/info-row'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {useSheet} from '@/hooks/use-sheet'
import type {MessageId} from '@/locales/zh-cn'
import {later} from '@/platform/later'
import {t} from '@/services/intl'
import {useCheckout} from '../context'

const RidersSheet = later(() => import('./riders-sheet'))

const {rapid, city, pickup, cold} = ORDER_DELIVERY_METHOD

const names: Partial<Record<string, MessageId>> = {
  [rapid]: 'trade.preorder.riders.rapid',
  [city]: 'trade.preorder.riders.city',
  [pickup]: 'trade.preorder.riders.pickup',
  [cold]: 'trade.preorder.riders.cold',
}

/**
 * A type without a title here is shown as it came.
 */
const nameOf = (type: string) => (names[type] ? t(names[type]) : type)

/** How a store's riders bring its goods. */
export function RidersRow({order}: {order: RenderedOrder}) {
  const {changeRiders} = useCheckout()
  // `key` is taken out because React wants it passed by itself and not in a spread. At 0 there is
  // no sheet yet.
  const {key, open, ...sheet} = useSheet()
  const {rapidDistributeTypeList, rapidDistributeType: type, shop} = order
  if (!rapidDistributeTypeList?.length) return null
  // What the app doesn't know yet comes by courier too.
  const offered = new Set(rapidDistributeTypeList.map((one) => (names[one] ? one : city)))
  // The set holds each option once: rapid, city and an unknown type give only rapid and city.
  return (
    <>
      <InfoRow
        label={t('trade.preorder.table.freightLabel')}
        value={type && nameOf(type)}
        placeholder={t('trade.preorder.table.deliveryTimePlaceholder')}
        onPress={open}
      />
      {key > 0 && (
        <RidersSheet
          key={key}
          {...sheet}
          options={Array.from(offered, (value) => ({value, label: nameOf(value)}))}
          chosen={type}
          onChoose={(value) => changeRiders(shop?.id ?? 0, value)}
        />
      )}
    </>
  )
}
