import {postApiMirbFilesUpload} from '@/api/mirb'
import type {PickedFile} from '@/kit/image-picker'
import {pictures} from '@/platform/pictures'

const isAddress = (value: unknown): value is string => /^(https?:)?\/\//.test(String(value))

/** Stores pictures, and gives their addresses in the same order. */
export async function uploadPictures(files: readonly PickedFile[]) {
  const file = await Promise.all(files.map(pictures.toFormPart))
  const addresses = Object.values((await postApiMirbFilesUpload({file})) ?? {}).filter(isAddress)
  // A refusal looks like an answer here, and would end up among the pictures.
  if (addresses.length !== files.length) throw new Error('upload failed')
  return addresses
}
