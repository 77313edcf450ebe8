import {useMemo, useState} from 'react'
import {useCommonPosition} from '@/hooks/use-common-position'
import type {Spot} from '@/platform/map-view/types'
import {toSpot} from '@/utils/spot'

/** Reads "121.5,31.2". Pages that don't know a position send ",". */
function readSpot(text = '') {
  const [longitude, latitude] = text.split(',')
  return toSpot(latitude, longitude)
}

interface Params {
  center?: string
  auto?: string
}

/**
 * The centre of the map. It is where the shopper has moved the map, or else the given centre, or else the phone's or
 * the app's place. Undefined while the phone is still being located.
 */
export function useMapCenter({center, auto}: Params) {
  const {location, autoPosition, loading} = useCommonPosition()
  const [moved, setMoved] = useState<Spot>()
  const given = useMemo(() => readSpot(center), [center])

  const {latitude, longitude} = auto === '1' && autoPosition.latitude ? autoPosition : location
  const [found, setFound] = useState<Spot>()
  // The current map stays while the phone is located again.
  const isSettled = !loading || !!autoPosition.latitude
  if (isSettled && latitude && longitude && (found?.latitude !== latitude || found.longitude !== longitude)) {
    setFound({latitude, longitude})
  }
  return [moved ?? given ?? found, setMoved] as const
}
