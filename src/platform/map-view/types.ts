import type {ReactElement, ReactNode} from 'react'

export interface Spot {
  latitude: number
  longitude: number
}

export interface MapMarker extends Spot {
  id: number | string
  /** What stands in the marker's bubble, and what screen readers say: on a phone only of a marker that has one. */
  title?: string
  /** A second line in the bubble. */
  description?: string
  /** The bubble is open from the start. Without this a marker has none. */
  hasBubble?: boolean
  /** In place of the pin. Its middle is on the spot. */
  picture?: ReactElement
  onPress?(): void
}

export interface MapProps {
  /** The map moves there whenever it changes. Hand back what `onMoveEnd` tells, or it can't be called back. */
  center: Spot
  /** 16 shows some blocks of houses, 13 a part of a town. */
  zoom?: number
  markers?: readonly MapMarker[]
  /** In place of centre and zoom: all of these can be seen, whenever they change. */
  fitTo?: readonly Spot[]
  /** The map has come to rest, moved by the person or by the app. With this, zooming keeps the middle. */
  onMoveEnd?(center: Spot): void
  /** Drawn over the map. */
  children?: ReactNode
}
