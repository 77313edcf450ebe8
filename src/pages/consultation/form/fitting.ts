/** Beside a name: what the chip keeps free within and around itself. */
const CHIP = 25
const START = 18

const widthOf = (name: string) =>
  [...name].reduce((width, letter) => width + (/[\u4E00-\u9FA5]/.test(letter) ? 12 : 6), CHIP)

/** How many of these names fit as chips into two rows of that width. Estimated, so that nothing jumps when they are drawn. */
export function countFitting(names: readonly string[], width: number) {
  let row = START
  let isSecondRow = false
  for (const [index, name] of names.entries()) {
    const chip = widthOf(name)
    row += chip
    if (row <= width) continue
    if (isSecondRow) return index
    isSecondRow = true
    row = chip
  }
  return names.length
}
