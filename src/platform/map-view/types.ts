import type {ReactElement, ReactNode} from 'react'

export interface Spot {
  latitude: number
  longitude: number
}

export interface MapMarker extends Spot {
  id: number | string
  /** Screen readers say this too, but on a phone only for markers with a bubble. */
  title?: string
  description?: string
  hasBubble?: boolean
  /** Replaces the pin. The middle of the picture is on the spot. */
  picture?: ReactElement
  onPress?(): void
}

export interface MapProps {
  /**
   * The map moves here whenever this changes. The page should store what `onMoveEnd` reports and pass it back:
   * otherwise it can't move the map back to a place that it has set before.
   */
  center: Spot
  /** 16 shows some blocks of houses, 13 a part of a town. */
  zoom?: number
  markers?: readonly MapMarker[]
  /** Replaces `center` and `zoom`: the map shows all of these spots. */
  fitTo?: readonly Spot[]
  /** Called when the map has stopped, whoever has moved it. With this prop, zooming keeps the map's middle. */
  onMoveEnd?(center: Spot): void
  children?: ReactNode
  /** Shown if the phone's build has no maps. */
  withoutMaps?: ReactNode
}
