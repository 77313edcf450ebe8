/** @jest-environment node */
import {Resvg} from '@resvg/resvg-js'
import {encode} from 'jpeg-js'
// @ts-expect-error: the library comes without types
import {CODE128} from 'jsbarcode/bin/barcodes/CODE128'
// @ts-expect-error: the library comes without types
import {EAN13} from 'jsbarcode/bin/barcodes/EAN_UPC'
import {qrCode} from '../../../sandbox/pictures/covers'
import type {Drawing} from '../../../sandbox/pictures/shapes'
import {readPicture} from './read-picture'

/**
 * Four bytes for each pixel, row by row.
 */
interface Pixels {
  pixels: Uint8Array
  width: number
  height: number
}

const mockImage = (photo: string, {pixels, width, height}: Pixels) => ({
  photo,
  pixels,
  width,
  height,
  // Goes through a real, lossy JPEG, so the search has to cope with its blur as well.
  saveAsync: async () => ({base64: encode({data: pixels, width, height}, 60).data.toString('base64')}),
})

/**
 * Without a width, the drawing keeps its own size, 1152 by 1536 for a photo.
 */
const mockDraw = (photo: string, width?: number) =>
  mockImage(photo, new Resvg(photo, width ? {fitTo: {mode: 'width', value: width}} : {}).render())

// Replaces the phone's image library. An SVG drawing stands for the photo's file.
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {JPEG: 'jpeg'},
  ImageManipulator: {
    // Takes a drawing or an image that an earlier call has rendered, so steps can follow one
    // another.
    manipulate(source: string | ReturnType<typeof mockImage>) {
      let image = typeof source === 'string' ? mockDraw(source) : source
      const drawing = {
        resize({width}: {width: number}) {
          // Draws the photo anew instead of scaling pixels, so an earlier crop would be lost.
          // Resizing has to come first.
          image = mockDraw(image.photo, width)
          return drawing
        },
        crop({originY, width, height}: {originY: number; width: number; height: number}) {
          // Cuts out whole rows only, so `width` must be the image's own. At a width of 1152, row
          // 100 starts at byte 4 * 1152 * 100 = 460800.
          const pixels = image.pixels.subarray(4 * width * originY, 4 * width * (originY + height))
          image = mockImage(image.photo, {pixels, width, height})
          return drawing
        },
        renderAsync: async () => image,
      }
      return drawing
    },
  },
}))

interface Encoder {
  encode(): {data: string}
}

/** The unit is the width of the thinnest bar. */
function label(code: Encoder, height = 40): Drawing {
  // One character for each unit, "1" for black. Each run of ones becomes a bar: "1101" gives a bar
  // of 2 units at 0 and one of 1 unit at 3.
  const {data} = code.encode()
  const bars = Array.from(data.matchAll(/1+/g), ({index, 0: {length}}) => `M${index} 0h${length}v${height}h${-length}z`)
  // Leaves 10 white units on each side, as readers need an empty margin. An EAN has 95 units, so
  // its label is 115 wide.
  const [width, fullHeight] = [data.length + 20, height + 20]
  const paper = `<rect width="${width}" height="${fullHeight}" fill="#FFF"/>`
  return {width, height: fullHeight, content: `${paper}<path transform="translate(10 10)" d="${bars.join('')}"/>`}
}

/** The label takes this share of the photo's width, and lies half in the shade. */
const photograph = ({width, height, content}: Drawing, share: number, angle = 0) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="1152" height="1536">
    <linearGradient id="shade"><stop stop-opacity="0"/><stop offset="1" stop-opacity=".5"/></linearGradient>
    <rect width="100%" height="100%" fill="#A63"/>
    <g transform="translate(600 724) rotate(${angle}) scale(${(1152 * share) / width}) translate(${-width / 2} ${-height / 2})">
      ${content}
    </g>
    <rect width="100%" height="100%" fill="url(#shade)"/>
  </svg>`

/**
 * The last digit must fit the others: 26 + 3 * 34 = 128, and 2 are missing to the next ten.
 */
const EAN = '6901234567892'
const pack = new EAN13(EAN, {flat: true})
const MEMBER = 'M20250011223344'
const LINK = 'https://example.com/items/303?distributor=8'

// At a share of 0.2 the thinnest bar of a pack is only 1152 * 0.2 / 115, or about 2 pixels, wide.
// Turned by 184 degrees, its bars run backwards through a row.
test.each([
  ['a pack', EAN, photograph(label(pack), 0.5)],
  ['a small pack, upside down', EAN, photograph(label(pack), 0.2, 184)],
  ['a pack with low bars, held at an angle', EAN, photograph(label(pack, 25), 0.6, 33)],
  ['a member card, turned by the camera', MEMBER, photograph(label(new CODE128(MEMBER, {})), 0.5, 90)],
  ['a small poster, at an angle', LINK, photograph(qrCode(LINK), 0.2, -20)],
  ['a large poster', LINK, photograph(qrCode(LINK), 0.9)],
])('reads the code on %s', async (_, data, photo) => expect(await readPicture(photo)).toEqual({data}))

// Bars 2 units high cover only about 10 pixels of the photo's height, since 576 / 115 is about 5
// pixels per unit. `toEqual` treats an undefined `data` like a missing one.
test('a code that only one line finds does not count', async () =>
  expect(await readPicture(photograph(label(pack, 2), 0.5))).toEqual({}))
