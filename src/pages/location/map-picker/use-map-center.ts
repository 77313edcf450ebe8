import {useMemo, useState} from 'react'
import {useCommonPosition} from '@/hooks/use-common-position'
import type {Spot} from '@/platform/map-view/types'
import {toSpot} from '@/utils/spot'

/** "121.5,31.2" → a spot. Whoever doesn't know one sends a bare comma. */
function readSpot(text = '') {
  const [longitude, latitude] = text.split(',')
  return toSpot(latitude, longitude)
}

interface Params {
  /** "longitude,latitude" */
  center?: string
  /** "1": where the phone is. */
  auto?: string
}

/**
 * The middle of the map: where the shopper has moved it, else where it begins. Nothing while that is still to be found;
 * when locating has failed, it is the place that the app works with.
 */
export function useMapCenter({center, auto}: Params) {
  const {location, autoPosition, loading} = useCommonPosition()
  const [moved, setMoved] = useState<Spot>()
  const given = useMemo(() => readSpot(center), [center])

  const {latitude, longitude} = auto === '1' && autoPosition.latitude ? autoPosition : location
  const [found, setFound] = useState<Spot>()
  // The map that is there stays while the phone is looked for once more.
  const isSettled = !loading || !!autoPosition.latitude
  if (isSettled && latitude && longitude && (found?.latitude !== latitude || found.longitude !== longitude)) {
    setFound({latitude, longitude})
  }
  return [moved ?? given ?? found, setMoved] as const
}
