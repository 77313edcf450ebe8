/** The width of a chip without its text, including the gap to the next chip. */
const CHIP = 25
const START = 18

const widthOf = (name: string) =>
  [...name].reduce((width, letter) => width + (/[\u4E00-\u9FA5]/.test(letter) ? 12 : 6), CHIP)

/**
 * Counts how many chips with these names fit into two rows. The widths are estimated, so that nothing jumps when the
 * chips are drawn.
 */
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
