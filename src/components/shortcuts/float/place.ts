interface Point {
  x: number
  y: number
}

export interface Size {
  width: number
  height: number
}

/** The area in which a float can be placed, in points from the page's upper left corner. */
interface Room {
  width: number
  top: number
  bottom: number
}

/** If the screen is lower than the float, the float's upper edge stays visible. */
const holdTop = (top: number, {height}: Size, room: Room) => Math.max(room.top, Math.min(top, room.bottom - height))

export const underFinger = (finger: Point, size: Size, room: Room): Point => ({
  x: finger.x - size.width / 2,
  y: holdTop(finger.y - size.height / 2, size, room),
})

export const atRest = ({isLeft, top}: {isLeft: boolean; top: number}, size: Size, room: Room): Point => ({
  x: isLeft ? 0 : room.width - size.width,
  y: holdTop(top, size, room),
})
