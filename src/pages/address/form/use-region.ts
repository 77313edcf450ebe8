import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react'
import {getApiBasicDistrictFindWithParent} from '@/api/basic/address'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonData} from '@/services/common-data'
import {regionOf} from '@/utils/address'
import type {DistrictEntry, RegionAddress} from '@/utils/address'
import type {Place} from './place'

interface Options {
  place: Place | undefined
  isNew: boolean
  fillIn: (region?: RegionAddress) => void
}

const toRegion = (districts?: DistrictEntry[] | null) => (districts?.length ? regionOf(districts) : undefined)

export const findRegion = async (adcode: string) => toRegion(await getApiBasicDistrictFindWithParent({id: adcode}))

/**
 * Fills in the region of the place that was chosen on the map. Until then, a new address starts with the phone's
 * region, if that is known. Both answers can come late and must not replace the buyer's own choice: call the returned
 * function when the buyer begins to choose.
 */
export function useRegion({place, isNew, fillIn}: Options) {
  const {adcode} = useCommonData().autoPosition.addressComponent ?? {}
  // The buyer may have typed a street in this district before the phone is found somewhere else.
  const [first, setFirst] = useState(adcode)
  if (!first && adcode) setFirst(adcode)
  const code = place ? place.adcode : isNew ? first : undefined
  const {data, isError} = useAnswer(
    code ? getApiBasicDistrictFindWithParent : null,
    {id: code ?? ''},
    {once: true, exact: true},
  )
  const isAsking = !!code && data === undefined && !isError

  const region = useMemo(() => (isAsking ? undefined : toRegion(data)), [isAsking, data])

  const choice = useRef<{place: Place | undefined}>(undefined)
  const follow = useEffectEvent(() => {
    const isChosen = choice.current && choice.current.place === place
    if ((place || isNew) && !isChosen) fillIn(region)
  })
  useEffect(() => follow(), [place, region])

  return () => {
    choice.current = {place}
  }
}
