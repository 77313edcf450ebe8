/*
 * Shows the map in browsers with Leaflet, on tiles that are painted on canvases instead of loaded.
 * Leaflet owns the map's element and the markers' places, while React owns the markers' content
 * and puts it into Leaflet's elements through portals. The map is created once, and later changes
 * of `center` and `fitTo` reach it through effects. In the other direction, `moveend` reports a
 * new centre, and `shown` keeps the last one so that neither side answers its own message.
 */
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react'
// @ts-expect-error: the library comes without types
import {createPortal} from 'react-dom'
import L from 'leaflet'
import type {Coords} from 'leaflet'
import {say} from '../page-language/index.web'
import {drawTile} from './city/draw'
import {edgesOf, isNear, toText} from './spots'
import type {MapMarker, MapProps, Spot} from './types'

const Town = L.GridLayer.extend({
  // Painting is finished on return. With a second parameter here, Leaflet would wait for a
  // callback before it shows the tile.
  createTile(this: L.GridLayer & {_map: L.Map}, coords: Coords) {
    const {x: size} = this.getTileSize()
    const canvas = document.createElement('canvas')
    // Leaflet sets the tile's size on the page, so the extra pixels only make it sharper. A ratio
    // of 1.5 is rounded up to 2, which makes 512 pixels of 256 points, and `drawTile` still counts
    // in points.
    const sharpness = Math.ceil(devicePixelRatio)
    canvas.width = canvas.height = size * sharpness
    const context = canvas.getContext('2d')!
    context.scale(sharpness, sharpness)
    // Tile numbers times the size are pixels of the whole world at zoom `coords.z`: tile 3 begins
    // at 768 if tiles are 256 wide. `unproject` needs that zoom too, because the map's own may
    // differ while it is zooming.
    const corner = L.point(coords).multiplyBy(size)
    const {lat: north, lng: west} = this._map.unproject(corner, coords.z)
    const {lat: south, lng: east} = this._map.unproject(corner.add([size, size]), coords.z)
    drawTile(context, {north, south, west, east, zoom: coords.z, size})
    return canvas
  },
}) as new (options: L.GridLayerOptions) => L.GridLayer

/**
 * If the page closes while the map is zooming, the zoom goes on. It would throw if the map were removed before its end.
 */
const ZOOMING_MS = 500

const toLatLng = ({latitude, longitude}: Spot) => L.latLng(latitude, longitude)

export default function BrowserMap({center, zoom = 16, markers = [], fitTo, onMoveEnd, children}: MapProps) {
  const box = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<L.Map>()
  // The centre that the map last reported, or at first the one it was created with.
  const shown = useRef<Spot>(center)
  // The listener is added only once, but an effect event sees the `onMoveEnd` of the latest
  // render.
  const report = useEffectEvent((moved: L.Map) => {
    const {lat: latitude, lng: longitude} = moved.getCenter()
    const spot = {latitude, longitude}
    if (isNear(spot, shown.current)) return // The map has only changed its size.
    shown.current = spot
    onMoveEnd?.(spot)
  })

  // Runs once for each mount, so a later change of `zoom` doesn't zoom the map, and whether
  // `onMoveEnd` exists is read only here.
  useLayoutEffect(() => {
    // If somebody listens for the centre, zooming keeps it in place. Otherwise the map zooms
    // around the fingers or the pointer.
    const around = onMoveEnd ? 'center' : true
    // Leaflet gets an element of its own inside `box`. It can leave the page at once while the map
    // lives on for a moment, and a second mount starts with a fresh element, as Leaflet refuses
    // one that is already in use.
    const place = box.current!.appendChild(document.createElement('div'))
    place.className = 'map'
    place.role = 'application' // An "application" handles its own keys: here arrows move the map.
    place.ariaLabel = say('common.map.note')
    const created = L.map(place, {
      center: toLatLng(center),
      zoom,
      minZoom: 10,
      maxZoom: 18,
      touchZoom: around,
      doubleClickZoom: around,
      scrollWheelZoom: around,
      zoomControl: false,
      trackResize: false, // The observer below does this, because the map's size can change without the window's.
      attributionControl: false,
    })
    new Town({keepBuffer: 1}).addTo(created)
    L.control
      .zoom({position: 'bottomright', zoomInTitle: say('common.map.zoomIn'), zoomOutTitle: say('common.map.zoomOut')})
      .addTo(created)
    created.on('moveend', () => report(created))
    const sizes = new ResizeObserver(() => created.invalidateSize())
    sizes.observe(place)
    // Renders again, so that the markers and the effects below get the map.
    setMap(created)
    // The observer and the listener go first, so nothing is reported after the page has closed.
    // The delay also lets the markers' effects take their pins off a map that still exists.
    return () => {
      sizes.disconnect()
      created.off('moveend')
      place.remove()
      setTimeout(() => created.remove(), ZOOMING_MS)
    }
  }, [])

  useEffect(() => {
    // A position that the map has reported itself must not move it: by now a finger may have moved it further.
    if (map && !fitTo && !isNear(center, shown.current)) map.setView(toLatLng(center))
  }, [map, center.latitude, center.longitude])

  // Depends on the text of `fitTo`, not on the array, because a new array with the same spots
  // would otherwise undo the person's own moves. `maxZoom` matters for a single spot: its bounds
  // have no extent, so the map would zoom in as far as it can.
  useEffect(() => {
    if (!map || !fitTo?.length) return
    const edges = edgesOf(markers)
    map.fitBounds(L.latLngBounds(fitTo.map(toLatLng)), {
      paddingTopLeft: [edges.left, edges.top],
      paddingBottomRight: [edges.right, edges.bottom],
      maxZoom: zoom,
    })
  }, [map, toText(fitTo)])

  // React sees `box` as empty and so leaves Leaflet's element in it alone. Because of its `href`,
  // React puts the style sheet into the page only once, even for several maps.
  return (
    <>
      <style href="map" precedence="default">
        {SHEET}
      </style>
      <div ref={box} />
      <span className="map-note">{say('common.map.note')}</span>
      {map && markers.map((marker) => <Marker key={marker.id} {...marker} map={map} />)}
      {children}
    </>
  )
}

/**
 * Joins a Leaflet marker to content that React draws. The content's element is made once and
 * outlives the pin: when the effect builds a new pin, the same element moves into it, and React's
 * state inside is kept.
 */
function Marker({map, ...marker}: MapMarker & {map: L.Map}) {
  const {latitude, longitude, title = '', description, hasBubble, picture, onPress} = marker
  const [content] = useState(() => document.createElement('div'))
  // A new `onPress` function in each render needs no new pin. Only its coming or going does,
  // through `isButton`.
  const press = useEffectEvent(() => onPress?.())
  const isButton = !!onPress
  // A picture's middle lies on the spot, while a pin stands above it. Both classes use the CSS
  // property `translate`, which adds to the `transform` that Leaflet writes for the position.
  const place = picture ? 'map-centred' : 'map-above'

  useEffect(() => {
    // Without a size the marker is as large as its content. The style sheet below places it over its spot.
    const icon = L.divIcon({html: content, className: `map-marker ${place}`, iconSize: undefined})
    const pin = L.marker([latitude, longitude], {icon, interactive: isButton, keyboard: isButton})
    pin.on('click', press).addTo(map)
    // The element exists only once the marker has been added to the map.
    const element = pin.getElement()!
    element.ariaLabel = title
    if (!isButton) element.role = hasBubble ? 'group' : 'img' // Nobody would hear the bubble's text in an image.
    return () => void pin.remove()
  }, [map, content, latitude, longitude, title, isButton, hasBubble, place])

  // Bubble text and picture change through this portal, which is why `description` and `picture`
  // aren't among the effect's dependencies.
  return createPortal(
    <>
      {picture ?? <Pin />}
      {hasBubble && (
        <div className="map-bubble">
          <b>{title}</b>
          <span>{description}</span>
        </div>
      )}
    </>,
    content,
  )
}

/**
 * The tip is at 37 of 40 units, so about 41.6 px down in the 45 px that the style sheet gives the
 * pin. `.map-above` lowers the marker by 2 px to bring the tip closer to the spot. A change to the
 * shape or the size must keep these in step.
 */
const Pin = () => (
  <svg className="map-pin" viewBox="0 0 32 40">
    <ellipse cx="16" cy="37.5" rx="6" ry="2" fill="rgba(30, 50, 50, 0.22)" />
    <path
      d="M16 37C16 37 29 24.5 29 14.5A13 13 0 0 0 3 14.5C3 24.5 16 37 16 37Z"
      fill="#31B7AA"
      stroke="#fff"
      strokeWidth="1.5"
    />
    <path d="M13.8 8.5h4.4v4.1h4.1V17h-4.1v4.1h-4.4V17H9.7v-4.4h4.1Z" fill="#fff" />
  </svg>
)

// These are the parts of Leaflet's own style sheet that this map needs, and the looks of markers and buttons.
const SHEET = `
.map {position: absolute; inset: 0; z-index: 0; overflow: hidden; outline-offset: -2px; touch-action: none; cursor: grab;
  font: 12px/1.5 system-ui, sans-serif; background: #F3F1EB; -webkit-tap-highlight-color: transparent}
.leaflet-dragging .leaflet-grab {cursor: grabbing}
.leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon, .leaflet-layer {position: absolute; left: 0; top: 0}
.leaflet-pane {z-index: 1}
.leaflet-marker-pane {z-index: 2}
.leaflet-tile {visibility: hidden; pointer-events: none; user-select: none}
.leaflet-tile-loaded {visibility: inherit}
.leaflet-zoom-animated {transform-origin: 0 0}
.leaflet-zoom-anim .leaflet-zoom-animated {transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1)}
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile {transition: none}
.leaflet-control-container {position: absolute; z-index: 3; right: 10px; bottom: 10px}
.leaflet-control-zoom {border-radius: 8px; overflow: hidden; background: #fff; box-shadow: 0 1px 6px rgba(0, 0, 0, 0.16)}
.leaflet-control-zoom a {display: block; width: 40px; height: 44px; color: #444; font-size: 22px; line-height: 44px;
  text-align: center; text-decoration: none; user-select: none}
.leaflet-control-zoom a + a {border-top: 1px solid #eee}
.leaflet-control-zoom a:active {background: #f2f2f2}
.leaflet-control-zoom .leaflet-disabled {color: #ccc; cursor: default}
.map-marker {width: max-content; pointer-events: none}
.map-marker.leaflet-interactive {pointer-events: auto; cursor: pointer}
.map-marker:focus-visible, .map-marker:active {filter: brightness(0.85); outline: none}
.map-centred {translate: -50% -50%}
.map-above {translate: -50% calc(-100% + 2px)}
.map-pin {display: block; width: 36px; height: 45px}
.map-bubble {position: absolute; bottom: calc(100% + 8px); left: 50%; translate: -50%; width: max-content; max-width: 240px;
  padding: 8px 12px; border-radius: 10px; overflow-wrap: anywhere; background: #fff; color: #6e6e6e; box-shadow: 0 2px 10px rgba(0, 0, 0, 0.16)}
.map-bubble b, .map-bubble span {display: -webkit-box; -webkit-box-orient: vertical; -webkit-line-clamp: 3; overflow: hidden}
.map-bubble b {color: #222; font-size: 14px; font-weight: 500}
.map-note {position: absolute; left: 8px; bottom: 6px; font: 10px/14px system-ui, sans-serif; color: #5B6570; text-shadow: 0 0 3px #fff, 0 0 3px #fff;
  pointer-events: none}
`
