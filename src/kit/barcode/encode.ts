// @ts-expect-error: the library comes without types. Only its encoder is used: the whole of it draws on a canvas.
import {CODE128} from 'jsbarcode/bin/barcodes/CODE128'
import qrcode from 'qrcode-generator'

interface Encoder {
  valid(): boolean
  encode(): {data: string}
}

/** The bars as ones and the gaps as zeros. Empty for a text that CODE128 can't hold, such as Chinese. */
export function encodeBars(value: string): string {
  const encoder: Encoder = new CODE128(value, {})
  return encoder.valid() ? encoder.encode().data : ''
}

export function encodeQR(value: string, errorCorrection: 'M' | 'H'): string[] {
  const code = qrcode(0, errorCorrection)
  // The library keeps only one byte of each character, so it is given the bytes of UTF-8.
  code.addData(String.fromCharCode(...new TextEncoder().encode(value)))
  code.make()
  const places = Array.from({length: code.getModuleCount()}, (_, place) => place)
  return places.map((row) => places.map((column) => (code.isDark(row, column) ? '1' : '0')).join(''))
}

/** Returns an SVG path. */
export const drawRow = (row: string, {top = 0, width = 1, height = 1}) =>
  [...row.matchAll(/1+/g)]
    .map(({index, 0: {length}}) => `M${index * width} ${top}h${length * width}v${height}h${-length * width}z`)
    .join('')

/**
 * Draws the paper below a code. Some phones darken web pages: white views turn almost black there, but drawings stay as
 * they are. Scanners need a free edge, so the paper is larger than the code, by `beside` and `above` on both sides.
 */
export const drawPaper = (width: number, height: number, {beside = 0, above = 0}) =>
  `M${-beside} ${-above}h${width + 2 * beside}v${height + 2 * above}H${-beside}z`
