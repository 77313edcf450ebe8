import {postApiMirbFilesUpload} from '@/api/mirb'
import type {PickedFile} from '@/kit/image-picker'
import {pictures} from '@/platform/pictures'
import {readJson} from '@/utils/json'

const isAddress = (value: unknown): value is string => /^(https?:)?\/\//.test(String(value))

/** Returns the addresses in the order of the files. */
export async function uploadPictures(files: readonly PickedFile[], signal?: AbortSignal) {
  const file = await Promise.all(files.map(pictures.toFormPart))
  const answer = await postApiMirbFilesUpload({file}, {signal})
  const stored = typeof answer === 'string' ? readJson(answer, {}) : answer
  const addresses = Object.values(stored ?? {}).filter(isAddress)
  // A refusal comes as an ordinary answer without addresses.
  if (addresses.length !== files.length) throw new Error('upload failed')
  return addresses
}
