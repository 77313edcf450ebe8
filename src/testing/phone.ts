// By default a test runs on an iPhone that can't be located. These functions change the phone until the end of the
// test. Call them before `openPage`.
import {delay} from 'es-toolkit/promise/delay'
import {PlatformError} from '@/platform/error'
import {places} from '@/platform/geocoding/places'
import {permissions} from '@/platform/permissions'
import {position} from '@/platform/position'
import {system} from '@/platform/system'
import {refresh} from '@/services/common-data'
import {change} from './time'

const changes: (() => void)[] = []
afterEach(() => changes.splice(0).forEach((undo) => undo()))

/**
 * Locates the phone in this city after `afterMs` milliseconds. Without a city, the person refuses. Returns the spy on
 * `position.locate`.
 */
export function phoneIn(city?: '上海市' | '北京市', afterMs = 0) {
  const place = places.find((one) => one.city === city)
  const locate = jest.spyOn(position, 'locate').mockImplementation(async () => {
    if (afterMs) await delay(afterMs)
    if (!place) throw new PlatformError('denied')
    return {...place, POIName: place.pois[0].name}
  })
  changes.push(() => locate.mockRestore())
  return locate
}

export const moveTo = (latitude: number, longitude: number) =>
  change(() => refresh('changedPosition', {latitude, longitude}))

/** An Android phone. There the app asks for consent before it locates, unless it has the permission already. */
export function androidPhone({hasPermission = false} = {}) {
  const isAndroid = jest.replaceProperty(system, 'isAndroid', true)
  const isGranted = jest.spyOn(permissions, 'isGranted').mockResolvedValue(hasPermission)
  changes.push(isAndroid.restore, () => isGranted.mockRestore())
}
