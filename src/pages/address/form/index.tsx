import {useMemo} from 'react'
import type {ReceiveAddress} from '@/api/basic/address'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {ADDRESS_TYPE_OPTIONS} from '@/constants/address'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {findAddress} from '@/services/address'
import type {AddressAsker} from '@/services/checkout'
import {t} from '@/services/intl'
import {AddressForm} from './address-form'
import {readPlace} from './place'
import type {Place} from './place'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CreateAddress: {
      /** The address to change. Without it the form makes a new one. */
      addressId?: number
      /** Whether a new address is for a store's riders or for parcels of the online mall. */
      addressType?: (typeof ADDRESS_TYPE_OPTIONS)[keyof typeof ADDRESS_TYPE_OPTIONS]
      /** The page that uses a new address at once, if it keeps its choice in the common data. */
      from?: AddressAsker
      /** Gets a new address for any other page, even if the buyer has left the form before it is saved. */
      onMade?: (address: ReceiveAddress) => void
      poi?: Partial<Place>
    }
  }
}

export default function AddressPage() {
  const params = useRouteParams<'CreateAddress'>({addressId: 'number', poi: 'object', onMade: 'object'})
  const {addressId: id, addressType, from, onMade} = params
  // A new `params` object means that the user has returned from the map. The place is then filled in again, even if it
  // is the same as before.
  const place = useMemo(() => readPlace(params.poi), [params])
  const answer = useAnswer(id ? findAddress : null, id ?? 0, {once: true})

  const form = (address?: ReceiveAddress) => {
    const type = place ? ADDRESS_TYPE_OPTIONS.O2O : (address?.type ?? addressType)
    return <AddressForm {...{id, address, place, from, onMade}} needsStreet={type === ADDRESS_TYPE_OPTIONS.BBC} />
  }
  return (
    <PageContainer title={t(id ? 'trade.address.editAddress' : 'trade.address.newAddress')}>
      {id ? (
        <Answered answer={answer} empty={form()}>
          {form}
        </Answered>
      ) : (
        form()
      )}
    </PageContainer>
  )
}
