import type {ScanImage} from './types'

/**
 * The longer side of the pictures that are searched, in pixels. Most codes are found in the smaller one, which takes a
 * third of the time.
 */
const SIDES = [768, 1536]

/** This many rows are unpacked at a time. The phone can answer presses in between. */
const STRIP = 256

/** This search works on every phone. Android's own needs Google's services, and the iPhone's finds only QR codes. */
export const readPicture: ScanImage = async (path) => {
  const [{ImageManipulator, SaveFormat}, {findCode, unpack}] = await Promise.all([
    import('expo-image-manipulator'),
    import('./find-code'),
  ])
  const picture = await ImageManipulator.manipulate(path).renderAsync()

  async function getPixels(scale: number) {
    const width = Math.round(picture.width * scale)
    const height = Math.round(picture.height * scale)
    const small = await ImageManipulator.manipulate(picture).resize({width, height}).renderAsync()
    const pixels = new Uint8ClampedArray(width * height)
    for (let top = 0; top < height; top += STRIP) {
      const rows = {originX: 0, originY: top, width, height: Math.min(STRIP, height - top)}
      const strip = await ImageManipulator.manipulate(small).crop(rows).renderAsync()
      const {base64} = await strip.saveAsync({format: SaveFormat.JPEG, compress: 0.7, base64: true})
      pixels.set(unpack(base64!), top * width)
    }
    return {pixels, width, height}
  }

  for (const side of SIDES) {
    const scale = Math.min(1, side / Math.max(picture.width, picture.height))
    const data = await findCode(await getPixels(scale))
    if (data || scale === 1) return {data}
  }
  return {}
}
