export const withSize = (name: string, size: string | null | undefined) =>
  (size && !name.endsWith(size) ? `${name} ${size}` : name).replaceAll(/\s+/g, ' ')

const WIDE = /[%×mMwW\u2026\u2E80-\uFFEF]/
/**
 * Matches the parts that can't be broken: words in Latin letters and digits, and a character with the punctuation
 * beside it.
 */
const UNBROKEN = /[（《“]*(?:[!-\u2025\u2027-\u2E7F]+|.)[，。；：、！？）》”…]*/gu

/**
 * The width of a text in units of its font size. It is a little more than any font needs, because a text that turned
 * out too long would lose the dose at its end.
 */
const widthOf = (text: string) =>
  Array.from(text).reduce((sum, letter) => sum + (WIDE.test(letter) ? 1 : letter === ' ' ? 0.35 : 0.65), 0)

function fits(text: string, lineWidth: number, lines: number) {
  if (text.length <= lineWidth) return true // No letter is wider than 1.
  let line = 1
  let used = 0
  for (const [part] of text.matchAll(UNBROKEN)) {
    const width = widthOf(part)
    if (used > 0 && used + width > lineWidth) {
      if (line === lines) return false
      line++
      used = 0
    }
    used += width
  }
  return used <= lineWidth
}

/** A longer size would leave no room for the name. */
const LONGEST_SIZE = 18

const lastWordOf = (name: string) => name.slice(name.lastIndexOf(' ') + 1)

function sizeIn(name: string, size: string | null | undefined) {
  if (size && name.endsWith(size)) return size
  const lastWord = lastWordOf(name)
  return /\d/.test(lastWord) ? lastWord : ''
}

/** Phones would break a last word such as "12粒" or "标准款" in two, so it gets a line of its own. */
function breakBefore(end: string, name: string, lineWidth: number) {
  const before = name.slice(0, -end.length)
  const rows = [before.trimEnd(), end]
  return before.endsWith(' ') && rows.every((row) => fits(row, lineWidth, 1)) ? rows.join('\n') : name
}

/**
 * Cuts a name that doesn't fit, but keeps the size or dose at its end: `size`, or a last word with digits. `lineWidth`
 * is in units of the font size.
 */
export function shorten(name: string, size: string | null | undefined, lineWidth: number, lines: number) {
  if (fits(name, lineWidth, 1)) return name
  const end = sizeIn(name, size)
  if (fits(name, lineWidth, lines)) return breakBefore(end || lastWordOf(name), name, lineWidth)
  return end && end.length <= LONGEST_SIZE ? cut(name, end, lineWidth, lines) : name
}

/** Cuts a name that is too long, before its `end`. */
export function cut(name: string, end: string, lineWidth: number, lines: number) {
  if (fits(name, lineWidth, lines)) return name
  const start = Array.from(name.slice(0, name.length - end.length))
  const cutAfter = (count: number) => `${start.slice(0, count).join('').trimEnd()}… ${end}`.trimEnd()
  // A binary search, because trying every length takes too long in a list of cards.
  let [fitting, tooLong] = [1, start.length + 1]
  while (tooLong - fitting > 1) {
    const middle = Math.floor((fitting + tooLong) / 2)
    if (fits(cutAfter(middle), lineWidth, lines)) fitting = middle
    else tooLong = middle
  }
  return cutAfter(fitting)
}
