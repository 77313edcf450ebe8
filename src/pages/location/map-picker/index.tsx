/*
 * Lets a shopper pick a place from a map, from the list around its pin or from a search. The
 * centre of the map drives the page: useMapCenter supplies it, `move` replaces it, and the places
 * around it are looked up after a pause. Both the list and the search end in the same callback of
 * useChoice, which either moves the app or hands the place to the address form.
 */
import {useRef} from 'react'
import {Animated, View} from 'react-native'
import type {ScrollViewInstance} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {useDebounced} from '@/hooks/use-debounced'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {useRouteParams} from '@/hooks/use-route-params'
import {useStillShown} from '@/hooks/use-still-shown'
import {Loading} from '@/kit/loading'
import {useFade} from '@/kit/use-fade'
import type {Spot} from '@/platform/map-view/types'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {resetCardOffers} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'
import {moveTo} from '@/services/position'
import {useNearby} from '../shared/nearby'
import {Places} from '../shared/places'
import {PoiAutocomplete} from '../shared/poi-autocomplete'
import {useChoice} from '../shared/use-choice'
import {PlaceMap} from './place-map'
import {styles} from './style'
import {useMapCenter} from './use-map-center'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PoiMapPicker: {
      /** The map's first centre: "longitude,latitude". */
      center?: string
      /** "1" starts at the phone's position if `center` is missing. */
      auto?: string
      /** Whether the whole app moves to the chosen place. Otherwise the address form gets the place. */
      changedPosition?: boolean
      /** The address that is open in the address form. */
      addressId?: number
      /** "home" if the page was opened from the tabs Home or Market. */
      from?: string
    }
  }
}

const MOVING_MS = 500

/**
 * The form needs the `adcode` next to the fields of the place, but a position keeps it in its
 * address component. It is undefined if that component is missing.
 */
const toPlace = ({poi, addressComponent}: PositionInfo) => ({...poi, adcode: addressComponent?.adcode})

export default function PoiMapPicker() {
  useLocationConsent()
  // `start` keeps what is left, `center` and `auto`, for useMapCenter.
  const {changedPosition, addressId, from, ...start} = useRouteParams<'PoiMapPicker'>({
    changedPosition: 'flag',
    addressId: 'number',
  })
  const [center, setCenter] = useMapCenter(start)
  // A centre is looked up only after it has rested for 500 ms, so moving the map twice in quick
  // succession asks only for the last spot.
  const places = useNearby(useDebounced(center, MOVING_MS) ?? {})
  const opacity = useFade(places.isOutdated)
  const list = useRef<ScrollViewInstance>(null)
  const isStillShown = useStillShown()

  function move(to: Spot) {
    setCenter(to)
    list.current?.scrollTo({y: 0, animated: false}) // The nearest place is at the top.
  }

  // Without a position, nothing changes and the page stays open. The app moves before the page
  // closes, so the page below already finds the new place.
  const {choosePoi, isBusy} = useChoice(async (position) => {
    if (!position) return
    // This isn't awaited, so the move doesn't wait for it.
    if (from === 'home') void resetCardOffers()
    if (changedPosition) await moveTo(position, true)
    // Moving the app can take seconds, and the shopper may have left by then. Going back without
    // this check would close whichever page is shown instead.
    if (!(await isStillShown())) return
    if (changedPosition) NavigationService.goBack()
    else
      NavigationService.handBack('CreateAddress', {
        poi: toPlace(position),
        ...(addressId && {addressId}),
      })
  })

  return (
    <PageContainer trackTitle="选择POI" name={t('address.poiPicker.title')}>
      <PoiAutocomplete isHeader onChoose={choosePoi}>
        {center ? <PlaceMap center={center} movesApp={changedPosition} onMove={move} /> : <View style={styles.map} />}
        <Animated.ScrollView
          ref={list}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          style={[styles.list, {opacity}]}
          contentContainerStyle={styles.places}
        >
          <Places isNearby answer={places} onChoose={choosePoi} />
        </Animated.ScrollView>
      </PoiAutocomplete>
      <Loading toast visible={isBusy} />
    </PageContainer>
  )
}
