/*
 * Lists, saves and deletes the delivery addresses of `user`, which are the customer's while staff
 * order for one. One endpoint both creates and changes: with an id the sent fields are laid over
 * the stored address, without one over a new record. The stored objects are changed in place, and
 * only a deletion replaces the list.
 */
import type {AddressChange} from '@/api/basic/address'
import {isMobile} from '../accounts'
import {byId, fail, newId} from '../service'
import type {Call, Service} from '../service'
import {receiveAddress} from '../views/address'

/** Province, city and district. */
const LEVELS = 3

export const addresses: Service = {
  'GET /api/basic/address/list': ({user, query: {id, type}}: Call<void>) =>
    user.addresses
      .filter((address) => !id || address.id === Number(id))
      .filter((address) => !type || address.type?.toLowerCase() === type.toLowerCase())
      .map(receiveAddress),

  'POST /api/basic/address/save': ({user, body}: Call<AddressChange & {merchantId?: number}>) => {
    // The merchant is taken out here, because whatever stays in `changes` is stored with the
    // address.
    const {merchantId: _, id, ...changes} = body
    const old = id ? byId(user.addresses, id) : {id: newId(), isDefault: false}
    // The checks look at a merged copy, so a refused request leaves the stored address as it was.
    const saved = {...old, ...changes}
    const {isDefault, receiverName, receiverPhone, districtList, detail} = saved
    if (!receiverName || !detail || (districtList?.length ?? 0) < LEVELS) {
      fail('address.incomplete', '收货地址不完整，请补充后再保存')
    }
    if (!isMobile(receiverPhone)) fail('address.phone.wrong', '收货人的手机号不正确')
    // This also clears the address that is being saved, if it is stored already. The assignment
    // below sets its mark again, so the order matters.
    if (isDefault) for (const other of user.addresses) other.isDefault = false
    if (!id) user.addresses.push(old)
    Object.assign(old, saved)
    return true
  },

  'DELETE /api/basic/address/delete/:id': ({user, params}) => {
    // An unknown id is refused here and doesn't pass for a successful deletion.
    const gone = byId(user.addresses, params.id!)
    user.addresses = user.addresses.filter((address) => address !== gone)
    return true
  },
}
