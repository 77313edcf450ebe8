/*
 * Shows one address of the list with its actions below it. Whether `onChoose` is given decides
 * between two modes: a press on the card chooses the address, or the foot offers editing and
 * deletion. Making it the default is passed on in both.
 */
import type {ReceiveAddress} from '@/api/basic/address'
import {AddressInfoCard} from '@/components/address/address-info-card'
import {CardFoot} from '@/components/common/card-foot'
import {readAddress} from '@/services/address'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Props {
  address: ReceiveAddress
  isCurrent: boolean
  /** Without it, the card can be edited instead of chosen. */
  onChoose: (() => void) | undefined
  onMakeDefault: () => void
  onRemove: () => void
}

export function AddressCard({address, isCurrent, onChoose, onMakeDefault, onRemove}: Props) {
  const {name, phone, text} = readAddress(address)
  return (
    <AddressInfoCard receiver={name} mobile={phone} detail={text} selected={isCurrent} onSelect={onChoose}>
      <CardFoot
        about={[name, text].filter(Boolean).join('\n')}
        text={t('trade.address.setDefault')}
        isDefault={address.isDefault}
        onMakeDefault={onMakeDefault}
        {...(!onChoose && {
          // The form gets only the id and loads the address itself, so it doesn't start from this
          // list's copy.
          onEdit: () => NavigationService.navigate('CreateAddress', {addressId: address.id}),
          onRemove,
          questionTitle: t('common.modal.tipTitle'),
        })}
      />
    </AddressInfoCard>
  )
}
