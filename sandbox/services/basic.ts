import type {AddressChange} from '@/api/basic/address'
import {picture} from '../pictures'
import {byId, newId} from '../service'
import type {Call, Service} from '../service'

export const basic: Service = {
  /** Creates an address, or changes the one whose id is given. Only one is the default. */
  'POST /api/basic/address/save': ({user, body}: Call<AddressChange>) => {
    const address = body.id ? byId(user.addresses, body.id) : {id: newId()}
    if (!body.id) user.addresses.push(address)
    if (body.isDefault) for (const other of user.addresses) other.isDefault = false
    Object.assign(address, body, {id: address.id})
    return true
  },
  /** The picture that the next start shows first. Its link leads into the app. */
  'GET /api/basic/mobile-app/startup': ({origin}) => ({
    image: picture.poster('换季安心购 常备好物低至六折'),
    url: `${origin}/items/303/30101`,
  }),
  /** Nothing while the installed version is the newest. */
  'GET /api/basic/mobile-app/version': ({data}) => data.newVersion,
}
