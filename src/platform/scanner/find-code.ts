import GlobalHistogramBinarizer from '@zxing/library/cjs/core/common/GlobalHistogramBinarizer'
import type BitArray from '@zxing/library/cjs/core/common/BitArray'
import Code128Reader from '@zxing/library/cjs/core/oned/Code128Reader'
import EAN13Reader from '@zxing/library/cjs/core/oned/EAN13Reader'
import RGBLuminanceSource from '@zxing/library/cjs/core/RGBLuminanceSource'
import {decode} from 'jpeg-js'
import {decodeQR} from 'qr/decode.js'

/** How bright each pixel is, row by row. */
interface Picture {
  pixels: Uint8ClampedArray
  width: number
  height: number
}

/** The brightness of a JPEG's pixels. */
export function unpack(base64: string) {
  const file = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0))
  // Three values a pixel. Left as they are stored, the first is its brightness.
  const {data, width, height} = decode(file, {useTArray: true, formatAsRGBA: false, colorTransform: false})
  const pixels = new Uint8ClampedArray(width * height)
  for (let index = 0; index < pixels.length; index++) pixels[index] = data[3 * index]
  return pixels
}

/** The libraries throw when they find nothing. */
function attempt<Result>(read: () => Result) {
  try {
    return read()
  } catch {
    return undefined
  }
}

/** The text of a barcode, as it stands on packs and member cards, or of a QR code. */
export async function findCode(picture: Picture) {
  // Beside its barcode, by which the shop knows it, a pack may have a QR code of its maker.
  return (await findBars(picture, UPRIGHT)) ?? findQR(picture) ?? (await findBars(picture, SLANTED))
}

const findQR = ({pixels: data, width, height}: Picture) =>
  attempt(() => decodeQR({data, width, height}, {format: 'I420', timeLimit: 300}))

/** The directions of the lines along which bars are read, in degrees. A line must cross all bars of a code. */
const UPRIGHT = [0, 90]
const SLANTED = [22.5, 112.5, 157.5, 67.5, 45, 135]

const EAN_LENGTH = 13

/** Pixels from one line to the next. */
const GAP = 8

async function findBars(picture: Picture, directions: number[]) {
  // An EAN has one digit to check the others. Print and blurred bars pass for one now and then, but no two lines agree
  // on the same wrong one.
  const found = new Set<string>()
  for (const degrees of directions) {
    await new Promise((resolve) => setTimeout(resolve)) // the phone may have presses to answer
    const {pixels, width, height} = drawLines(picture, degrees)
    const lines = new GlobalHistogramBinarizer(new RGBLuminanceSource(pixels, width, height))
    for (let line = 0; line < height; line++) {
      const text = attempt(() => readLine(lines.getBlackRow(line, null!)))
      if (text && (found.has(text) || text.length !== EAN_LENGTH)) return text
      if (text) found.add(text)
    }
  }
  return undefined
}

/** Lines across the picture, one below the other. Beyond its edges they are grey. */
function drawLines({pixels, width, height}: Picture, degrees: number): Picture {
  const angle = (degrees * Math.PI) / 180
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
  const length = Math.ceil(Math.abs(width * cos) + Math.abs(height * sin))
  const count = Math.ceil((Math.abs(width * sin) + Math.abs(height * cos)) / GAP)
  const drawn = new Uint8ClampedArray(length * count).fill(128)
  for (let line = 0; line < count; line++) {
    const offset = (line + 0.5 - count / 2) * GAP
    let x = width / 2 - (length / 2) * cos - offset * sin
    let y = height / 2 - (length / 2) * sin + offset * cos
    for (let index = line * length; index < (line + 1) * length; index++) {
      if (x >= 0 && x < width - 1 && y >= 0 && y < height - 1) drawn[index] = brightnessAt(pixels, width, x, y)
      x += cos
      y += sin
    }
  }
  return {pixels: drawn, width: length, height: count}
}

function brightnessAt(pixels: Uint8ClampedArray, width: number, x: number, y: number) {
  const [left, top] = [Math.floor(x), Math.floor(y)]
  const at = top * width + left
  const above = pixels[at] + (pixels[at + 1] - pixels[at]) * (x - left)
  const below = pixels[at + width] + (pixels[at + width + 1] - pixels[at + width]) * (x - left)
  return above + (below - above) * (y - top)
}

const ean13 = new EAN13Reader()
const code128 = new Code128Reader()

const readForwards = (row: BitArray) =>
  attempt(() => ean13.decodeRow(0, row).getText()) ?? attempt(() => code128.decodeRow(0, row).getText())

function readLine(row: BitArray) {
  const text = readForwards(row)
  if (text) return text
  row.reverse()
  return readForwards(row)
}
