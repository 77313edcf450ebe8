/*
 * Lets a person play the phone's location service in the browser by choosing a place, a refusal or
 * a failure. `locate` checks the permission, takes the stored place or the answer to a question,
 * stores it, and returns that place with its address. Calls share `quietUntil`, which decides
 * whether to ask, and `question`, which lets calls made at the same time wait for one answer.
 */
import {askPerson} from '../ask-person'
import {PlatformError} from '../error'
import {areaNames, inOneLine} from '../geocoding/in-one-line'
import {places} from '../geocoding/places'
import {hasOtherApps} from '../other-apps'
import {say} from '../page-language/index.web'
import {permissions, revoke} from '../permissions/index.web'
import {storage} from '../storage'
import type {Position} from './types'

export type {LocatedPlace, Position} from './types'

const KEY = 'standIn.adCode'

// At its start the app locates by itself, often several times, and gets the last place without a question. Later the
// person has pressed a button to be located, and may choose another place.
const START_MS = 3000
/**
 * Infinity until a first success, so calls before it don't ask, however long the start takes.
 */
let quietUntil = Infinity

async function choose(current: string) {
  const reply = await askPerson({
    title: say('standIn.place'),
    choices: [
      ...places
        .map(({adCode, city, district}) => ({value: adCode, label: city + district}))
        .sort((a, b) => Number(b.value === current) - Number(a.value === current)),
      {value: 'denied', label: say('standIn.place.denied')},
      {value: 'failed', label: say('standIn.place.failed')},
    ],
  })
  // Closing the question without a choice keeps the current place.
  return reply?.choice ?? current
}

let question: Promise<string> | undefined
/**
 * Cleared even if the question fails, otherwise later calls would get the old answer again.
 */
const askOnce = (current: string) => (question ??= choose(current).finally(() => (question = undefined)))

export const position: Position = {
  canLocate: hasOtherApps(),
  async locate() {
    if (!hasOtherApps()) throw new PlatformError('unavailable')
    if (!(await permissions.request('location'))) throw new PlatformError('denied')
    const current = (await storage.get(KEY)) ?? places[0].adCode
    const choice = Date.now() < quietUntil ? current : await askOnce(current)
    if (choice === 'denied') {
      await revoke('location')
      throw new PlatformError('denied')
    }
    if (choice === 'failed') throw new PlatformError('failed')
    // Both failures have thrown by now, so neither is stored as a place.
    await storage.set(KEY, choice)
    // Only the first success counts: Infinity becomes now + 3000, and a later sum is larger, so
    // the quiet time doesn't grow.
    quietUntil = Math.min(quietUntil, Date.now() + START_MS)
    // A stored code that is no longer in the list falls back to the first place.
    const place = places.find(({adCode}) => adCode === choice) ?? places[0]
    const {province, city, district, street, number, pois} = place
    const formattedAddress = inOneLine(...areaNames(province, city, district), street, number)
    return {...place, POIName: pois[0].name, formattedAddress}
  },
}
