/*
 * Searches a picture for the wanted formats, given as bits, with the camera's package, which loads
 * on the first call; `data` is undefined if no code is found.
 */
import {CODE_FORMATS} from './barcode-type'
import type {ScanImage} from './types'

export const decode: ScanImage = async ({path, type}) => {
  const {scanFromURLAsync} = await import('./camera')
  const [code] = await scanFromURLAsync(
    path,
    type.map((bit) => CODE_FORMATS[bit]),
  )
  return {data: code?.data}
}
