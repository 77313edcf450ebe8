import {useEffect, useEffectEvent, useMemo, useRef} from 'react'
import {getApiBasicDistrictFindWithParent} from '@/api/basic/address'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonData} from '@/services/common-data'
import {regionOf} from '@/utils/address'
import type {RegionAddress} from '@/utils/address'
import type {Place} from './place'

interface Options {
  /** From the map. */
  place: Place | undefined
  isNew: boolean
  /** Without a region, the buyer has to choose one. */
  fillIn: (region?: RegionAddress) => void
}

/**
 * Fills in the region of the place on the map; before there is one, a new address begins where the phone is, if that is
 * known. Either comes late, and must not replace what the buyer chooses meanwhile: call the function that this returns
 * when they begin to.
 */
export function useRegion({place, isNew, fillIn}: Options) {
  const {autoPosition} = useCommonData()
  const phone = isNew ? autoPosition.addressComponent?.adcode : undefined
  const code = place ? place.adcode : phone
  const {data, isError} = useAnswer(
    code ? getApiBasicDistrictFindWithParent : null,
    {id: code ?? ''},
    {once: true, exact: true},
  )
  const isAsking = !!code && data === undefined && !isError

  const region = useMemo(() => (!isAsking && data?.length ? regionOf(data) : undefined), [isAsking, data])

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
