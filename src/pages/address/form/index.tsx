import {useMemo} from 'react'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {ADDRESS_TYPE_OPTIONS} from '@/constants/address'
import {useAnswer} from '@/hooks/use-answer'
import {useMembersOnly} from '@/hooks/use-members-only'
import {useRouteParams} from '@/hooks/use-route-params'
import type {AddressAsker} from '@/services/checkout'
import {t} from '@/services/intl'
import {AddressForm} from './address-form'
import {readPlace} from './place'
import type {Place} from './place'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CreateAddress: {
      /** Of the address to change; without it a new one is made. */
      addressId?: number
      /** What a new address is for: a store's rider, or the online mall's parcels. */
      addressType?: (typeof ADDRESS_TYPE_OPTIONS)[keyof typeof ADDRESS_TYPE_OPTIONS]
      /** Who gets a new address at once. Without it, it only joins the buyer's others. */
      from?: AddressAsker
      /** The place that was chosen on the map. */
      poi?: Partial<Place>
    }
  }
}

/** Makes a delivery address, or changes one. */
export default function AddressPage() {
  useMembersOnly()
  const params = useRouteParams<'CreateAddress'>({addressId: 'number', poi: 'object'})
  const {addressId: id, addressType, from} = params
  // Each return from the map counts, also with the same place as before.
  const place = useMemo(() => readPlace(params.poi), [params])
  const answer = useAnswer(id ? getApiBasicAddressList : null, {id}, {once: true})

  const form = (address?: ReceiveAddress) => {
    const type = place ? ADDRESS_TYPE_OPTIONS.O2O : (address?.type ?? addressType)
    return <AddressForm {...{id, address, place, from}} needsStreet={type === ADDRESS_TYPE_OPTIONS.BBC} />
  }
  return (
    <PageContainer title={t(id ? 'trade.address.editAddress' : 'trade.address.newAddress')}>
      {id ? (
        <Answered answer={answer} empty={form()}>
          {([address]) => form(address)}
        </Answered>
      ) : (
        form()
      )}
    </PageContainer>
  )
}
