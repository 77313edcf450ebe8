/** @jest-environment node */
import {readFileSync} from 'node:fs'
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader'
import {encodeBars, encodeQR} from './encode'

// The reader runs as WebAssembly. Its binary comes from the installed package, so the tests need
// no download.
beforeAll(() => {
  const wasmBinary = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm')).buffer as ArrayBuffer
  prepareZXingModule({overrides: {wasmBinary}})
})

/** Draws a code as a scanner sees it: black on white paper, with a margin and three pixels for each module. */
function photograph(rows: string[]) {
  const margin = '0'.repeat(10)
  // The blank rows are as long as a row of the code, because the side margins are added to all
  // rows alike below.
  const paper = Array(10).fill('0'.repeat(rows[0]!.length))
  // A row of 25 modules becomes (10 + 25 + 10) × 3 = 135 pixels, and the line is repeated three
  // times to keep the modules square.
  const pixels = [...paper, ...rows, ...paper].flatMap((row) => {
    const line = [...(margin + row + margin)].flatMap((module) => Array(3).fill(module === '1' ? 0 : 255))
    return [line, line, line]
  })
  // Each pixel takes four bytes: the grey three times, then full opacity.
  const data = new Uint8ClampedArray(pixels.flat().flatMap((grey) => [grey, grey, grey, 255]))
  return {data, width: pixels[0]!.length, height: pixels.length, colorSpace: 'srgb'} as ImageData
}

// `encodeBars` gives a single row, so it is repeated to give the bars some height.
test.each([
  {value: 'https://example.com/pay?id=8', rows: encodeQR('https://example.com/pay?id=8', 'M')},
  {value: '提货码 8302', rows: encodeQR('提货码 8302', 'H')},
  {value: '880012345678', rows: Array(20).fill(encodeBars('880012345678'))},
  {value: 'YHQ-2026-ab', rows: Array(20).fill(encodeBars('YHQ-2026-ab'))},
])('a scanner reads $value', async ({value, rows}) => {
  expect((await readBarcodes(photograph(rows))).map(({text}) => text)).toEqual([value])
})

test('a text with Chinese characters gives no barcode', () => expect(encodeBars('提货码')).toBe(''))
