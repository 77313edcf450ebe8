import {getSize} from './file'
import type {Draw} from './types'

export const draw: Draw = async (uri, maxSide) => {
  const {ImageManipulator, SaveFormat} = await import('expo-image-manipulator')
  const context = ImageManipulator.manipulate(uri, {maxWidth: maxSide, maxHeight: maxSide})
  let image = await context.renderAsync()

  async function shrink(factor: number) {
    const {width, height} = image
    image.release()
    // A phone that calculates the other side itself gets 946.4 pixels, for example. The last pixel would be partly
    // transparent.
    context.resize({width: Math.round(width * factor), height: Math.round(height * factor)})
    image = await context.renderAsync()
  }

  return {
    shrink,
    async save(type, quality) {
      const format = type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG
      const {uri, width, height} = await image.saveAsync({format, compress: quality})
      return {uri, type, fileSize: await getSize(uri), width, height}
    },
    /** A WebP file contains "ALPH" only if something in it is transparent. */
    async isTransparent() {
      const {base64 = ''} = await image.saveAsync({format: SaveFormat.WEBP, compress: 0, base64: true})
      return atob(base64).includes('ALPH')
    },
    release() {
      context.release()
      image.release()
    },
  }
}
