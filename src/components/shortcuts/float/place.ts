interface Point {
  x: number
  y: number
}

export interface Size {
  width: number
  height: number
}

/** Where a float may stand, in points from the page's upper left corner. */
interface Room {
  width: number
  top: number
  bottom: number
  /** What it keeps from the side at which it rests. */
  gaps: Record<Side, number>
}

export type Side = 'left' | 'right'

/** On a screen too low for it, its upper edge is the one that shows. */
const holdTop = (top: number, {height}: Size, room: Room) => Math.max(room.top, Math.min(top, room.bottom - height))

export const underFinger = (finger: Point, size: Size, room: Room): Point => ({
  x: finger.x - size.width / 2,
  y: holdTop(finger.y - size.height / 2, size, room),
})

export const nearerSide = (finger: Point, room: Room): Side => (finger.x < room.width / 2 ? 'left' : 'right')

export const atRest = (side: Side, top: number, size: Size, room: Room): Point => ({
  x: side === 'left' ? room.gaps.left : room.width - size.width - room.gaps.right,
  y: holdTop(top, size, room),
})
