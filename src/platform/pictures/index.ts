import type {ImagePickerAsset, ImagePickerOptions, ImagePickerResult} from 'expo-image-picker'
import {clamp} from 'es-toolkit/math/clamp'
import {PlatformError, withReason} from '../error'
import {permissions} from '../permissions'
import {draw} from './drawing'
import {getSize, nameUri, toFormPart} from './file'
import {loadPicker} from './picker'
import type {PickOptions, Picture, Pictures} from './types'

type Picker = typeof import('expo-image-picker')
type Open = (picker: Picker, settings: ImagePickerOptions) => Promise<ImagePickerResult>

const MEDIA_TYPES = {photo: ['images'], video: ['videos'], mixed: ['images', 'videos']} as const

// Photos are reduced no further than this, even if the caller asks for less: the print on a prescription or a licence
// must stay readable.
const MAX_SIDE = 2048
const MIN_QUALITY = 0.5

// A higher quality makes the file larger, but the picture no better.
const MAX_QUALITY = 0.9

// A larger PNG is mostly a photo, or a screenshot of one. As a JPEG it has a tenth of that size.
const LARGE_PNG_BYTES = 2_000_000

export const pictures: Pictures = {
  pick: ({limit = 1, ...options} = {}) =>
    withReason(
      collect(options, limit, (picker, settings) =>
        picker.launchImageLibraryAsync({...settings, allowsMultipleSelection: limit > 1, selectionLimit: limit}),
      ),
    ),
  async take(options = {}) {
    if (!(await permissions.request('camera'))) throw new PlatformError('denied')
    const taken = await withReason(collect(options, 1, (picker, settings) => picker.launchCameraAsync(settings)))
    return taken[0]
  },
  toFormPart,
}

async function collect({media = 'photo', ...wanted}: PickOptions, limit: number, open: Open) {
  // The reason "failed" would mean that the person has chosen a file that is no picture.
  const picker = await withReason(loadPicker(), 'unavailable')
  const {assets} = await open(picker, {mediaTypes: [...MEDIA_TYPES[media]], quality: 1})
  if (!assets) throw new PlatformError('cancelled')
  const found: Picture[] = []
  // The photos are prepared one after the other, because a phone lacks the memory for nine unpacked ones.
  for (const asset of assets.slice(0, limit)) found.push(await prepare(asset, wanted))
  return found
}

/**
 * Draws the picture anew, for privacy: the camera stores in a photo when and where it was taken, and its file's name
 * often holds the time too.
 */
async function prepare(asset: ImagePickerAsset, {quality = 1, maxBytes = Infinity}: PickOptions): Promise<Picture> {
  // A GIF would stop moving if it were drawn anew. It comes from no camera, so it holds no place.
  if (asset.type === 'video' || asset.mimeType === 'image/gif') {
    const {uri, width, height, mimeType: type = 'application/octet-stream'} = asset
    const fileName = asset.fileName ?? uri.slice(uri.lastIndexOf('/') + 1)
    const fileSize = asset.fileSize ?? (await getSize(uri))
    return {uri: nameUri(uri, fileName), fileName, type, fileSize, width, height}
  }
  const drawn = await drawAnew(asset, clamp(quality, MIN_QUALITY, MAX_QUALITY), maxBytes)
  const fileName = drawn.type === 'image/png' ? 'picture.png' : 'picture.jpg'
  return {...drawn, uri: nameUri(drawn.uri, fileName), fileName}
}

async function drawAnew({uri, mimeType = ''}: ImagePickerAsset, quality: number, maxBytes: number) {
  const drawing = await draw(uri, MAX_SIDE)
  // A JPEG would show transparent parts in black. Photos have none.
  let mayBeTransparent = !/jpe?g|hei[cf]/.test(mimeType)
  try {
    for (;;) {
      const saved = await drawing.save(mayBeTransparent ? 'image/png' : 'image/jpeg', quality)
      const isLargePng = mayBeTransparent && saved.fileSize > Math.min(LARGE_PNG_BYTES, maxBytes)
      if (isLargePng && !(await drawing.isTransparent())) mayBeTransparent = false
      else if (saved.fileSize <= maxBytes) return saved
      else await drawing.shrink(0.9 * Math.sqrt(maxBytes / saved.fileSize))
    }
  } finally {
    drawing.release()
  }
}
