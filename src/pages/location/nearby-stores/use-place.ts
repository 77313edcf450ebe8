import {useCallback, useEffect, useState} from 'react'
import {useCommonPosition, useIsLocating} from '@/hooks/use-common-position'
import type {PositionInfo} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {placeNameOf} from '../shared/position-bar'
import {forgetSwitchedPlace, readSwitchedPlace} from '../shared/switched-place'

export interface NamedPlace extends PositionInfo {
  name?: string
}

/**
 * The place around which stores are searched: one that was chosen for this page, or else the app's. Undefined until it
 * is known.
 */
export function usePlace(): NamedPlace | undefined {
  const {location} = useCommonPosition()
  const isLocating = useIsLocating()
  const [switched, setSwitched] = useState<{place: Awaited<ReturnType<typeof readSwitchedPlace>>}>()

  useScreenFocusEffect(useCallback(() => void readSwitchedPlace().then((place) => setSwitched({place})), []))
  useEffect(() => forgetSwitchedPlace, [])

  if (!switched || (isLocating && location.isDefault && !switched.place)) return undefined
  if (!switched.place) return {...location, name: placeNameOf(location)}
  const {latitude, longitude, name, adcode} = switched.place
  // If the phone was located again, its place has no name yet. The app then uses the same place, and looks up its name.
  return {latitude, longitude, name: name || placeNameOf(location), addressComponent: {adcode}}
}
