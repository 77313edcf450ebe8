/*
 * Shows the address that the buyer has chosen, or a request to choose one, and opens the sheet
 * with their addresses. The address is read from the slot, so a new choice appears here before the
 * backend has calculated the order for it. Choosing calls `changeAddress`, which leads to that
 * calculation.
 */
import type {ReceiveAddress} from '@/api/basic/address'
import {AddressSheet} from '@/components/address/address-sheet'
import {Place} from '@/components/common/place'
import {Section} from '@/components/common/section'
import {ADDRESS_TYPE_OPTIONS} from '@/constants/address'
import {useSheet} from '@/hooks/use-sheet'
import {readAddress} from '@/services/address'
import {t} from '@/services/intl'
import {useCheckout} from '../context'
import {useSlot} from '../slot'
import {Spot} from '../spot'
import {EnvelopeBorder} from './envelope-border'
import {styles} from './style'

export function AddressSection() {
  const {visible, params, changeAddress} = useCheckout()
  const {selectedAddress: address} = useSlot()
  const {key, open, ...sheet} = useSheet()
  if (!visible.addressInfoIsVisible) return null

  const facts = address ? factsOf(address) : {title: t('trade.preorder.table.addressRequiredTip')}
  // With `isBalance` there is no press handler, so the address can be read but not changed here.
  // The sheet isn't rendered while `key` is 0.
  return (
    <Section style={styles.address}>
      <Spot message="trade.preorder.error.addressRequired">
        <Place icon="address" {...facts} onPress={params.isBalance ? undefined : open} />
      </Spot>
      <EnvelopeBorder />
      {key > 0 && (
        <AddressSheet
          {...sheet}
          selectedId={address?.id}
          onChoose={changeAddress}
          from="PreOrder"
          addressType={params.isNearby ? ADDRESS_TYPE_OPTIONS.O2O : ADDRESS_TYPE_OPTIONS.BBC}
        />
      )}
    </Section>
  )
}

/**
 * Turns an address into the props that `Place` takes; the caller gives a title alone if there is
 * no address.
 */
function factsOf(address: ReceiveAddress) {
  const {name, phone, text} = readAddress(address)
  return {title: name, phone, detail: text}
}
