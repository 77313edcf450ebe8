import GlobalHistogramBinarizer from '@zxing/library/cjs/core/common/GlobalHistogramBinarizer'
import type BitArray from '@zxing/library/cjs/core/common/BitArray'
import Code128Reader from '@zxing/library/cjs/core/oned/Code128Reader'
import EAN13Reader from '@zxing/library/cjs/core/oned/EAN13Reader'
import RGBLuminanceSource from '@zxing/library/cjs/core/RGBLuminanceSource'
import {delay} from 'es-toolkit/promise/delay'
import {decode} from 'jpeg-js'
import {decodeQR} from 'qr/decode.js'

/** `pixels` holds the brightness of each pixel, row by row. */
interface Picture {
  pixels: Uint8ClampedArray
  width: number
  height: number
}

export function unpack(base64: string) {
  const file = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0))
  // A JPEG stores three values for each pixel. Without a conversion to colours, the first one is the brightness.
  const {data, width, height} = decode(file, {useTArray: true, formatAsRGBA: false, colorTransform: false})
  const pixels = new Uint8ClampedArray(width * height)
  for (let index = 0; index < pixels.length; index++) pixels[index] = data[3 * index]
  return pixels
}

/** The libraries throw if they find no code. */
function attempt<Result>(read: () => Result) {
  try {
    return read()
  } catch {
    return undefined
  }
}

export async function findCode(picture: Picture) {
  // A pack may show a QR code of its maker beside the barcode. The shop knows only the barcode, so that is looked for
  // first.
  return (await findBars(picture, UPRIGHT)) ?? findQR(picture) ?? (await findBars(picture, SLANTED))
}

const findQR = ({pixels: data, width, height}: Picture) =>
  attempt(() => decodeQR({data, width, height}, {format: 'I420', timeLimit: 300}))

/** In degrees. A line reads a barcode only if it crosses all its bars. */
const UPRIGHT = [0, 90]
const SLANTED = [22.5, 112.5, 157.5, 67.5, 45, 135]

const EAN_LENGTH = 13

const PIXELS_BETWEEN_LINES = 8

async function findBars(picture: Picture, directions: number[]) {
  // An EAN has only one check digit, so print or blurred bars look like a valid one now and then. But two lines never
  // agree on the same wrong number, so two must find it.
  const found = new Set<string>()
  for (const degrees of directions) {
    await delay(0) // The phone can answer presses here.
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

/** Returns parallel lines through the picture as the rows of a new one. Parts outside of the old picture are grey. */
function drawLines({pixels, width, height}: Picture, degrees: number): Picture {
  const angle = (degrees * Math.PI) / 180
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
  const length = Math.ceil(Math.abs(width * cos) + Math.abs(height * sin))
  const count = Math.ceil((Math.abs(width * sin) + Math.abs(height * cos)) / PIXELS_BETWEEN_LINES)
  const drawn = new Uint8ClampedArray(length * count).fill(128)
  for (let line = 0; line < count; line++) {
    const offset = (line + 0.5 - count / 2) * PIXELS_BETWEEN_LINES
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
