import {postApiMirbFilesUpload} from '@/api/mirb'
import type {PickedFile} from '@/kit/image-picker'
import {pictures} from '@/platform/pictures'

const isAddress = (value: unknown): value is string => /^(https?:)?\/\//.test(String(value))

/** Returns the addresses in the order of the files. */
export async function uploadPictures(files: readonly PickedFile[], signal?: AbortSignal) {
  const file = await Promise.all(files.map(pictures.toFormPart))
  const addresses = Object.values((await postApiMirbFilesUpload({file}, {signal})) ?? {}).filter(isAddress)
  // A refusal comes as an ordinary answer without addresses.
  if (addresses.length !== files.length) throw new Error('upload failed')
  return addresses
}
