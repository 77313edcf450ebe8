/*
 * Draws the answer to a search for places, for both the nearby list and the typed search. Places
 * at hand come first, then a failure, then an empty result, and the skeleton covers what remains.
 */
import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import type {useAnswer} from '@/hooks/use-answer'
import {outOfReach} from '@/kit/out-of-reach'
import {HeldView} from '@/kit/sending'
import {Text} from '@/kit/text'
import type {Poi} from '@/platform/geocoding'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  answer: ReturnType<typeof useAnswer<{pois: Poi[]}>>
  /** Whether the places are sorted by distance. The first one is then marked as the nearest. */
  isNearby?: boolean
  onChoose: (poi: Poi) => void
}

export function Places({answer, isNearby, onChoose}: Props) {
  const {data, isError, error, isOutdated, refetch} = answer
  // Comes before the check for an error, so a failed refetch leaves the earlier places on screen.
  // Outdated places also stay, but `outOfReach` is told so, as a press would choose from the
  // answer to an earlier question.
  if (data?.pois.length) {
    return (
      <HeldView>
        <View {...outOfReach(isOutdated)}>
          {data.pois.map((poi, index) => (
            <Touchable
              key={[poi.id, poi.adcode, poi.uid].join('_')}
              style={[styles.place, index > 0 && styles.ruled]}
              onPress={() => onChoose(poi)}
            >
              <Text style={styles.name}>
                {isNearby && !index && <Text style={styles.nearest}>{t('address.poiPicker.nearestLocation')} </Text>}
                {poi.name}
              </Text>
              {!!poi.address && <Text style={styles.address}>{poi.address}</Text>}
            </Touchable>
          ))}
        </View>
      </HeldView>
    )
  }
  if (isError) return <LoadFailed size="small" error={error} onRetry={refetch} />
  // An empty answer that is outdated says nothing about the current search, so it gives the
  // skeleton and not the notice that nothing was found.
  return data && !isOutdated ? <NoData kind="search" size="small" /> : <PlacesSkeleton />
}

export const PlacesSkeleton = ({rows = 5}) => (
  <Skeleton fits>
    {Array.from({length: rows}, (_, index) => (
      <SkeletonBlock key={index} height={42} style={styles.waiting} />
    ))}
  </Skeleton>
)
