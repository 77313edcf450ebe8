/*
 * Shows the places around a spot, the nearest one marked, or a notice if there is no spot to
 * search around.
 */
import {NoData} from '@/components/common/no-data'
import {Section} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import type {Poi} from '@/platform/geocoding'
import {t} from '@/services/intl'
import {mapSearch} from '@/services/map'
import {Places} from './places'

interface Spot {
  latitude?: number
  longitude?: number
}

/**
 * Compares with `undefined`, so a coordinate of 0 is known.
 */
const isKnown = ({latitude, longitude}: Spot) => latitude !== undefined && longitude !== undefined

/**
 * The zeros only satisfy the argument's type: with an unknown spot there is no function to call
 * with them.
 */
export const useNearby = (spot: Spot) =>
  useAnswer(
    isKnown(spot) ? mapSearch.getNearBy : null,
    {latitude: spot.latitude ?? 0, longitude: spot.longitude ?? 0},
    {once: true},
  )

interface Props {
  spot: Spot
  isLocating?: boolean
  onChoose: (poi: Poi) => void
}

/**
 * While the phone is being located, `Places` shows its skeleton instead of the notice.
 */
export function Nearby({spot, isLocating, onChoose}: Props) {
  const places = useNearby(spot)
  return (
    <Section flush title={t('address.poiPicker.nearByAddress')}>
      {isKnown(spot) || isLocating ? (
        <Places isNearby answer={places} onChoose={onChoose} />
      ) : (
        <NoData kind="addresses" size="small" text={t('address.poiPicker.notLocated')} />
      )}
    </Section>
  )
}
