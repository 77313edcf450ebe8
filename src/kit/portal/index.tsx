import {NavigationContext, NavigationRouteContext} from '@react-navigation/native'
import {createContext, use, useContext, useEffect, useLayoutEffect, useRef, useState} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {Keyboard, View} from 'react-native'
import type {ViewInstance} from 'react-native'
import {sortBy} from 'es-toolkit/array/sortBy'
import {createStore, useStore} from 'zustand'
import {LocaleContext} from '@/kit/locale'
import {outOfReach} from '@/kit/out-of-reach'
import {keyboard} from '@/platform/keyboard'
import {system} from '@/platform/system'
import {OfPageInFront} from './page-in-front'
import {PlaceContext, placeIn} from './place'
import {styles} from './style'
import {useIsScreenShown} from './use-is-screen-shown'

interface Layer {
  element: ReactNode
  covers: boolean
  /** Another page covers the layer's page. The layer stays mounted, so that it comes back as it was. */
  isHidden?: boolean
  /** Called when the layer's page has closed. Only layers that a plain function has opened have this. */
  onLost?: () => void
}

// A map keeps the order in which the layers were opened, even if one of them changes.
const createLayers = () => createStore<ReadonlyMap<string, Layer>>(() => new Map())
type Layers = ReturnType<typeof createLayers>

// The layers are not the host's own state, so that a layer which is opened before any host is mounted shows later.
const rootLayers = createLayers()
const HostContext = createContext<Layers | null>(null)

const isCovering = ({covers, isHidden}: Layer) => covers && !isHidden

/** True while a dialog or a sheet lies above the app's pages. */
export const useIsCovered = () => useStore(rootLayers, (layers) => [...layers.values()].some(isCovering))

let count = 0
const nextKey = () => `layer-${++count}`

function setLayer(host: Layers, key: string, layer: Layer) {
  const before = host.getState().get(key)
  // A phone's keyboard would hide the lower part of a dialog or a sheet. The page's keyboard closes before the layer is
  // drawn, so that a field of the layer with `autoFocus` can open its own. In the browser, `focusLayer` takes the focus
  // from the page's field.
  if (!system.isBrowser && isCovering(layer) && !(before && isCovering(before))) Keyboard.dismiss()
  host.setState((layers) => new Map(layers).set(key, layer), true)
}

function change(host: Layers, key: string, changes: Partial<Layer>) {
  const layer = host.getState().get(key)
  if (layer) setLayer(host, key, {...layer, ...changes})
}

function remove(host: Layers, key: string) {
  const layers = new Map(host.getState())
  if (layers.delete(key)) host.setState(layers, true)
}

// A layer is drawn far from the page that opens it. These contexts give the layer that page's language and navigation.
const carried = [LocaleContext, NavigationContext, NavigationRouteContext] as React.Context<unknown>[]

/** Draws its children above all else in the nearest host, while the portal is mounted and its page is in front. */
export function Portal({children, covers = true}: PropsWithChildren<Partial<Pick<Layer, 'covers'>>>) {
  const host = useContext(HostContext) ?? rootLayers
  const [key] = useState(nextKey)
  const isHidden = !useIsScreenShown()
  const element = carried.reduce((inner, Context) => <Context value={use(Context)}>{inner}</Context>, children)
  useLayoutEffect(() => setLayer(host, key, {element, covers, isHidden}))
  useLayoutEffect(() => () => remove(host, key), [host, key])
  return null
}

/**
 * The app's outermost host shows all layers. A host inside it keeps its children's layers within the view around it.
 */
Portal.Host = function Host({children}: PropsWithChildren) {
  const isRoot = useContext(HostContext) === null
  const [ownLayers] = useState(createLayers)
  const host = isRoot ? rootLayers : ownLayers
  const layers = [...useStore(host)]
  const top = layers.findLastIndex(([, layer]) => isCovering(layer))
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
  const view = useRef<ViewInstance>(null)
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
  /** If this is false, keyboard and screen reader can still reach the page below. */
  covers?: boolean
  /** Keeps the layer above all pages. Any other layer is hidden and closed with the page in front. */
  ofApp?: boolean
  /** Called when the page has closed, and the layer with it. */
  onLost?: () => void
}

/** For code outside of components. Returns the layer's key. */
Portal.add = (element: ReactNode, {covers = true, ofApp, onLost}: LayerOptions = {}) => {
  const key = nextKey()
  const close = () => {
    Portal.remove(key)
    onLost?.()
  }
  setLayer(rootLayers, key, {element, covers, onLost: ofApp ? undefined : close})
  return key
}

Portal.update = (key: string, element: ReactNode) => change(rootLayers, key, {element})

/** Puts these layers above all others, in their own order. */
Portal.raise = (keys: readonly string[]) => {
  const layers = [...rootLayers.getState()]
  const raised = sortBy(layers, [([key]) => keys.includes(key)])
  if (raised.some((layer, place) => layer !== layers[place])) rootLayers.setState(new Map(raised), true)
}

Portal.remove = (key: string) => remove(rootLayers, key)
