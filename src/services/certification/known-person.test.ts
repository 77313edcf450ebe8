/*
 * Runs the lookup of a typed name and number against a mocked list of the user's records and a
 * mocked query by number. Each row sets both answers, then states which record must come back and
 * whether another account holds the person.
 */
import {getApiBasicUserCertificationList, getApiBasicUserCertificationQuery} from '@/api/basic/certification'
import {findKnownPerson} from './known-person'

jest.mock('@/api/basic/certification')

const typed = {name: '王明', certificateNumber: '310101198803051236'}
const own = {...typed, id: 1, realVerified: '1'}
const masked = {...own, certificateNumber: '310101****1236'}
/**
 * Without `realVerified` this still counts as verified, because `isVerifiedAs` rejects nothing but
 * '0'.
 */
const elsewhere = {...typed, id: 70001}

test.each([
  {saved: 'in the list, after somebody without a name', list: [{...own, id: 2, name: null}, own], ownId: 1},
  {saved: 'in a list that masks the numbers', list: [masked], found: {...typed, id: '1'}, ownId: 1},
  {saved: 'in such a list and by another account', list: [masked], found: elsewhere, ownId: 1, isElsewhere: true},
  {
    saved: 'by another account, and in such a list after a refused record',
    list: [{...masked, id: 2, realVerified: '0'}, masked],
    found: elsewhere,
    ownId: 1,
    isElsewhere: true,
  },
  {saved: 'only by another account', list: null, found: elsewhere, isElsewhere: true},
  {saved: 'by nobody, although a masked number looks alike', list: [masked], found: null, isElsewhere: false},
  {saved: 'by nobody', list: [{...masked, name: '王铭'}], found: null, isElsewhere: false},
])('only the user’s own record is answered for a person who is saved $saved', async (row) => {
  jest.mocked(getApiBasicUserCertificationList).mockResolvedValue(row.list as never)
  jest.mocked(getApiBasicUserCertificationQuery).mockResolvedValue(row.found as never)
  const {own: known, isVerifiedElsewhere} = await findKnownPerson(typed)
  // A row without `ownId` expects undefined. With it, even a masked record must come back with the
  // full number, so it equals `own`.
  expect(known).toEqual(row.ownId && own)
  // Undefined in the first two rows, where the lookup returns early without this field.
  expect(isVerifiedElsewhere).toBe(row.isElsewhere)
})
