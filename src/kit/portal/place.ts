import {createContext} from 'react'

/** The place of an element. Of two places, the one that sorts last lies on top. */
export const PlaceContext = createContext('')

/** The place of a host's content (layer 0) or of one of its layers (from 1), which lie above the content. */
export const placeIn = (host: string, layer: number) => `${host}${String(layer).padStart(4, '0')}`
