/*
 * Shows where an order goes, with the receiver's phone number masked except for its last four
 * digits.
 */
import type {OrderAddress} from '@/api/basic/address'
import {Place} from '@/components/common/place'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'
import {maskAllButLastFour} from '@/utils/mask'

interface Props {
  address: OrderAddress | null | undefined
  /** Marks an address that is about to be replaced. */
  isFormer?: boolean
  onPress?: () => void
}

export function DeliveryAddress({address, isFormer, onPress}: Props) {
  const {receiverName, receiverPhone, detailAddress, postcode} = address ?? {}
  // An address of spaces alone counts as missing, and then the whole section is left out, even if
  // a receiver is known. A postcode goes on a line of its own below the address.
  const place = detailAddress?.trim()
  if (!place) return null
  return (
    <Section>
      <Place
        icon="address"
        title={receiverName ?? ''}
        phone={maskAllButLastFour(receiverPhone)}
        detail={postcode ? `${place}\n${t('trade.order.ZipCode')}${postcode}` : place}
        note={isFormer ? t('order.detail.formerAddress') : undefined}
        isFormer={isFormer}
        onPress={onPress}
      />
    </Section>
  )
}
