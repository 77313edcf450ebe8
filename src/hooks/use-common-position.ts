import {useCallback, useEffect, useState} from 'react'
import {DEFAULT_ADDRESS_COMPONENT, DEFAULT_DISTRICTS, DEFAULT_LOCATION} from '@/constants/address'
import {useIsSlow} from '@/kit/use-is-slow'
import {useCommonData} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {locate, locateInBackground, mayLocate, addPlaceNames} from '@/services/position'
import {useHasBeen} from './use-has-been'

const home: PositionInfo = {
  ...DEFAULT_LOCATION,
  addressComponent: DEFAULT_ADDRESS_COMPONENT,
  districts: DEFAULT_DISTRICTS,
  isDefault: true,
}

const isKnown = ({longitude}: PositionInfo) => longitude !== undefined

/**
 * The place that the app works with. The first screen that reads it has the phone located, if the person allows that.
 * `refresh` locates the phone again, and returns the place or nothing. `loading` means that a place or its name is
 * still to come.
 */
export function useCommonPosition() {
  const {autoPosition, changedPosition, showLocationPrompt} = useCommonData()
  const isPlaced = isKnown(changedPosition)
  const isLocated = isPlaced && isKnown(autoPosition)
  const [loading, setLoading] = useState(!isLocated)
  const addNames = useCallback(() => void addPlaceNames().finally(() => setLoading(false)), [])

  const find = useCallback(
    async (search: typeof locate) => {
      setLoading(true)
      const place = await search()
      addNames()
      return place
    },
    [addNames],
  )
  const refresh = useCallback(() => find(locate), [find])

  useEffect(() => {
    if (isLocated) return
    let isWaiting = true
    void mayLocate().then((may) => {
      if (!isWaiting || may === undefined) return
      if (may) void find(locateInBackground)
      else setLoading(false)
    })
    return () => {
      isWaiting = false
    }
  }, [isLocated, showLocationPrompt, find])

  // A place that is chosen a second time comes without its codes, so they are looked up again.
  const {longitude, latitude, districts} = changedPosition
  useEffect(() => {
    if (longitude !== undefined) addNames()
  }, [longitude, latitude, !districts, addNames])

  return {location: isPlaced ? changedPosition : home, loading, autoPosition, refresh}
}

// Some phones are located only after twenty seconds.
const PATIENCE_MS = 2000

/**
 * Whether a page should wait for the phone's place. After two seconds it goes on without it, and never waits again, even
 * if the person allows only then that the phone is located.
 */
export function useIsLocating() {
  const {loading} = useCommonPosition()
  const isSlow = useIsSlow(loading, PATIENCE_MS)
  return !useHasBeen(!loading || isSlow)
}
