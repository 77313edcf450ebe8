import type {ReactElement, ReactNode} from 'react'

export interface Spot {
  latitude: number
  longitude: number
}

export interface MapMarker extends Spot {
  id: number | string
  /**
   * The first line of the marker's bubble, and its name for screen readers. On a phone only markers with a bubble are
   * read out.
   */
  title?: string
  /** The second line of the marker's bubble. */
  description?: string
  /** Shows a bubble above the marker from the start. Other markers never have one. */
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
  /** Replaces `center` and `zoom`: the map shows all of these spots, and moves whenever they change. */
  fitTo?: readonly Spot[]
  /**
   * Called when the map has stopped, whether the person or the app has moved it. With this prop, zooming keeps the
   * map's middle.
   */
  onMoveEnd?(center: Spot): void
  children?: ReactNode
}
