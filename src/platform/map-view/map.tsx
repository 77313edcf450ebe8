import {useEffect, useRef, useState} from 'react'
import {Platform, StyleSheet, useWindowDimensions, View} from 'react-native'
import Map, {Marker} from 'react-native-maps'
import type {MapMarker as PhoneMarker} from 'react-native-maps'
import {edgesOf, isNear, METRE, toText} from './spots'
import type {MapMarker, MapProps, Spot} from './types'

// On Android the map is Google's. Without its key in the build, showing a map would crash the whole app.
const IS_THERE = Platform.OS !== 'android' || !!process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY

/** A marker's other fields must go: the map gets the spot as JSON, and a picture can't become JSON. */
const toSpot = ({latitude, longitude}: Spot): Spot => ({latitude, longitude})

export default function PhoneMap({center, zoom = 16, markers = [], fitTo, onMoveEnd, children, withoutMaps}: MapProps) {
  const map = useRef<Map>(null)
  const shown = useRef<Spot>(center)
  const [isReady, setReady] = useState(false)
  const {width} = useWindowDimensions()

  useEffect(() => {
    if (isReady && !fitTo && !isNear(center, shown.current)) map.current?.animateCamera({center})
  }, [isReady, center.latitude, center.longitude])

  useEffect(() => {
    if (!isReady || !fitTo?.length) return
    const spots = fitTo.map(toSpot)
    if (spots.length > 1) map.current?.fitToCoordinates(spots, {edgePadding: edgesOf(markers)})
    // `fitToCoordinates` would zoom in on a single spot as far as possible.
    else map.current?.animateCamera({center: spots[0]})
  }, [isReady, toText(fitTo)])

  if (!IS_THERE) return withoutMaps
  return (
    <>
      <Map
        ref={map}
        testID="map"
        style={StyleSheet.absoluteFill}
        // The world is 256 points wide at zoom 0, and twice as wide with each further step.
        initialRegion={{...center, latitudeDelta: METRE, longitudeDelta: (360 * width) / 256 / 2 ** zoom}}
        maxZoomLevel={18} // Otherwise two spots in the same house would fill the screen with it.
        userInterfaceStyle="light" // The app is light even if the phone is set to dark.
        toolbarEnabled={false}
        // The middle of a tilted map isn't the centre that the map reports.
        pitchEnabled={false}
        rotateEnabled={false}
        scrollDuringRotateOrZoomEnabled={!onMoveEnd}
        onMapReady={() => setReady(true)}
        onRegionChangeComplete={({latitude, longitude}) => {
          const spot = {latitude, longitude}
          if (isNear(spot, shown.current)) return // The map reports its first region too, although nobody has moved it.
          shown.current = spot
          onMoveEnd?.(spot)
        }}
      >
        {markers.map((marker) => (
          <Pin key={marker.id} {...marker} isReady={isReady} />
        ))}
      </Map>
      {children}
    </>
  )
}

/** A marker gets its bubble some frames after React has drawn it. `showCallout` does nothing before. */
const MARKER_MS = 500

function Pin({
  latitude,
  longitude,
  title,
  description,
  hasBubble,
  picture,
  onPress,
  isReady,
}: MapMarker & {isReady: boolean}) {
  const pin = useRef<PhoneMarker>(null)
  useEffect(() => {
    if (!isReady || !hasBubble) return
    const timer = setTimeout(() => pin.current?.showCallout(), MARKER_MS)
    return () => clearTimeout(timer)
  }, [isReady, hasBubble, title, description])
  return (
    <Marker
      ref={pin}
      coordinate={{latitude, longitude}}
      role={onPress ? 'button' : 'img'}
      accessibilityLabel={title} // Only React Native's own components know `aria-label`.
      {...(hasBubble && {title, description})}
      {...(picture && {anchor: {x: 0.5, y: 0.5}})}
      pinColor="#31B7AA"
      onPress={onPress}
    >
      {picture && (
        <View collapsable={false} style={styles.picture}>
          {picture}
        </View>
      )}
    </Marker>
  )
}

// Android draws a marker's first view as a picture of just that view's size. Without the padding, the shadow around it
// would be cut off.
const styles = StyleSheet.create({picture: {padding: 12}})
