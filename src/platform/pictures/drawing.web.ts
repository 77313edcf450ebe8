/*
 * Draws a picture on a canvas and saves it from there. The unpacked bitmap is kept until
 * `release`, and `show` draws from it each time, so shrinking repeatedly doesn't blur the picture
 * more and more.
 */
import type {Draw} from './types'

/** In a browser, `expo-image-manipulator` calculates each pixel itself. A photo would freeze the page for seconds. */
export const draw: Draw = async (uri, maxSide) => {
  const picture = await createImageBitmap(await (await fetch(uri)).blob())
  const canvas = document.createElement('canvas')
  const context = canvas.getContext('2d')!

  function show(factor: number) {
    // Setting a canvas's size empties it and resets its context, so the smoothing must be set
    // again after this and before drawing.
    canvas.width = Math.round(picture.width * factor)
    canvas.height = Math.round(picture.height * factor)
    context.imageSmoothingQuality = 'high'
    context.drawImage(picture, 0, 0, canvas.width, canvas.height)
  }
  show(Math.min(1, maxSide / Math.max(picture.width, picture.height)))

  return {
    // `factor` refers to the present size, but `show` counts from the bitmap. A picture 4000 wide
    // that is shown at 2000 and shrunk by 0.9 gets 0.5 * 0.9 = 0.45, which is 1800.
    shrink: async (factor) => show((canvas.width / picture.width) * factor),
    async save(type, quality) {
      const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality))
      if (!blob) throw new Error('The browser could not save the picture')
      return {uri: URL.createObjectURL(blob), type, fileSize: blob.size, width: canvas.width, height: canvas.height}
    },
    async isTransparent() {
      const {data} = context.getImageData(0, 0, canvas.width, canvas.height)
      // Each pixel takes four bytes, red, green, blue and alpha, so the alphas are at 3, 7, 11 and
      // so on.
      for (let alpha = 3; alpha < data.length; alpha += 4) if (data[alpha]! < 255) return true
      return false
    },
    release: () => picture.close(),
  }
}
