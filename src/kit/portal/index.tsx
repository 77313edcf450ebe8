import {NavigationContext, NavigationRouteContext} from '@react-navigation/native'
import {createContext, use, useContext, useEffect, useLayoutEffect, useRef, useState} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import {createStore, useStore} from 'zustand'
import {LocaleContext} from '@/kit/locale'
import {outOfReach} from '@/kit/out-of-reach'
import {keyboard} from '@/platform/keyboard'
import {OfPageInFront} from './page-in-front'
import {PlaceContext, placeIn} from './place'
import {styles} from './style'
import {useIsScreenShown} from './use-is-screen-shown'

interface Layer {
  element: ReactNode
  /** Keyboard and screen reader can't reach what lies below. */
  covers: boolean
  /** Its page is covered by another. It stays mounted, so that it comes back as it was. */
  isHidden?: boolean
  /** Of what a plain function opened: its page has closed, and the layer with it. */
  onLost?: () => void
}

// A map keeps the order in which layers were opened, also when one of them is drawn anew.
const createLayers = () => createStore<ReadonlyMap<string, Layer>>(() => new Map())
type Layers = ReturnType<typeof createLayers>

// Not the host's own state: what is opened while no host is mounted shows as soon as one is.
const rootLayers = createLayers()
const HostContext = createContext<Layers | null>(null)

let count = 0
const nextKey = () => `layer-${++count}`

const put = (host: Layers, key: string, layer: Layer) =>
  host.setState((layers) => new Map(layers).set(key, layer), true)

/** Does nothing once the layer has gone. */
function change(host: Layers, key: string, changes: Partial<Layer>) {
  const layer = host.getState().get(key)
  if (layer) put(host, key, {...layer, ...changes})
}

function remove(host: Layers, key: string) {
  const layers = new Map(host.getState())
  if (layers.delete(key)) host.setState(layers, true)
}

// A layer is drawn far from the page that opens it, yet speaks its language, and its hooks ask for its navigation.
const carried = [LocaleContext, NavigationContext, NavigationRouteContext] as React.Context<unknown>[]

/** Draws its children above everything in the nearest host, while it is mounted and its page is the one on show. */
export function Portal({children, covers = true}: PropsWithChildren<Partial<Pick<Layer, 'covers'>>>) {
  const host = useContext(HostContext) ?? rootLayers
  const [key] = useState(nextKey)
  const isHidden = !useIsScreenShown()
  const element = carried.reduce((inner, Context) => <Context value={use(Context)}>{inner}</Context>, children)
  useLayoutEffect(() => put(host, key, {element, covers, isHidden}))
  useLayoutEffect(() => () => remove(host, key), [host, key])
  return null
}

/** The app's outermost host carries all layers. One inside it keeps its layers within the view that it stands in. */
Portal.Host = function Host({children}: PropsWithChildren) {
  const isRoot = useContext(HostContext) === null
  const [ownLayers] = useState(createLayers)
  const host = isRoot ? rootLayers : ownLayers
  const layers = [...useStore(host)]
  const top = layers.findLastIndex(([, {covers, isHidden}]) => covers && !isHidden)
  const place = use(PlaceContext)
  return (
    <HostContext value={host}>
      {isRoot ? (
        <View style={styles.page} {...outOfReach(top >= 0)}>
          <PlaceContext value={placeIn(place, 0)}>{children}</PlaceContext>
        </View>
      ) : (
        children
      )}
      {layers.map(([key, {element, isHidden, onLost}], index) => (
        <PlaceContext key={key} value={placeIn(place, index + 1)}>
          <LayerView isHidden={isHidden} isCovered={index < top} hasFocus={index === top}>
            {onLost ? (
              <OfPageInFront onHide={(isHidden) => change(host, key, {isHidden})} onLost={onLost}>
                {element}
              </OfPageInFront>
            ) : (
              element
            )}
          </LayerView>
        </PlaceContext>
      ))}
    </HostContext>
  )
}

type LayerViewProps = PropsWithChildren<Pick<Layer, 'isHidden'> & {isCovered: boolean; hasFocus: boolean}>

function LayerView({isHidden = false, isCovered, hasFocus, children}: LayerViewProps) {
  const view = useRef<View>(null)
  useEffect(() => {
    if (hasFocus && view.current) return keyboard.focusLayer(view.current)
  }, [hasFocus])
  return (
    <View
      ref={view}
      style={[styles.layer, isHidden && styles.hidden]}
      {...outOfReach(isCovered || isHidden)}
      pointerEvents="box-none"
    >
      {children}
    </View>
  )
}

export interface LayerOptions {
  /** Off for what leaves the page below to keyboard and screen reader. */
  covers?: boolean
  /** It belongs to the app and stays above all pages. Any other is hidden and closed with the page in front. */
  ofApp?: boolean
  /** The page has closed, and the layer with it. */
  onLost?: () => void
}

/** Adds a layer from anywhere, with or without a component, and returns its key. */
Portal.add = (element: ReactNode, {covers = true, ofApp, onLost}: LayerOptions = {}) => {
  const key = nextKey()
  const lose = () => {
    Portal.remove(key)
    onLost?.()
  }
  put(rootLayers, key, {element, covers, onLost: ofApp ? undefined : lose})
  return key
}

/** Draws a layer anew, if it is still there. */
Portal.update = (key: string, element: ReactNode) => change(rootLayers, key, {element})

/** Brings a layer above those that were added since, if it is still there. */
Portal.raise = (key: string) => {
  const layers = new Map(rootLayers.getState())
  const layer = layers.get(key)
  if (!layer || [...layers.keys()].at(-1) === key) return
  layers.delete(key)
  rootLayers.setState(layers.set(key, layer), true)
}

Portal.remove = (key: string) => remove(rootLayers, key)
