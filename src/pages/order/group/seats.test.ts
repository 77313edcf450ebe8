/*
 * Checks the order and the kinds of the seats that `seatsOf` gives for a list of people, a
 * threshold and a state.
 */
import type {GroupPerson} from '@/api/trade/group-buying'
import {seatsOf} from './seats'

const sponsor: GroupPerson = {groupPersonIdentity: 'SPONSOR'}
const joiner: GroupPerson = {groupPersonIdentity: 'JOINER'}
const joiners = (count: number) => Array.from({length: count}, () => joiner)

// Five seats are the limit. Six people in a group of 8 are cut to five, and the last of these
// gives way to "free". Five people in a group of 5 keep their seats. Even without people there is
// one seat.
test.each([
  {why: 'two places are free', people: [sponsor], of: 3, seats: 'sponsor free'},
  {why: 'the sponsor comes first', people: [joiner, sponsor], of: 2, seats: 'sponsor member'},
  {why: 'not all fit in', people: [sponsor, ...joiners(5)], of: 8, seats: 'sponsor member member member free'},
  {
    why: 'all fit in',
    people: [sponsor, ...joiners(4)],
    of: 5,
    status: 'SUCCESS',
    seats: 'sponsor member member member member',
  },
  {why: 'it has failed', people: [sponsor], of: 2, status: 'EXPIRED', seats: 'sponsor others'},
  {why: 'nobody is known', people: null, of: null, seats: 'member'},
])('the group shows the seats "$seats" when $why', ({people, of, status = 'PROCESS', seats}) => {
  const group = {groupPersonList: people, groupThreshold: of, groupStatus: status}
  expect(
    seatsOf(group)
      .map(({kind}) => kind)
      .join(' '),
  ).toBe(seats)
})
