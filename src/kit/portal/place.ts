import {createContext} from 'react'

/** Where something is drawn. Of two places, the one that sorts last lies on top. */
export const PlaceContext = createContext('')

/** The layers of a host lie above each other, and all of them above what stands in it. */
export const placeIn = (host: string, layer: number) => `${host}${String(layer).padStart(4, '0')}`
