export type Placement = 'top' | 'top-left' | 'top-right' | 'bottom' | 'bottom-left' | 'bottom-right' | 'left' | 'right'

interface Size {
  width: number
  height: number
}

export interface Rect extends Size {
  x: number
  y: number
}

export const POPOVER_TRIANGLE_WIDTH = 4
const GAP = POPOVER_TRIANGLE_WIDTH + 8
/** A box below its anchor begins this far outside of the anchor's corner. */
const OVERHANG = 8
const EDGE = 8

const opposite = {top: 'bottom', bottom: 'top', left: 'right', right: 'left'} as const

/**
 * The box moves to the other side of the anchor if only that one has room, and always stays within the window. The
 * arrow moves against the box, so that it still points at the anchor.
 */
export function place(wanted: Placement, anchor: Rect, box: Size, window: Size) {
  const room = {
    top: anchor.y - box.height,
    bottom: window.height - anchor.y - anchor.height - box.height,
    left: anchor.x - box.width,
    right: window.width - anchor.x - anchor.width - box.width,
  }
  const [wantedSide, corner] = wanted.split('-') as [keyof typeof opposite, ('left' | 'right')?]
  const other = opposite[wantedSide]
  const side = room[wantedSide] < 0 && room[other] >= 0 ? other : wantedSide

  const overhang = side === 'bottom' ? OVERHANG : 0
  const beside = {
    left: anchor.x - overhang,
    right: anchor.x + anchor.width - box.width + overhang,
    middle: anchor.x + (anchor.width - box.width) / 2,
  }[corner ?? 'middle']
  const middle = anchor.y + (anchor.height - box.height) / 2
  const {left, top} = {
    top: {left: beside, top: anchor.y - box.height - GAP},
    bottom: {left: beside, top: anchor.y + anchor.height + GAP},
    left: {left: anchor.x - box.width - GAP, top: middle},
    right: {left: anchor.x + anchor.width + GAP, top: middle},
  }[side]

  const keepIn = (start: number, length: number, whole: number) =>
    Math.max(EDGE, Math.min(start, whole - length - EDGE))
  const kept = {left: keepIn(left, box.width, window.width), top: keepIn(top, box.height, window.height)}
  const isBeside = side === 'left' || side === 'right'
  return {
    placement: (corner ? `${side}-${corner}` : side) as Placement,
    ...kept,
    arrowMove: isBeside ? {x: 0, y: top - kept.top} : {x: left - kept.left, y: 0},
  }
}
