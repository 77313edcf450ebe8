import {useEffect, useRef, useState} from 'react'
import {Platform, StyleSheet, useWindowDimensions} from 'react-native'
import Map, {Marker} from 'react-native-maps'
import type {MapMarker as PhoneMarker} from 'react-native-maps'
import {EDGES, isNear, METRE, toText} from './spots'
import type {MapMarker, MapProps, Spot} from './types'

// On Android the map is Google's, which ends the whole app if the build has no key for it.
const IS_THERE = Platform.OS !== 'android' || !!process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY

export default function PhoneMap({center, zoom = 16, markers = [], fitTo, onMoveEnd, children}: MapProps) {
  const map = useRef<Map>(null)
  const shown = useRef<Spot>(center)
  const [isReady, setReady] = useState(false)
  const {width} = useWindowDimensions()

  useEffect(() => {
    if (isReady && !fitTo && !isNear(center, shown.current)) map.current?.animateCamera({center})
  }, [isReady, center.latitude, center.longitude])

  useEffect(() => {
    if (!isReady || !fitTo?.length) return
    if (fitTo.length > 1) map.current?.fitToCoordinates([...fitTo], {edgePadding: EDGES})
    else map.current?.animateCamera({center: fitTo[0]}) // a single spot would be shown as near as can be
  }, [isReady, toText(fitTo)])

  if (!IS_THERE) return null
  return (
    <>
      <Map
        ref={map}
        testID="map"
        style={StyleSheet.absoluteFill}
        // The world is 256 points wide at zoom 0, and twice as wide with each further step.
        initialRegion={{...center, latitudeDelta: METRE, longitudeDelta: (360 * width) / 256 / 2 ** zoom}}
        toolbarEnabled={false}
        scrollDuringRotateOrZoomEnabled={!onMoveEnd}
        onMapReady={() => setReady(true)}
        onRegionChangeComplete={({latitude, longitude}) => {
          const spot = {latitude, longitude}
          if (isNear(spot, shown.current)) return // it tells its first region too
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
    if (isReady && hasBubble) pin.current?.showCallout()
  }, [isReady, hasBubble, title, description])
  return (
    <Marker
      ref={pin}
      coordinate={{latitude, longitude}}
      aria-label={title}
      {...(hasBubble && {title, description})}
      {...(picture && {anchor: {x: 0.5, y: 0.5}})}
      pinColor="#31B7AA"
      onPress={onPress}
    >
      {picture}
    </Marker>
  )
}
